import type { PostRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';

export type PostsState = { byId: Record<string, PostRecord> };

export const postsReducer = createReducer<PostsState>({ byId: {} }, {});
