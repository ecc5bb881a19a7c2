import { createReducer } from '../createReducer';

export type ResultsState = Record<string, unknown>;

export const resultsReducer = createReducer<ResultsState>({}, {});
