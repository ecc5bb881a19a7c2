import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { chatTabTypes } from '@/core/vocabulary/chat';
import type { ChatChannel, ChatEvent, ChatUser } from '@/platform/hostedChat/types';
import type { ParamsOf } from '@/shell/navigation/screenProps';
import { chatService } from '@/shell/session/chat/chatService';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { findChatTabs, type ChatTabs } from '../chatTabs';
import { isBackOnline } from '../isBackOnline';
import { getMessageRun } from './messageRun';

type Params = ParamsOf<'Chat'>;

async function findChannel({ channelId, entityId, pageId, ownersIds = [], participantId }: Params, memberId: string) {
  const knownId = channelId ?? entityId;
  if (knownId) {
    return chatService.getChannelByChannelId({ channelId: knownId, shouldWatch: true, shouldWatchPresence: true });
  }
  return pageId
    ? chatService.getPageChannelOrCreate({ participantId: memberId, pageId, ownersIds })
    : chatService.getChannelOrCreate({ participantId });
}

const animate = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** A conversation with all that its screen shows around the messages, kept current while the screen is there. */
export function useConversation(params: Params, memberId: string) {
  const dispatch = useAppDispatch();
  const [channel, setChannel] = useState<ChatChannel>();
  const [hasFailed, setHasFailed] = useState(false);
  const [tabs, setTabs] = useState<ChatTabs>({});
  const [participant, setParticipant] = useState<Partial<ChatUser>>({
    id: params.participantId,
    name: params.participantName ?? undefined,
    image: params.participantAvatar ?? undefined,
  });

  /** Who the other side is, and where each side keeps the conversation. Where that isn't told, the server knows. */
  const read = (found: ChatChannel) => {
    const other = chatService.getParticipant({ channel: found, ownUserId: memberId });
    const otherId = other?.id ?? participant.id;
    const [channelTab, participantChannelTab] = [memberId, otherId ?? ''].map(id =>
      chatService.getChannelTabById({ channel: found, id }),
    );
    if (other) setParticipant(other);
    setTabs({ channelTab, participantChannelTab });
    if (otherId && !(channelTab && participantChannelTab)) {
      const show = (asked: ChatTabs) => {
        animate();
        setTabs(asked);
      };
      // A failure has been reported, and changes nothing.
      dispatch(findChatTabs(otherId)).then(show, () => {});
    }
  };

  const show = (found: ChatChannel | null) => {
    if (!found) throw new Error('There is no such conversation');
    getMessageRun(found).takeFetched();
    animate();
    read(found);
    setChannel(found);
  };
  const fail = (err: unknown) => {
    const message = 'Failed to fetch chat channel';
    Logger.error({ errType: 'chat', err: { screen: 'Chat', message, participantId: params.participantId, err } });
    setHasFailed(true);
  };
  const load = () => findChannel(params, memberId).then(show).catch(fail);
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  const catchUp = async (known: ChatChannel) => {
    // The connection may be a new one, which knows nothing of the former one's conversations.
    if (known.disconnected) return load();
    await getMessageRun(known).catchUp();
    read(known);
  };
  const follow = useEffectEvent((known: ChatChannel, event: ChatEvent) => {
    const { type, cid, user } = event;
    if (type === 'user.presence.changed' && user && user.id === participant.id)
      setParticipant({ ...participant, ...user });
    if (type === 'channel.updated' && cid === known.cid) read(known);
    // The next recovery tries again.
    if (isBackOnline(event, known)) catchUp(known).catch(() => {});
  });
  useEffect(() => {
    if (!channel) return;
    const stopReading = getMessageRun(channel).follow();
    const { unsubscribe } = channel.getClient().on(event => follow(channel, event));
    return () => {
      stopReading();
      unsubscribe();
    };
  }, [channel]);

  const participantId = params.participantId ?? participant.id ?? '';
  type Decision = 'chatBlockUser' | 'chatUnblockUser' | 'chatAllowUser';
  /** The screen changes at once; a failure has been reported. */
  const decide = async (decision: Decision, type?: string) => {
    animate();
    setTabs({ ...tabs, channelTab: decision === 'chatBlockUser' ? chatTabTypes.BLOCKED : chatTabTypes.INBOX });
    await dispatch(apiCommand(`users.${decision}`, { chatParticipantId: participantId }));
    if (!type) return;
    const participantName = params.participantName ?? participant.name;
    analytics.actionEvents.conversationBlockSubmission({ type, participantId, participantName }).dispatch();
  };
  const isBlocked = tabs.channelTab === chatTabTypes.BLOCKED;

  return {
    channel,
    hasFailed,
    retry: () => {
      setHasFailed(false);
      void load();
    },
    participant,
    ...tabs,
    toggleChatUserBlocking: (type = 'block') =>
      void decide(isBlocked ? 'chatUnblockUser' : 'chatBlockUser', type).catch(() => {}),
    allow: () => void decide('chatAllowUser').catch(() => {}),
  };
}
