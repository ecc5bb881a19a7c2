import type { ComponentType } from 'react';

import type { Words } from './words';

/** The states of one component or family, by what they show. Each is given the words to show. */
export type Examples = Record<string, ComponentType<Words>>;

const files = require.context('./examples', false, /\.tsx$/);

/** Each file of the folder is a page of the gallery, under its own name. */
export const pages = new Map(
  files.keys().map(file => [file.replace(/^\.\/|\.tsx$/g, ''), () => files<{ examples: Examples }>(file).examples]),
);
