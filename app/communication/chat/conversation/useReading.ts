import { useEffect, useEffectEvent } from 'react';

import { useAppStateEffect } from '@/components/kit/hooks/useAppStateEffect';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';

/** Marks a conversation as read while the member looks at it, and at no other time. */
export function useReading(channel: ChatChannel | undefined, memberId: string) {
  const { appState } = useAppStateEffect(() => {});
  const isRead = useIsOnShow() && appState === 'active';

  const markRead = useEffectEvent(() => {
    if (!channel || !isRead || !chatService.getUnreadCount({ channel, userId: memberId })) return;
    // It stays unread, and the next message tries again.
    channel.markRead().catch(() => {});
  });
  useEffect(() => markRead(), [channel, isRead]);
  useEffect(() => channel?.on('message.new', () => markRead()).unsubscribe, [channel]);
}
