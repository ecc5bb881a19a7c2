/*
 * Keeps the ids of the posts that wait to be published: a newly scheduled one goes to the front,
 * and a deleted one is taken out by its id.
 */
import { createReducer } from '../createReducer';
import { insertFirst, removeFirst } from './copies/listEdits';
import type { InfiniteScrollSlot } from '../slots/types';

/** Posts that are still to be published, for administrators. */
export type ScheduledPostsState = InfiniteScrollSlot;

export const scheduledPostsReducer = createReducer<ScheduledPostsState>(
  {},
  {
    ADD_SCHEDULED_POST: (scheduled, { newPost }) => insertFirst(scheduled, newPost.id),
    DELETE_SCHEDULED_POST: (scheduled, { postId }) => removeFirst(scheduled, postId),
  },
);
