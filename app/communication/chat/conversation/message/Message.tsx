import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { getAvatarLook } from '@/components/kit/pictures/avatarSizes';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { vardumColors } from '@/core/tokens';
import { chatMessageStatuses } from '@/core/vocabulary/chat';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { chatService } from '@/shell/session/chat/chatService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { InteractionCard } from './InteractionCard';
import { MessageDetails } from './MessageDetails';
import { MessageMedia } from './MessageMedia';
import { openMessageSheet } from './messageSheet';
import { MessageText } from './MessageText';
import type { ShownMessage } from '../messageRun';

/** Where a message stands among those that its sender has written in a row. */
export type GroupStyle = 'single' | 'top' | 'middle' | 'bottom';

type Props = {
  message: ShownMessage;
  channel: ChatChannel;
  /** The first one counts. */
  groupStyles: readonly GroupStyle[];
  isMyMessage: (message: ShownMessage) => boolean;
  /** Sends a message again that has failed. */
  handleRetry: (message: ShownMessage) => void;
};

/** Who has written the message, as this member sees it: to others a page's owners are the page. */
function readSender({ message, channel, isMyMessage }: Props, memberId?: string) {
  const isFromPage = chatService.isPageChannel({ channel }) && chatService.isActorPageOwner({ message, channel });
  const isPageOwner = isFromPage && chatService.isPageOwner({ channel, userId: memberId });
  return {
    isPageOwner,
    isOwn: isMyMessage(message) || isPageOwner,
    actor: isFromPage ? chatService.getPage({ channel }) : (message.user ?? undefined),
  };
}

/** One message of a conversation, own ones on the right. Each message needs a view of its own. */
export const Message = memo(function Message(props: Props) {
  const { message, channel, groupStyles, handleRetry } = props;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId);
  const mediaWidth = useWindowDimensions().width - MEDIA_MARGIN;
  const [{ isOwn, isPageOwner, actor }] = useState(() => readSender(props, memberId));
  const [areDetailsShown, setAreDetailsShown] = useState(false);
  const [isHidden, setIsHidden] = useState(() => message.hideForUsers?.includes(memberId ?? '') ?? false);

  const [attachment] = message.attachments ?? [];
  const hasText = Boolean(message.html || message.text);
  if (isHidden || (!hasText && !attachment)) return null;

  const isFailed = message.status === chatMessageStatuses.FAILED;
  const isLastOfRun = groupStyles[0] === 'single' || groupStyles[0] === 'bottom';
  const { interaction } = message;
  const recipient = Object.values(channel.state.members).find(({ user }) => user?.id !== actor?.id)?.user;

  const press = () => (isFailed ? handleRetry(message) : setAreDetailsShown(!areDetailsShown));
  const openSheet = () => dispatch(openMessageSheet({ message, channel, setIsHidden }));
  return (
    <Touchable
      // What the bubble holds is reached one by one, and a button could hold no other.
      accessible={isFailed}
      role={isFailed ? 'button' : 'group'}
      activeOpacity={1}
      hitSlop={0}
      onPress={press}
      onLongPress={openSheet}
      testID="chatMessage"
      style={[styles.message, isLastOfRun && styles.lastOfRun]}>
      <View style={[styles.row, isOwn && styles.ownRow]}>
        {!isOwn &&
          (isLastOfRun ? (
            <Avatar
              size="medium1"
              entityId={actor?.id}
              entityType={actor?.identityType ?? entityTypes.USER}
              name={actor?.name}
              thumbnail={actor?.image}
              themeColor={actor?.themeColor}
            />
          ) : (
            <View style={styles.noAvatar} />
          ))}
        {isFailed && <AwesomeIcon name="exclamation-circle" weight="solid" size={18} color={vardumColors.red} />}
        <View style={[styles.bubble, { maxWidth: mediaWidth + 2 * BORDER }, isOwn && styles.ownBubble]}>
          {interaction?.type && (
            <InteractionCard interaction={interaction} recipient={recipient ?? {}} mediaWidth={mediaWidth} />
          )}
          {attachment && <MessageMedia attachment={attachment} width={mediaWidth} onLongPress={openSheet} />}
          {hasText && <MessageText message={message} />}
        </View>
      </View>
      {areDetailsShown && <MessageDetails message={message} withAuthor={isPageOwner} />}
      {isFailed && (
        <TranslatedText size={12} color={vardumColors.red} style={styles.warning}>
          {t('chat.failed_message_warning')}
        </TranslatedText>
      )}
    </Touchable>
  );
});

/** What stands beside a picture: the avatar, the gaps and the margins. */
const MEDIA_MARGIN = 98;

const BORDER = 1;

const styles = StyleSheet.create({
  message: { paddingHorizontal: 15, paddingBottom: 3 },
  lastOfRun: { paddingBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  ownRow: { justifyContent: 'flex-end' },
  noAvatar: { width: getAvatarLook('medium1').side },
  bubble: {
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: BORDER,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  ownBubble: { borderColor: vardumColors.paleGreyFive, backgroundColor: vardumColors.paleGreyFour },
  warning: { marginTop: 3, textAlign: 'right' },
});
