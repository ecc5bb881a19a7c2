import { Fragment } from 'react';

/** A browser draws its page beside its own bars. */
export const AboveNavigationBar = Fragment;
