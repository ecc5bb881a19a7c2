import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** Says what will stand here. */
export function NotificationsEmptyState() {
  const { t } = useTexts();
  const isSmall = useWindowDimensions().height <= uiConstants.NORMAL_DEVICE_HEIGHT;
  return (
    <View style={[styles.box, { paddingTop: isSmall ? 20 : 80 }]}>
      <Text center bold size={24} lineHeight={32}>
        {t('communication_center.notifications.empty_state.title')}
      </Text>
      <Text center size={16} lineHeight={22} color={vardumColors.b30}>
        {t('communication_center.notifications.empty_state.body')}
      </Text>
      <Image
        source={images.notification.empty}
        resizeMode="contain"
        style={[styles.picture, { height: isSmall ? 140 : 200 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 10, paddingHorizontal: 30 },
  picture: { width: '100%', marginTop: 20 },
});
