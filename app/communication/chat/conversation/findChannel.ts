import type { ChatChannel, ChatClient } from '@/platform/hostedChat/types';
import type { ParamsOf } from '@/shell/navigation/screenProps';
import { chatService } from '@/shell/session/chat/chatService';
import { getPageChannelId } from '@/shell/session/chat/conversation';

export type ChatParams = ParamsOf<'Chat'>;

const TYPE = 'messaging:';

/** The service begins a conversation for any id that a link may name: with nobody in it but the member. */
const hasOthers = ({ state }: ChatChannel) => Object.keys(state.members).length > 1;

/** What the client holds already: the conversation then stands at once, as it was last seen. */
export function findKnownChannel(
  client: ChatClient | null,
  { channelId, entityId, pageId, participantId = '' }: ChatParams,
  memberId: string,
): ChatChannel | undefined {
  if (client?.userID !== memberId) return undefined;
  const id = channelId ?? entityId ?? (pageId && getPageChannelId(pageId, memberId));
  if (id) {
    const known = client.activeChannels[`${TYPE}${id.replace(TYPE, '')}`];
    return known && hasOthers(known) ? known : undefined;
  }
  return Object.values(client.activeChannels).find(channel => {
    const memberIds = Object.keys(channel.state.members);
    return !chatService.isPageChannel({ channel }) && memberIds.length === 2 && memberIds.includes(participantId);
  });
}

/** The conversation as it is now; one that doesn't exist yet begins. */
export async function fetchChannel(
  { channelId, entityId, pageId, ownersIds = [], participantId }: ChatParams,
  memberId: string,
): Promise<ChatChannel> {
  const knownId = channelId ?? entityId;
  const channel = knownId
    ? await chatService.getChannelByChannelId({ channelId: knownId, shouldWatch: true, shouldWatchPresence: true })
    : pageId
      ? await chatService.getPageChannelOrCreate({ participantId: memberId, pageId, ownersIds })
      : await chatService.getChannelOrCreate({ participantId });
  if (!channel || !hasOthers(channel)) throw new Error('There is no such conversation');
  return channel;
}
