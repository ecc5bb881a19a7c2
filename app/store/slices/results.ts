import { get } from '@/core/collections';
import type { PostRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';
import { changeInSlots } from './copies/changeInSlots';
import { changesOfPosts, countComments } from './copies/changesOfPosts';
import { removeFromLists } from './copies/listEdits';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot } from '../slots/types';

/** The lists of the boards: ids of the posts' table, or whole records where a list isn't normalised. */
export type ResultsState = Record<string, InfiniteScrollSlot<string | PostRecord>>;

export const resultsReducer = createReducer<ResultsState>(
  {},
  {
    ...changesOfPosts<ResultsState>(changeInSlots),
    ...countComments<ResultsState>(changeInSlots),
    // Whoever comes back from writing for the board finds the post there: it loads anew.
    ADD_POST: (results, { newPost: { payload } }) => {
      const isForIt = ({ topQuery }: ResultsState[string]) => get(topQuery, 'params.postType') === payload?.postType;
      if (payload?.postType) Object.values(results).filter(isForIt).forEach(emptyLists);
    },
    DELETE_POST: (results, { postId }) => removeFromLists(results, postId),
    'RESULTS/RESET': results => emptyLists(results),
  },
);
