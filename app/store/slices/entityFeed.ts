import { createFeedsByEntityReducer, type FeedsByEntity } from './feeds';

/** The feeds of groups, pages, events and members. */
export type EntityFeedState = FeedsByEntity;

export const entityFeedReducer = createFeedsByEntityReducer();
