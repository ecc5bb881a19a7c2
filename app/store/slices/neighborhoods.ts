import { createReducer } from '../createReducer';
import type { QuerySlot } from '../slots/types';

/** `all` is the list of neighborhoods, which a query fills. */
export type NeighborhoodsState = { all: Partial<QuerySlot<{ id: string; name: string }[]>> };

export const neighborhoodsReducer = createReducer<NeighborhoodsState>({ all: {} }, {});
