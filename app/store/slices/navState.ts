import { createReducer } from '../createReducer';

export type NavStateState = Record<string, unknown>;

export const navStateReducer = createReducer<NavStateState>({}, {});
