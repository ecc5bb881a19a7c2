import type { ChatChannel, ChatUser } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';
import { analytics } from '@/telemetry/analytics';

type Sending = {
  channel: ChatChannel;
  participant: Partial<ChatUser>;
  ownUser: { id: string };
  isPageChannel: boolean;
};

export function tellSentMessage({ channel, participant, ownUser, isPageChannel }: Sending) {
  const page = isPageChannel ? chatService.getPage({ channel }) : undefined;
  analytics.actionEvents
    .chatMessageAction({
      senderId: ownUser.id,
      recipientId: participant.id,
      conversationType: isPageChannel ? 'Page' : 'Private',
      ...(page && {
        isSenderPageOwner: chatService.isPageOwner({ channel, userId: ownUser.id }),
        pageName: page.name,
        pageId: page.id,
      }),
    })
    .dispatch();
}
