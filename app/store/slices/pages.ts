import { createReducer } from '../createReducer';

export type PagesState = Record<string, unknown>;

export const pagesReducer = createReducer<PagesState>({}, {});
