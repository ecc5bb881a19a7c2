import { createReducer } from '../createReducer';

export type ScheduledPostsState = Record<string, unknown>;

export const scheduledPostsReducer = createReducer<ScheduledPostsState>({}, {});
