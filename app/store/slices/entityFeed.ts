import { createReducer } from '../createReducer';

export type EntityFeedState = Record<string, unknown>;

export const entityFeedReducer = createReducer<EntityFeedState>({}, {});
