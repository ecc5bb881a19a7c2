import * as storedItems from '@/core/storage/storedItems';
import { watchMember } from '@/store/session';
import type { AppThunk } from '@/store/thunk';

/** What the member has hidden is kept on the device; these bring it into the store. */

export const setHiddenPinnedItems = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasSignedOut = watchMember(getState);
  const hiddenPinnedItems = (await storedItems.hiddenPinnedItems.get()) ?? [];
  if (!hasSignedOut()) dispatch({ type: 'SET_HIDDEN_PINNED_ITEMS', payload: { hiddenPinnedItems } });
};

export const setHiddenPosts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const hasSignedOut = watchMember(getState);
  await storedItems.hiddenPosts.checkAndRemoveExpired();
  const hiddenPosts = (await storedItems.hiddenPosts.get()) ?? {};
  if (!hasSignedOut()) dispatch({ type: 'SET_HIDDEN_POSTS', payload: { hiddenPosts } });
};

/** For good, or until a time in milliseconds. */
export const addHiddenPost =
  (postId: string, value: true | { expiration: number } = true): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch({ type: 'ADD_HIDDEN_POST', payload: { postId } });
    await storedItems.hiddenPosts.update({ [postId]: value });
    await dispatch(setHiddenPosts());
  };
