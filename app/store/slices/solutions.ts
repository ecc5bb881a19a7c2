import { createReducer } from '../createReducer';

export type SolutionsState = Record<string, unknown>;

export const solutionsReducer = createReducer<SolutionsState>({}, {});
