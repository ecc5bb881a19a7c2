import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import type { ChatClient, ChatEvent, ChatFilter } from '@/platform/hostedChat/types';
import {
  decreaseTabUnreadChats,
  increaseTabUnreadChats,
  updateTabsUnreadChats,
  updateUnreadChats,
} from '@/store/actions/inboxActions';
import { getStore } from '@/store/publishedStore';
import { watchMember } from '@/store/session';

import { getTabField } from './conversation';
import { tellNewMessageListener } from './newMessageListeners';

/** The service gives at most 30 at once. */
const PAGE_SIZE = 25;
const MOST_PAGES = 2;
const MOST_COUNTED = PAGE_SIZE * MOST_PAGES;

export const unreadFirst = [{ has_unread: -1 as const }];

/** The conversations of a tab of the lobby. Those without a place of their own are requests. */
export function getFiltersByTab({
  tab,
  userId = getStore().getState().auth.user?.id ?? '',
  filterByMember,
}: {
  tab: ChatTabType;
  userId?: string;
  /** Only those with this page or member. */
  filterByMember?: string;
}): ChatFilter {
  const tabField = getTabField(userId);
  if (tab === chatTabTypes.REQUESTS) {
    return {
      type: 'messaging',
      $and: [{ members: { $in: [userId] } }, { $or: [{ [tabField]: tab }, { [tabField]: { $exists: false } }] }],
    };
  }
  return { type: 'messaging', [tabField]: tab, ...(filterByMember && { members: { $in: [filterByMember] } }) };
}

/** Reads on while everything is unread. The answers are only counted, so that an open conversation stays as it is. */
async function countUnread(chat: ChatClient, memberId: string, tab: ChatTabType): Promise<number> {
  const filter = getFiltersByTab({ tab, userId: memberId });
  let count = 0;
  for (let page = 0; page < MOST_PAGES && count === page * PAGE_SIZE; page += 1) {
    const options = { offset: page * PAGE_SIZE, limit: PAGE_SIZE, message_limit: 1, watch: false };
    const conversations = await chat.queryChannelsRequest(filter, unreadFirst, options);
    count += conversations.filter(({ read }) =>
      read?.some(({ user, unread_messages }) => user.id === memberId && unread_messages),
    ).length;
  }
  return count;
}

/** Counts anew; a failure leaves the counts as they are. */
export async function recountUnread(chat: ChatClient, memberId: string) {
  const { dispatch, getState } = getStore();
  const hasSignedOut = watchMember(getState);
  if (chat.user && 'unread_channels' in chat.user) {
    dispatch(updateUnreadChats({ unreadChats: chat.user.unread_channels }));
  }
  try {
    const tabs = Object.values(chatTabTypes);
    const counts = await Promise.all(tabs.map(tab => countUnread(chat, memberId, tab)));
    if (hasSignedOut()) return;
    const shown = tabs.map((tab, index) => {
      const count = counts[index] ?? 0;
      return [tab, count < MOST_COUNTED ? count : `${MOST_COUNTED}+`] as const;
    });
    dispatch(updateTabsUnreadChats(Object.fromEntries(shown)));
  } catch {
    // The client has logged it.
  }
}

/** Keeps the counts current from the service's events, until the function that it gives is called. */
export function followUnreadCounts(chat: ChatClient, memberId: string): () => void {
  const { dispatch, getState } = getStore();

  /** Only a conversation that was read, or had no unread message before, changes its tab. */
  function changeTab({ unread_channels, cid, channel }: ChatEvent, change: typeof increaseTabUnreadChats) {
    if (unread_channels === getState().inbox.unreadChats) return;
    const tab = (channel ?? chat.activeChannels[cid ?? '']?.data)?.[getTabField(memberId)];
    if (tab) dispatch(change({ tab }));
  }

  const { unsubscribe } = chat.on(event => {
    if (event.type === 'notification.mark_read') changeTab(event, decreaseTabUnreadChats);
    const isOwn = event.user?.id === memberId;
    const isUnwatched = event.type === 'notification.message_new';
    if (!isOwn && (isUnwatched || event.type === 'message.new')) {
      tellNewMessageListener(event);
      changeTab(event, increaseTabUnreadChats);
    }
    // Who answers on another phone has read what came before.
    if (isOwn && isUnwatched) changeTab(event, decreaseTabUnreadChats);
    if (event.type === 'connection.recovered') void recountUnread(chat, memberId);
    if (event.unread_channels !== undefined) dispatch(updateUnreadChats({ unreadChats: event.unread_channels }));
  });
  return unsubscribe;
}
