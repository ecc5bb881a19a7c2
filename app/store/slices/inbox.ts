import { castDraft } from 'immer';

import type { ChatStatus, ChatTabType } from '@/core/vocabulary/chat';
import type { ChatClient } from '@/platform/hostedChat/types';

import { createReducer } from '../createReducer';

/** As many conversations with unread messages lie in each tab; from 50 on it is the text "50+". */
export type UnreadTabsChats = Record<ChatTabType, number | string>;

export type InboxState = {
  /** The member's conversations with unread messages. */
  unreadChats: number;
  unreadTabsChats: UnreadTabsChats;
  /** The hosted chat, once it has been started. */
  client: ChatClient | null;
  /** How the viewer and other members stand in the chat, by their ids. */
  chatStatus: Record<string, ChatStatus>;
};

const initialState: InboxState = {
  unreadChats: 0,
  unreadTabsChats: { inbox: 0, requests: 0, blocked: 0, pages: 0 },
  client: null,
  chatStatus: {},
};

/** A count that has become a text stays as it is until the next recount. */
const changeTab =
  (by: 1 | -1) =>
  ({ unreadTabsChats }: Pick<InboxState, 'unreadTabsChats'>, { tab }: { tab: ChatTabType }) => {
    const count = unreadTabsChats[tab];
    if (typeof count === 'number') unreadTabsChats[tab] = Math.max(0, count + by);
  };

export const inboxReducer = createReducer<InboxState>(initialState, {
  'INBOX/SET_CLIENT': (state, { client }) => {
    state.client = castDraft(client);
  },
  'INBOX/UPDATE_CHAT_STATUS': (state, { data }) => {
    Object.assign(state.chatStatus, data);
  },
  'INBOX/UPDATE_UNREAD_CHATS': (state, { unreadChats }) => {
    state.unreadChats = unreadChats;
  },
  'INBOX/UPDATE_TABS_UNREAD_CHATS': (state, counts) => {
    state.unreadTabsChats = { ...initialState.unreadTabsChats, ...counts };
  },
  'INBOX/INCREASE_TAB_UNREAD_CHATS': changeTab(1),
  'INBOX/DECREASE_TAB_UNREAD_CHATS': changeTab(-1),
});
