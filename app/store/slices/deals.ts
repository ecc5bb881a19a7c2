import { postTypes } from '@/core/vocabulary/content';

import { createReducer } from '../createReducer';
import { insertFirst, removeFirst } from './copies/listEdits';
import { emptied } from '../slots/emptied';
import type { InfiniteScrollSlot } from '../slots/types';

/** The deals board, and the carousel of exclusive deals above it. */
export type DealsState = InfiniteScrollSlot & { exclusive?: InfiniteScrollSlot };

export const dealsReducer = createReducer<DealsState>(
  {},
  {
    'DEALS/RESET': deals => void Object.assign(deals, emptied),
    ADD_POST: (deals, { newPost }) => {
      // Whoever comes back from creating a deal finds it on the board, which loads anew.
      if (newPost.payload?.postType === postTypes.DEAL) Object.assign(deals, emptied);
      if (!newPost.payload?.templateData?.isVardumExclusive) return;
      deals.exclusive ??= {};
      deals.exclusive.data ??= [];
      insertFirst(deals.exclusive, newPost.id);
    },
    DELETE_POST: (deals, { postId }) => {
      removeFirst(deals, postId);
      removeFirst(deals.exclusive, postId);
    },
  },
);
