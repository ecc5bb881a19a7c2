import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { MovingDots } from './MovingDots';
import { UploadErrorIndicator } from './UploadErrorIndicator';

export type TypingUser = { name?: string; image?: string; shouldDisplayName?: boolean };

type Props = {
  typingUser?: TypingUser;
  isUploadingMedia?: boolean;
  isUploadError?: boolean;
  hideUploadErrorIndicator?: () => void;
};

/** Between the messages and the field: who is typing, and how a photo is doing. */
export function MessageIndicator({
  typingUser,
  isUploadingMedia = false,
  isUploadError = false,
  hideUploadErrorIndicator,
}: Props) {
  if (!typingUser && !isUploadingMedia && !isUploadError) return null;
  return (
    <View style={[styles.row, typingUser && styles.spread]}>
      {typingUser && <ChatTypingIndicator {...typingUser} />}
      {isUploadingMedia && <SendingImageIndicator />}
      {isUploadError && <UploadErrorIndicator onClose={hideUploadErrorIndicator} />}
    </View>
  );
}

function ChatTypingIndicator({ name, image, shouldDisplayName = false }: TypingUser) {
  const { t } = useTexts();
  return (
    <View style={styles.typing} testID="chatTypingIndicator">
      <Avatar size="small1" linkable={false} name={name} thumbnail={image} />
      <View style={[styles.pill, styles.dots]}>
        <MovingDots />
      </View>
      {shouldDisplayName && (
        <Text size={12} numberOfLines={1} color={vardumColors.b60} style={styles.name}>
          {t('chat.typing', { name })}
        </Text>
      )}
    </View>
  );
}

function SendingImageIndicator() {
  const { t } = useTexts();
  return (
    <View style={styles.pill} testID="sendingImageIndicator">
      <Text size={12} color={vardumColors.b60}>
        {t('chat.sending_image_text')}
      </Text>
      <MovingDots />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    height: 30,
    marginTop: 15,
    marginHorizontal: 20,
  },
  spread: { justifyContent: 'space-between' },
  typing: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 28,
    backgroundColor: vardumColors.paleGreyFour,
  },
  dots: { width: 45, paddingHorizontal: 0 },
});
