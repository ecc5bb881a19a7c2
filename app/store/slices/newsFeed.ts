import { createReducer } from '../createReducer';

export type NewsFeedState = Record<string, unknown>;

export const newsFeedReducer = createReducer<NewsFeedState>({}, {});
