import { createReducer } from '../createReducer';

/** Where the member is stands in the navigators; nothing is kept here. */
export type NavStateState = Record<string, never>;

export const navStateReducer = createReducer<NavStateState>({}, {});
