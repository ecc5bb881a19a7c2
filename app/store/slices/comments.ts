import type { CommentRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';

export type CommentsState = { byId: Record<string, CommentRecord> };

export const commentsReducer = createReducer<CommentsState>({ byId: {} }, {});
