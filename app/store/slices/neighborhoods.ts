import type { NeighborhoodRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot } from '../slots/types';

/** `all`: those of the member's community. */
export type NeighborhoodsState = { all: InfiniteScrollSlot<NeighborhoodRecord> };

export const neighborhoodsReducer = createReducer<NeighborhoodsState>({ all: {} }, {});
