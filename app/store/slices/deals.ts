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
