import { createFeedsByEntityReducer, type FeedsByEntity } from './feeds';

export type NeighborhoodFeedState = FeedsByEntity;

export const neighborhoodFeedReducer = createFeedsByEntityReducer();
