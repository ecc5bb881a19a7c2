import { createReducer } from '../createReducer';

export type NeighborhoodFeedState = Record<string, unknown>;

export const neighborhoodFeedReducer = createReducer<NeighborhoodFeedState>({}, {});
