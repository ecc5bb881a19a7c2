import { insertFirst, removeFirst } from './copies/listEdits';
import { onPostGone } from './feeds';
import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot } from '../slots/types';

/** The feed in which administrators see a community or a nationality group. */
export type CommunityFeedState = InfiniteScrollSlot;

export const communityFeedReducer = createReducer<CommunityFeedState>(
  {},
  {
    ADD_POST: (feed, { newPost }) => insertFirst(feed, newPost.id),
    ...onPostGone(removeFirst<string>),
  },
);
