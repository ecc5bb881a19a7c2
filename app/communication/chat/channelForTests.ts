import { createChatClient } from '@/platform/hostedChat/hostedChat';
import type { ChatChannel, ChatChannelAnswer, ChatMessage, ChatUser } from '@/platform/hostedChat/types';

type Content = {
  id?: string;
  users: ChatUser[];
  messages?: Partial<ChatMessage>[];
  /** The conversation's own fields. */
  data?: object;
  unread?: number;
};

/** A conversation of "me" as the client keeps it, without a service behind it; `dispatchEvent` of its client makes news. */
export async function createChannel({
  id = 'c1',
  users,
  messages = [],
  data,
  unread = 0,
}: Content): Promise<ChatChannel> {
  const client = await createChatClient({ apiKey: 'test', timeout: 1000, logger: () => {} });
  client.userID = 'me';
  client.user = { id: 'me' };
  client.wsPromise = Promise.resolve();
  const answer = {
    channel: { id, type: 'messaging', cid: `messaging:${id}`, ...data },
    members: users.map(user => ({ user_id: user.id, user })),
    messages: messages.map((message, index) => ({
      id: `m${index}`,
      type: 'regular',
      created_at: new Date(2026, 4, 1, index).toISOString(),
      ...message,
    })),
    read: [{ user: { id: 'me' }, last_read: new Date(0).toISOString(), unread_messages: unread }],
  };
  const [channel] = client.hydrateActiveChannels([Object.assign({} as ChatChannelAnswer, answer)]);
  return channel!;
}
