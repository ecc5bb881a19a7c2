import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  /** Where each of the two keeps the conversation. */
  channelTab?: ChatTabType | null;
  participantChannelTab?: ChatTabType | null;
  onUnblock: () => void;
};

/** Say who has blocked whom. */
export function BlockedBands({ channelTab, participantChannelTab, onUnblock }: Props) {
  const { t } = useTexts();
  return (
    <>
      {participantChannelTab === chatTabTypes.BLOCKED && (
        <View style={styles.band}>
          <Text center size={12} numberOfLines={1} color={vardumColors.white}>
            {t('chat.disabled_chat_toast_message')}
          </Text>
        </View>
      )}
      {channelTab === chatTabTypes.BLOCKED && (
        <View style={styles.band}>
          <Text center size={12} lineHeight={15} color={vardumColors.white}>
            {t('chat.blocked_user_toast_message')}
            {'\u00A0'}
            <Text bold size={12} color={vardumColors.white} role="button" onPress={onUnblock} style={styles.link}>
              {t('chat.unblock_user_button')}
            </Text>
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    justifyContent: 'center',
    minHeight: 30,
    paddingVertical: 5,
    paddingHorizontal: 10,
    backgroundColor: vardumColors.b70,
  },
  link: { textDecorationLine: 'underline' },
});
