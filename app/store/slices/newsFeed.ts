import { insertFirst, removeFirst } from './copies/listEdits';
import { onPostGone } from './feeds';
import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot } from '../slots/types';

/** The member's own feed at home. */
export type NewsFeedState = InfiniteScrollSlot;

export const newsFeedReducer = createReducer<NewsFeedState>(
  {},
  {
    // A post written before the feed has loaded shows at once.
    ADD_POST: (feed, { newPost }) => {
      feed.data ??= [];
      insertFirst(feed, newPost.id);
    },
    ...onPostGone(removeFirst<string>),
  },
);
