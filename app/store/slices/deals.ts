import { createReducer } from '../createReducer';

export type DealsState = Record<string, unknown>;

export const dealsReducer = createReducer<DealsState>({}, {});
