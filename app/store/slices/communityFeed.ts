import { createReducer } from '../createReducer';

export type CommunityFeedState = Record<string, unknown>;

export const communityFeedReducer = createReducer<CommunityFeedState>({}, {});
