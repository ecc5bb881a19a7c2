import type { PageRecord } from '@/core/records/community';
import { analytics } from '@/telemetry/analytics';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { apiCommand, type CommandParams } from '../requests/apiCommand';
import { apiQuery, type QueryAnswer } from '../requests/apiQuery';
import type { ApiResponse } from '../requests/response';
import { getMemberId } from '../selectors/member';
import { slotPath } from '../slots/paths';
import type { AppThunk } from '../thunk';
import { sendLastWish } from './sendLastWish';

type PageId = { pageId: string };

/** Changes every loaded copy of a page, each from its own values. */
export const patchPage = (payload: ActionPayloads['PAGES/PATCH_PAGE']): StoreAction => ({
  type: 'PAGES/PATCH_PAGE',
  payload,
});

/** A member counts as one follower, however often the page is followed. */
export const setFollowed =
  ({ pageId, followed }: PageId & { followed: boolean }): AppThunk =>
  dispatch => {
    const patch: ActionPayloads['PAGES/PATCH_PAGE']['patch'] = ({ page }) => {
      const step = Number(followed) - Number(Boolean(page.followed));
      return { followed, totalFollowed: Math.max(0, (page.totalFollowed ?? 0) + step) };
    };
    dispatch(patchPage({ pageId, patch }));
    dispatch({ type: 'PAGES/LIST_FOLLOWED', payload: { pageId, followed } });
  };

type NewPage = Omit<CommandParams<'pages.create'>, 'extraMediaInfo'> & { extraInfo?: object | null };

export const createPage =
  ({ extraInfo, mediaUrl = '', ...newPage }: NewPage): AppThunk<Promise<PageRecord>> =>
  async dispatch => {
    const { pageCreation } = analytics.actionEvents;
    try {
      const { data } = await dispatch(apiCommand('pages.create', { ...newPage, mediaUrl, extraMediaInfo: extraInfo }));
      const page = data.data;
      const isOwner = page.ownedByYou || page.isOwner;
      pageCreation({ success: true, pageId: page.id, pageName: page.name, tags: page.tags, isOwner }).dispatch();
      // They load anew when the member next sees them.
      dispatch({ type: 'PAGES/RESET_OWN_PAGES' });
      return page;
    } catch (err) {
      pageCreation({ success: false, failureReason: String(err) }).dispatch();
      throw err;
    }
  };

/** With `resetData` off, the page that is loaded already shows until the new one comes. */
export const getPage =
  ({
    pageId,
    resetData = true,
  }: PageId & { resetData?: boolean }): AppThunk<Promise<QueryAnswer<'pages', 'getPage'>>> =>
  async dispatch => {
    const query = { domain: 'pages', key: 'getPage', params: { pageId } } as const;
    const { data } = await dispatch(
      apiQuery({ reducerStatePath: slotPath('pages', pageId), query, options: { resetData } }),
    );
    return data.data;
  };

export const editPage =
  (edited: CommandParams<'pages.edit'> & PageId): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('pages.edit', edited));
    dispatch(patchPage({ pageId: edited.pageId, patch: () => data.data }));
  };

export const deletePage =
  ({ pageId }: PageId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('pages.delete', { pageId }));
    dispatch({ type: 'PAGES/DELETE_PAGE', payload: { pageId } });
  };

type Cover = PageId & { mediaUrl: string; extraInfo?: object | null };

export const editImages =
  ({ pageId, mediaUrl, extraInfo }: Cover): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('pages.editImage', { pageId, mediaUrl, extraMediaInfo: extraInfo }));
    dispatch(patchPage({ pageId, patch: () => ({ media: { type: 'image', url: mediaUrl, extraInfo } }) }));
  };

type Follow = PageId & { pageName?: string; themes?: readonly string[]; originType?: string };

export const followPage = ({
  pageId,
  pageName,
  themes,
  originType,
}: Follow): AppThunk<Promise<ApiResponse | undefined>> =>
  sendLastWish(`following ${pageId}`, true, async (dispatch, getState) => {
    const userIds = [getMemberId(getState())];
    const response = await dispatch(apiCommand('pages.addFollowers', { pageId, userIds }));
    analytics.actionEvents.followPage({ pageId, pageName, themes, originType }).dispatch();
    dispatch(setFollowed({ pageId, followed: true }));
    return response;
  });

export const followPages =
  ({ pageIds, originType }: { pageIds: readonly string[]; originType?: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(apiCommand('pages.followMany', { pageIds, userId: getMemberId(getState()) }));
    for (const pageId of pageIds) {
      analytics.actionEvents.followPage({ pageId, originType }).dispatch();
      dispatch(setFollowed({ pageId, followed: true }));
    }
  };

export const unfollowPage = ({ pageId }: PageId): AppThunk<Promise<ApiResponse | undefined>> =>
  sendLastWish(`following ${pageId}`, false, async dispatch => {
    const response = await dispatch(apiCommand('pages.unfollow', { pageId }));
    analytics.actionEvents.unFollowPage().dispatch();
    dispatch(setFollowed({ pageId, followed: false }));
    return response;
  });

/** Has others follow the page. */
export const addFollowersToPage =
  ({ pageId, userIds }: PageId & { userIds: readonly string[] }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('pages.addFollowers', { pageId, userIds }));
  };

/** The member says that the business is theirs. */
export const claimPage =
  ({ pageId, claimerText }: PageId & { claimerText: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const claimedBy = getMemberId(getState());
    await dispatch(apiCommand('pages.claim', { pageId, claimerText }));
    dispatch(patchPage({ pageId, patch: () => ({ claimedBy }) }));
  };

export const getSuggestedPagesTags = () =>
  apiQuery({
    reducerStatePath: slotPath('pages', 'suggestedPagesTags'),
    query: { domain: 'pages', key: 'getSuggestedPagesTags' },
  });

export const getOwnedPages = ({ userId }: { userId: string }) =>
  apiQuery({
    reducerStatePath: slotPath('pages', 'owned'),
    query: { domain: 'pages', key: 'getOwned', params: { userId } },
  });

export const resetSuggestedPages = (): StoreAction => ({ type: 'PAGES/RESET_SUGGESTED_PAGES' });
