/*
 * Carries changes of posts over to the suggested carousels and posts, and takes out what is gone.
 * Shared functions do the work on the whole state, so `mixed` and `feed` have no handlers of their
 * own.
 */
import type { ItemEntry } from '@/core/records/common';
import type { PostRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';
import { changeInSlots } from './copies/changeInSlots';
import { changesOfPosts, countComments } from './copies/changesOfPosts';
import { removeFromLists } from './copies/listEdits';
import { onEntityGone } from './copies/onEntityGone';
import type { QuerySlot } from '../slots/types';

export type SuggestedItemsState = {
  /** The carousels of the feed, by their ids. */
  mixed?: Record<string, QuerySlot<ItemEntry[]>>;
  /** Suggested posts by their type. */
  feed: Record<string, QuerySlot<PostRecord[]>>;
};

export const suggestedItemsReducer = createReducer<SuggestedItemsState>(
  { feed: {} },
  {
    ...changesOfPosts<SuggestedItemsState>(changeInSlots),
    ...countComments<SuggestedItemsState>(changeInSlots),
    ...onEntityGone<SuggestedItemsState>(removeFromLists),
    // Standing after the spreads, this handler would win over one of the same name from them.
    DELETE_POST: (state, { postId }) => removeFromLists(state, postId),
  },
);
