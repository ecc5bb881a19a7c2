import type { ChatTabType } from '@/core/vocabulary/chat';

import type { StoreAction } from '../actionTypes';
import { apiQuery } from '../requests/apiQuery';
import type { InboxState, UnreadTabsChats } from '../slices/inbox';
import type { AppThunk } from '../thunk';
import { setBadgeNumber } from './iconBadge';

export const setClient = ({ client }: Pick<InboxState, 'client'>): StoreAction => ({
  type: 'INBOX/SET_CLIENT',
  payload: { client },
});

export const getChatStatus =
  ({ userIds }: { userIds: readonly string[] }): AppThunk<Promise<void>> =>
  async dispatch => {
    const query = { domain: 'users', key: 'getChatStatus', params: { chatUserIds: userIds } } as const;
    const { data } = await dispatch(apiQuery({ query }));
    dispatch({ type: 'INBOX/UPDATE_CHAT_STATUS', payload: { data: data.data } });
  };

export const updateUnreadChats =
  ({ unreadChats }: Pick<InboxState, 'unreadChats'>): AppThunk<StoreAction> =>
  (dispatch, getState) => {
    void dispatch(setBadgeNumber(unreadChats + getState().notifications.unseenNotifications));
    return dispatch({ type: 'INBOX/UPDATE_UNREAD_CHATS', payload: { unreadChats } });
  };

export const updateTabsUnreadChats = (counts: Partial<UnreadTabsChats>): StoreAction => ({
  type: 'INBOX/UPDATE_TABS_UNREAD_CHATS',
  payload: counts,
});

export const increaseTabUnreadChats = ({ tab }: { tab: ChatTabType }): StoreAction => ({
  type: 'INBOX/INCREASE_TAB_UNREAD_CHATS',
  payload: { tab },
});

export const decreaseTabUnreadChats = ({ tab }: { tab: ChatTabType }): StoreAction => ({
  type: 'INBOX/DECREASE_TAB_UNREAD_CHATS',
  payload: { tab },
});
