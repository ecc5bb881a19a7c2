import { StyleSheet, View } from 'react-native';

import { Triangle } from '@/components/kit/layout/Triangle';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { isolateName } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { participantId?: string; participantName?: string | null; participantAvatar?: string | null };

/** A conversation in which nothing has been said yet. */
export function EmptyList({ participantId, participantName, participantAvatar }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.page}>
      <View style={styles.pictures}>
        <View>
          <View style={styles.bubble}>
            <Image source={images.chat.hey} resizeMode="contain" style={styles.greeting} />
          </View>
          <Triangle
            direction="down-right"
            width={12}
            height={10}
            color={vardumColors.azureTwo}
            style={styles.pointer}
          />
        </View>
        <Avatar size="large" entityId={participantId} name={participantName} thumbnail={participantAvatar} />
      </View>
      {participantName && (
        <Text center medium size={16} lineHeight={22} color={vardumColors.b30} style={styles.text}>
          {t('chat.empty_state', { participantName: isolateName(participantName, t('chat.empty_state')) })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 25, backgroundColor: vardumColors.white },
  pictures: { flexDirection: 'row', gap: 10 },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 15,
    borderBottomLeftRadius: 0,
    backgroundColor: vardumColors.azureTwo,
  },
  greeting: { width: 30, height: 30 },
  pointer: { position: 'absolute', top: 60, left: 0 },
  text: { width: 200 },
});
