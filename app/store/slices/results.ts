import { get } from '@/core/collections';
import type { PostRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';
import { changeInSlots } from './copies/changeInSlots';
import { changesOfPosts, countComments } from './copies/changesOfPosts';
import { removeFirst } from './copies/listEdits';
import { emptied } from '../slots/emptied';
import type { InfiniteScrollSlot } from '../slots/types';

/** The list of the one board on screen: ids of the posts' table, or whole records where a list isn't normalised. */
export type ResultsState = InfiniteScrollSlot<string | PostRecord>;

export const resultsReducer = createReducer<ResultsState>(
  {},
  {
    ...changesOfPosts<ResultsState>(changeInSlots),
    ...countComments<ResultsState>(changeInSlots),
    // Whoever comes back from writing for the board finds the post there: it loads anew.
    ADD_POST: (results, { newPost: { payload } }) => {
      if (payload?.postType && payload.postType === get(results.topQuery, 'params.postType')) {
        Object.assign(results, emptied);
      }
    },
    DELETE_POST: (results, { postId }) => removeFirst(results, postId),
    'RESULTS/RESET': results => void Object.assign(results, emptied),
  },
);
