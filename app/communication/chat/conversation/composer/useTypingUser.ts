import { useEffect, useState } from 'react';

import type { ChatChannel, ChatUser } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';

import type { TypingUser } from './MessageIndicator';

type Conversation = { channel: ChatChannel; participant: Partial<ChatUser>; ownUserId?: string };

/** Who is writing at the moment. Among a page's owners it has to be said which one. */
export function useTypingUser({ channel, participant, ownUserId }: Conversation): TypingUser | undefined {
  const [typing, setTyping] = useState<readonly ChatUser[]>([]);
  useEffect(() => {
    const { unsubscribe } = channel.on(({ type }) => {
      if (!type.startsWith('typing.')) return;
      setTyping(
        Object.values(channel.state.typing).flatMap(({ user }) => (user && user.id !== ownUserId ? [user] : [])),
      );
    });
    return unsubscribe;
  }, [channel, ownUserId]);

  const [first] = typing;
  if (!first) return undefined;
  const isOwnPage = chatService.isPageChannel({ channel }) && chatService.isPageOwner({ channel, userId: ownUserId });
  const isColleague = isOwnPage && !typing.some(({ id }) => id === participant.id);
  const { name, image } = isColleague ? first : participant;
  return { name, image, shouldDisplayName: isColleague };
}
