import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNow } from '@/components/kit/hooks/useNow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { InteractionIcon } from '@/components/shared/entity/conversations/InteractionIcon';
import { vardumColors } from '@/core/tokens';
import { chatInteractionDefinitions, chatStatuses, chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { avatarBadgePosition } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';
import { openActionSheet } from '@/store/actions/generalActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { useChannelView } from './channelView';
import { hideConversationActionSheetDefinition } from './hideConversationSheet';
import { MessagePreview } from './MessagePreview';
import { findShownMessage } from './shownMessage';
import { SwipeRow } from './SwipeRow';

type Props = {
  channel: ChatChannel;
  setActiveChannel: (channel: ChatChannel) => void;
  /** Told whom the conversation is with. */
  onMount: (participantId: string) => void;
  tab: ChatTabType;
};

const readRow = (memberId: string) => (channel: ChatChannel) => ({
  participant: chatService.getParticipant({ channel, ownUserId: memberId }),
  message: findShownMessage(channel, memberId),
  unread: chatService.getUnreadCount({ channel, userId: memberId }),
  interaction: channel.data?.interaction?.type,
  pageName: chatService.getPage({ channel }).name,
});

/** One conversation of a list. Swiped to the left it can be deleted, until the next message. */
export function ConversationItem({ channel, setActiveChannel, onMount, tab }: Props) {
  const { t, ago } = useTexts();
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId) ?? '';
  const { participant, message, unread, interaction, pageName } = useChannelView(channel, readRow(memberId));
  const now = useNow(message?.created_at);
  const status = useAppSelector(({ inbox }) => inbox.chatStatus[participant?.id ?? '']);
  const [isHidden, setIsHidden] = useState(false);
  const { cid } = channel;

  const tellParticipant = useEffectEvent(() => {
    if (participant) onMount(participant.id);
  });
  useEffect(() => tellParticipant(), [cid]);

  // Another list may show the same conversation: only the row that is deleted listens, and stops listening.
  useEffect(() => {
    if (!isHidden) return;
    chatService.addNewMessageListener({ channelId: cid, cb: () => setIsHidden(false) });
    return () => chatService.removeNewMessageListener({ channelId: cid });
  }, [cid, isHidden]);

  if (isHidden || !participant || participant.locked || !message) return null;

  const hide = () => {
    setIsHidden(true);
    chatService.hideConversation({ channelId: cid }).catch((error: unknown) => {
      setIsHidden(false);
      tellFailure(error);
    });
  };
  const name = participant.name || t('communication_center.conversations.default_user_name');
  const deleteText = t('communication_center.conversations.hide.button');
  const isUnread = unread > 0;
  const isInPages = tab === chatTabTypes.PAGES && pageName !== undefined;
  const definition = interaction ? chatInteractionDefinitions[interaction] : undefined;
  return (
    <SwipeRow
      onPress={() => setActiveChannel(channel)}
      style={styles.row}
      testID="conversationItem"
      buttonText={deleteText}
      buttonLabel={`${deleteText}, ${name}`}
      onPressButton={() => dispatch(openActionSheet(hideConversationActionSheetDefinition({ onHideConfirm: hide })))}>
      <Avatar
        size="medium2"
        linkable={false}
        name={participant.name}
        thumbnail={participant.image}
        themeColor={participant.themeColor}
        showBadge={status === chatStatuses.NOT_BLOCKED && Boolean(participant.online)}
        badgePosition={avatarBadgePosition.BOTTOM}
        badgeColor={vardumColors.green}
      />
      <View style={styles.texts}>
        <Text
          bold={isUnread}
          size={16}
          numberOfLines={1}
          color={isUnread ? vardumColors.realBlack : vardumColors.b30}
          style={styles.name}
          testID="conversationParticipantName">
          {name}
        </Text>
        <MessagePreview message={message} isOwn={message.user?.id === memberId} isUnread={isUnread} />
        <View style={styles.timeLine}>
          {isInPages && (
            <>
              <Text size={12} lineHeight={16} numberOfLines={1} color={vardumColors.green} style={styles.pageName}>
                {pageName}
              </Text>
              <Text size={12} lineHeight={16} color={vardumColors.b60}>
                {'\u00A0•\u00A0'}
              </Text>
            </>
          )}
          <Text size={12} lineHeight={16} numberOfLines={1} color={vardumColors.b60} style={styles.time}>
            {ago(message.created_at, now)}
          </Text>
        </View>
      </View>
      {definition && (
        <InteractionIcon
          withShadow
          withBorder
          buttonSize={40}
          iconName={definition.iconName}
          iconColor={definition.iconColor}
          iconSize={definition.iconSize}
          isBoardsInteraction={definition.isBoardsInteraction && !definition.isAwesomeIcon}
        />
      )}
      {isUnread && <View style={styles.dot} />}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 90,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: vardumColors.veryLightPink,
    backgroundColor: vardumColors.white,
  },
  texts: { flex: 1, gap: 1 },
  // Beside the picture, in whatever language.
  name: { textAlign: 'left' },
  timeLine: { flexDirection: 'row' },
  pageName: { flexShrink: 1 },
  time: { flexShrink: 0 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: vardumColors.pinkishRed },
});
