import { pick } from '@/core/collections';
import type { ProfileEdit, ProfileRecord } from '@/core/records/member';
import { user as storedMember } from '@/core/storage/storedItems';

import { apiCommand, type CommandParams } from '../requests/apiCommand';
import { apiQuery, type QueryOptions } from '../requests/apiQuery';
import { noteChange } from '../requests/readUpToDate';
import { getMemberId } from '../selectors/member';
import { slotPath } from '../slots/paths';
import type { AppThunk } from '../thunk';
import { editImages as editMemberImages } from './memberActions';
import { setSavedThemes } from './savingActions';

type UserId = { userId: string };

/** A profile that was loaded before goes on showing until the new one comes, with its buttons if `isQuiet`. */
export const getProfile =
  ({ userId, isQuiet }: UserId & Pick<QueryOptions, 'isQuiet'>): AppThunk<Promise<ProfileRecord>> =>
  async (dispatch, getState) => {
    const isOwn = getState().auth.user?.id === userId;
    const { data } = await dispatch(
      apiQuery({
        reducerStatePath: slotPath('profile', userId),
        query: { domain: 'profile', key: 'getProfile', params: { userId } },
        options: { resetData: false, isQuiet },
      }),
    );
    const savedThemes = data.data.themes?.savedTotals;
    if (isOwn && savedThemes) dispatch(setSavedThemes({ savedThemes }));
    return data.data;
  };

export const editImages =
  ({ userId, imageUrl }: UserId & { imageUrl: string | null }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { data } = await dispatch(apiCommand('profile.editImage', { userId, imageUrl }));
    const { media } = data.data;
    dispatch({ type: 'PROFILE/EDIT_IMAGE', payload: { userId, media } });
    if (getState().auth.user?.id === userId) await dispatch(editMemberImages({ media }));
  };

const keptOnDevice = ['name', 'email', 'gender', 'journey', 'community', 'settings'] as const;

/** `delta` holds what has changed. */
export const updateProfile =
  ({
    userId,
    delta,
    signal,
  }: UserId & { delta: CommandParams<'profile.editProfile'>; signal?: AbortSignal }): AppThunk<Promise<ProfileEdit>> =>
  async (dispatch, getState) => {
    const { data } = await noteChange(userId, dispatch(apiCommand('profile.editProfile', delta, signal)));
    dispatch({ type: 'PROFILE_UPDATE', payload: { userId, data: data.data } });
    // The next start may find no network. The stored item reports a failure.
    storedMember.update(pick(getState().auth.user, keptOnDevice)).catch(() => {});
    return data.data;
  };

/** Connects the member with the photo-sharing service, whose sign-in page has answered the code. */
export const setInstagramToken =
  ({ code }: { code: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getMemberId(getState());
    const { data } = await dispatch(apiCommand('users.setInstagramToken', { code }));
    dispatch({ type: 'SET_INSTAGRAM_TOKEN', payload: { userId, token: data.data.token } });
  };

export const deleteInstagramToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { auth, profile } = getState();
  const userId = getMemberId({ auth });
  const { instagramToken, instagramV2Token } = profile[userId]?.data?.user ?? auth.user ?? {};
  await dispatch(apiCommand('users.deleteInstagramToken', { token: instagramToken || instagramV2Token }));
  dispatch({ type: 'DELETE_INSTAGRAM_TOKEN', payload: { userId } });
};
