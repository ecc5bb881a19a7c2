import type { StoryRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';

export type StoriesState = { byId: Record<string, StoryRecord> };

export const storiesReducer = createReducer<StoriesState>({ byId: {} }, {});
