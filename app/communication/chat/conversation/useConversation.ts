import { useEffect, useEffectEvent, useState } from 'react';

import { useNews } from '@/components/kit/hooks/useNews';
import { chatTabTypes } from '@/core/vocabulary/chat';
import type { ChatChannel, ChatEvent, ChatUser } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';
import { sendLastWish } from '@/store/actions/sendLastWish';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { readUpToDate } from '@/store/requests/readUpToDate';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { findChatTabs, type ChatTabs } from '../chatTabs';
import { isBackOnline } from '../isBackOnline';
import { fetchChannel, findKnownChannel, type ChatParams } from './findChannel';
import { getMessageRun } from './messageRun';

type Sides = ChatTabs & { participant: Partial<ChatUser> };

/** Who the other side is, and where each side keeps the conversation. */
function readSides(channel: ChatChannel, memberId: string, known: Partial<ChatUser>): Sides {
  const participant = chatService.getParticipant({ channel, ownUserId: memberId }) ?? known;
  const [channelTab, participantChannelTab] = [memberId, participant.id ?? ''].map(id =>
    chatService.getChannelTabById({ channel, id }),
  );
  return { participant, channelTab, participantChannelTab };
}

function openKnown(channel: ChatChannel | undefined) {
  if (channel) getMessageRun(channel).takeFetched();
  return channel;
}

/** A conversation with all that its screen shows around the messages, kept current while the screen is there. */
export function useConversation(params: ChatParams, memberId: string) {
  const dispatch = useAppDispatch();
  const client = useAppSelector(({ inbox }) => inbox.client);
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const [channel, setChannel] = useState(() => openKnown(findKnownChannel(client, params, memberId)));
  const [hasFailed, setHasFailed] = useState(false);
  const [sides, setSides] = useState<Sides>(() => {
    const { participantId: id, participantName, participantAvatar } = params;
    const participant = { id, name: participantName ?? undefined, image: participantAvatar ?? undefined };
    return channel ? readSides(channel, memberId, participant) : { participant };
  });
  const { participant, channelTab } = sides;
  const participantId = params.participantId ?? participant.id ?? '';

  const change = (changes: Partial<Sides>) => setSides(current => ({ ...current, ...changes }));
  const readAgain = (found: ChatChannel) => {
    const next = readSides(found, memberId, participant);
    setSides(next);
    const { id } = next.participant;
    // Where the conversation doesn't tell it, the server knows; a failure has been reported and changes nothing.
    if (!id || (next.channelTab && next.participantChannelTab)) return;
    dispatch(findChatTabs(id)).then(change, () => {});
  };

  const show = (found: ChatChannel) => {
    getMessageRun(found).takeFetched();
    readAgain(found);
    setChannel(found);
    setHasFailed(false);
  };
  const fail = (err: unknown) => {
    const message = 'Failed to fetch chat channel';
    Logger.error({ errType: 'chat', err: { screen: 'Chat', message, participantId, err } });
    setHasFailed(true);
  };
  const load = () => {
    const getOther = (found: ChatChannel) => chatService.getParticipant({ channel: found, ownUserId: memberId })?.id;
    return dispatch(readUpToDate({ participantId }, () => fetchChannel(params, memberId), getOther))
      .then(show)
      .catch(fail);
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => {
    if (isOnline) open();
  }, [isOnline]);
  useNews(() => {
    if (hasFailed) void load();
  });

  const catchUp = async (known: ChatChannel) => {
    // The connection may be a new one, which knows nothing of the former one's conversations.
    if (known.disconnected) return load();
    await getMessageRun(known).catchUp();
    readAgain(known);
  };
  const follow = useEffectEvent((known: ChatChannel, event: ChatEvent) => {
    const { type, cid, user } = event;
    if (type === 'user.presence.changed' && user && user.id === participant.id) {
      setSides({ ...sides, participant: { ...participant, ...user } });
    }
    if (type === 'channel.updated' && cid === known.cid) readAgain(known);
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

  type Decision = 'chatBlockUser' | 'chatUnblockUser' | 'chatAllowUser';
  /** The screen changes at once, and back when it has failed: nobody may believe in a block that isn't there. */
  const decide = async (decision: Decision, type?: string) => {
    const tab = decision === 'chatBlockUser' ? chatTabTypes.BLOCKED : chatTabTypes.INBOX;
    const send = apiCommand(`users.${decision}`, { chatParticipantId: participantId });
    const showTab = (shown: typeof channelTab) => change({ channelTab: shown });
    const wish = sendLastWish(`chat with ${participantId}`, tab, send, { before: channelTab, show: showTab });
    const isSent = await dispatch(wish).catch(tellFailure);
    if (!isSent || !type) return;
    const participantName = params.participantName ?? participant.name;
    analytics.actionEvents.conversationBlockSubmission({ type, participantId, participantName }).dispatch();
  };
  const isBlocked = channelTab === chatTabTypes.BLOCKED;

  return {
    ...sides,
    channel,
    /** There is nothing to show. */
    hasFailed: hasFailed && !channel,
    retry: () => {
      setHasFailed(false);
      void load();
    },
    toggleChatUserBlocking: (type = 'block') => void decide(isBlocked ? 'chatUnblockUser' : 'chatBlockUser', type),
    allow: () => void decide('chatAllowUser'),
  };
}
