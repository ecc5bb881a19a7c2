import { createReducer } from '../createReducer';

export type SearchState = Record<string, unknown>;

export const searchReducer = createReducer<SearchState>({}, {});
