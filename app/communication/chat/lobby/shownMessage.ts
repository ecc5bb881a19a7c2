import type { ChatChannel } from '@/platform/hostedChat/types';

type Message = ChatChannel['state']['messages'][number];

const isShown = ({ hideForUsers, type }: Pick<Message, 'hideForUsers' | 'type'>, memberId: string) =>
  type !== 'deleted' && !hideForUsers?.includes(memberId);

/** The newest message of a conversation that a member hasn't removed for themselves. */
export const findShownMessage = (channel: ChatChannel, memberId: string): Message | undefined =>
  channel.state.latestMessages.findLast(message => isShown(message, memberId));

const PAGE = 25;

/** A list gets the newest message of each conversation. Where that one is removed, it asks for those before. */
export async function fetchShownMessage(channel: ChatChannel, memberId: string) {
  let oldest = channel.state.latestMessages[0];
  while (oldest && !findShownMessage(channel, memberId)) {
    const { messages } = await channel.query({ messages: { limit: PAGE, id_lt: oldest.id } });
    if (messages.length < PAGE) return;
    oldest = channel.state.latestMessages[0];
  }
}
