import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { createKeptState } from '@/components/kit/hooks/keptState';
import { delayInMilliseconds } from '@/core/values';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import type { ChatChannel, ChatClient, ChatEvent } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';
import { Logger } from '@/telemetry/log/Logger';

import { isBackOnline } from '../isBackOnline';
import { readViewsAgain } from './channelView';
import { fetchShownMessage, findShownMessage } from './shownMessage';

type Query = { client: ChatClient; memberId: string; tab: ChatTabType; isUnreadSort: boolean; filterByMember?: string };

type List = {
  channels?: readonly ChatChannel[];
  /** Where the next page begins: some conversations have nothing to show. */
  offset: number;
  hasMore: boolean;
};

/** Whoever comes back finds a tab as it was while it loads anew, also without a connection. */
const useKeptList = createKeptState<List>({ offset: 0, hasMore: false });

const PAGE = 30;
const RETRY_PAUSE = 1000;

/** Whether there is anything to show of a conversation that was opened, but in which nobody has written. */
const hasSomething = (memberId: string) => (channel: ChatChannel) => findShownMessage(channel, memberId) !== undefined;

/** A conversation without a place waits among the requests. */
const belongsTo = ({ memberId, tab, filterByMember }: Query, channel: ChatChannel) =>
  (chatService.getChannelTabById({ channel, id: memberId }) ?? chatTabTypes.REQUESTS) === tab &&
  (!filterByMember || filterByMember in channel.state.members);

async function fetchPage({ client, memberId, tab, isUnreadSort, filterByMember }: Query, offset: number) {
  const filter = chatService.getFiltersByTab({ tab, userId: memberId, filterByMember });
  const sort = isUnreadSort ? { has_unread: -1 as const } : { last_message_at: -1 as const };
  const channels = await client.queryChannels(filter, sort, { message_limit: 1, limit: PAGE, presence: true, offset });
  await Promise.all(channels.map(channel => fetchShownMessage(channel, memberId)));
  return channels;
}

/** At least a screen full, unless there are no more. */
async function fetchSome(query: Query, from: number) {
  const channels: ChatChannel[] = [];
  let offset = from;
  let hasMore = true;
  while (hasMore && channels.length < PAGE / 2) {
    const page = await fetchPage(query, offset);
    channels.push(...page.filter(hasSomething(query.memberId)));
    offset += page.length;
    hasMore = page.length === PAGE;
  }
  return { channels, offset, hasMore };
}

const putFirst = (channel: ChatChannel, channels: readonly ChatChannel[]) => [
  channel,
  ...channels.filter(({ cid }) => cid !== channel.cid),
];

/** The conversations of a tab, page by page; the one in which somebody writes moves to the top. */
export function useConversations(query: Query) {
  const { client, memberId, tab, isUnreadSort, filterByMember } = query;
  const key = [tab, isUnreadSort, filterByMember].join();
  const [list, change] = useKeptList(key);
  const [failures, setFailures] = useState<Record<string, boolean>>({});
  /** Only the last one of each tab counts, also when another tab shows by then. */
  const requests = useRef<Record<string, number>>({});
  const isLoadingMore = useRef(false);
  const hasRetried = useRef(false);

  const fail = (error: unknown) => {
    const trialCount = hasRetried.current ? 2 : 1;
    const err = { screen: 'ConversationsList', message: 'ChannelList failed', trialCount, error };
    Logger.error({ errType: 'chat', err });
    setFailures(others => ({ ...others, [key]: true }));
    if (hasRetried.current) return;
    hasRetried.current = true;
    void load();
  };
  const load = () => {
    const own = (requests.current[key] ?? 0) + 1;
    requests.current[key] = own;
    const isCurrent = () => requests.current[key] === own;
    const show = (found: List) => {
      change(() => found);
      readViewsAgain();
      setFailures(others => ({ ...others, [key]: false }));
    };
    return fetchSome(query, 0).then(
      found => isCurrent() && show(found),
      error => isCurrent() && fail(error),
    );
  };
  const append = ({ channels = [], ...place }: List) =>
    change(({ channels: shown = [] }) => {
      const known = new Set(shown.map(({ cid }) => cid));
      return { ...place, channels: [...shown, ...channels.filter(({ cid }) => !known.has(cid))] };
    });
  /** Whoever still wants more after a failure may ask again, though not at every step. */
  const loadMore = async () => {
    const own = requests.current[key];
    if (isLoadingMore.current || !list.hasMore) return;
    isLoadingMore.current = true;
    try {
      const found = await fetchSome(query, list.offset);
      if (requests.current[key] === own) append(found);
    } catch {
      await delayInMilliseconds(RETRY_PAUSE);
    }
    isLoadingMore.current = false;
  };

  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), [client, memberId, key]);

  /** Somebody has written. Only others bring back what the member has deleted. */
  const showNews = async (cid: string, isOwn: boolean) => {
    const shown = list.channels?.find(channel => channel.cid === cid);
    if (!shown && isOwn && client.activeChannels[cid]?.data?.hidden) return;
    const channel = shown ?? (await chatService.getChannelByChannelId({ channelId: cid, shouldWatch: true }));
    if (!shown && !belongsTo(query, channel)) return;
    change(({ channels = [], offset, ...rest }) => {
      const isNew = channels.every(each => each.cid !== cid);
      return { ...rest, channels: putFirst(channel, channels), offset: offset + Number(isNew) };
    });
  };
  const remove = (cid: string) =>
    change(({ channels = [], offset, ...rest }) => {
      const others = channels.filter(channel => channel.cid !== cid);
      return { ...rest, channels: others, offset: offset - (channels.length - others.length) };
    });

  const follow = useEffectEvent((event: ChatEvent) => {
    const { type, cid, user } = event;
    if (isBackOnline(event, list.channels?.[0])) void load();
    if (!cid || !list.channels) return;
    // The next load finds what couldn't be fetched.
    if (type === 'message.new' || type === 'notification.message_new') {
      showNews(cid, user?.id === memberId).catch(() => {});
    }
    if (type === 'channel.hidden') remove(cid);
    const updated = type === 'channel.updated' && client.activeChannels[cid];
    if (!updated) return;
    const isListed = list.channels.some(channel => channel.cid === cid);
    if (isListed && !belongsTo(query, updated)) remove(cid);
    // Blocked and unblocked again: the service knows its place.
    if (!isListed && belongsTo(query, updated) && hasSomething(memberId)(updated)) void load();
  });
  useEffect(() => client.on(event => follow(event)).unsubscribe, [client]);

  return {
    // Another connection knows nothing of the conversations of the one before.
    channels: list.channels?.[0]?.disconnected ? undefined : list.channels,
    hasFailed: failures[key] ?? false,
    retry: () => void load(),
    loadMore: () => void loadMore(),
  };
}
