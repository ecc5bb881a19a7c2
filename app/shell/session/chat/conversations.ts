import { uniq } from '@/core/collections';
import { delayInMilliseconds } from '@/core/values';
import { chatTabTypes, internalConversationTypes, type ChatTabType } from '@/core/vocabulary/chat';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { getStore } from '@/store/publishedStore';
import { apiCommand } from '@/store/requests/apiCommand';
import { watchMember } from '@/store/session';
import { Logger } from '@/telemetry/log/Logger';

import { getConnectedClient, getOwnId } from './connection';
import { getPageChannelId, getTabFields, getUnreadCount } from './conversation';
import { getFiltersByTab, unreadFirst } from './unreadCounts';

// Finding, opening and hiding conversations. Failures of the service go to the caller.

const TYPE = 'messaging';

type Opening = {
  channelId: string;
  /** Else the conversation is only fetched: no event of it comes. */
  shouldWatch?: boolean;
  shouldWatchPresence?: boolean;
};

export async function getChannelByChannelId({
  channelId,
  shouldWatch,
  shouldWatchPresence = false,
}: Opening): Promise<ChatChannel> {
  const client = await getConnectedClient();
  const channel = client.channel(TYPE, channelId.replace(`${TYPE}:`, ''));
  await (shouldWatch ? channel.watch({ presence: shouldWatchPresence }) : channel.create());
  return channel;
}

async function getDirectChannelOrCreate(participantId: string): Promise<ChatChannel> {
  const client = await getConnectedClient();
  const ownId = getOwnId() ?? '';
  const [existing] = await client.queryChannels(
    { type: TYPE, members: [ownId, participantId], distinct: true },
    { last_message_at: -1 },
    { watch: true, presence: true },
  );
  if (existing) return existing;

  const created = client.channel(TYPE, { members: [participantId, ownId] });
  await created.watch();
  return created;
}

/** The conversation with the id, or the one and only of the two members. */
export async function getChannelOrCreate({
  participantId,
  channelId,
}: {
  participantId?: string;
  channelId?: string;
}): Promise<ChatChannel | null> {
  if (!participantId) {
    Logger.error({ errType: 'chat', err: { message: 'getChannelOrCreate with no participantId' } });
    return null;
  }
  return channelId
    ? getChannelByChannelId({ channelId, shouldWatch: true, shouldWatchPresence: true })
    : getDirectChannelOrCreate(participantId);
}

/** The member's conversation with a page, in which its owners answer. */
export async function getPageChannelOrCreate({
  participantId,
  pageId,
  ownersIds,
}: {
  participantId: string;
  pageId: string;
  ownersIds: readonly string[];
}): Promise<ChatChannel> {
  const client = await getConnectedClient();
  const answering = [pageId, ...ownersIds];
  const channel = client.channel(TYPE, getPageChannelId(pageId, participantId), {
    vardumChannelType: internalConversationTypes.PAGE,
    members: uniq([participantId, ...answering]),
    ...getTabFields(chatTabTypes.INBOX, [participantId]),
    ...getTabFields(chatTabTypes.PAGES, answering),
  });
  await channel.watch({ presence: true });
  return channel;
}

/** Out of the member's own lists, until the next message. */
export async function hideConversation({ channelId }: { channelId: string }) {
  const channel = await getChannelByChannelId({ channelId });
  await channel.hide();
}

export async function hideMessage({ messageId }: { messageId: string }) {
  try {
    await getStore().dispatch(apiCommand('chat.hideMessage', { messageId }));
  } catch (err) {
    const details = { screen: 'chat', message: 'Failed to hide message', err, messageId };
    Logger.error({ errType: 'chat', err: details });
    throw err;
  }
}

const MOST_MARKED = 50;

/** The service needs the time to order the conversations anew. */
const PAUSE = 3000;

/** Page by page, for as long as all of a page is unread. */
export async function markTabAsRead({ tab }: { tab: ChatTabType }) {
  const hasSignedOut = watchMember(getStore().getState);
  const client = await getConnectedClient();
  const userId = getOwnId() ?? '';
  let marked = 0;
  let mayHaveMore = true;
  while (mayHaveMore && marked < MOST_MARKED && !hasSignedOut()) {
    const channels = await client.queryChannels(getFiltersByTab({ tab, userId }), unreadFirst);
    const unread = channels.filter(channel => getUnreadCount({ channel, userId }) > 0);
    await Promise.all(unread.map(channel => channel.markRead()));
    marked += unread.length;
    mayHaveMore = channels.length > 0 && unread.length === channels.length;
    await delayInMilliseconds(PAUSE);
  }
}
