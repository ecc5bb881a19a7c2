import { createReducer } from '../createReducer';

export type NeighborhoodsState = Record<string, unknown>;

export const neighborhoodsReducer = createReducer<NeighborhoodsState>({}, {});
