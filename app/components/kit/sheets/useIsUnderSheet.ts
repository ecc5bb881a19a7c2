import { createContext, use } from 'react';

/** Told by the host of a sheet to the screen below it. */
export const UnderSheet = createContext(false);

/** Whether a sheet lies over the caller, and is the first to hear of the back button. */
export const useIsUnderSheet = () => use(UnderSheet);
