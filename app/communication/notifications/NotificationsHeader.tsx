import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { commonStyles } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';

import { EnableNotificationsCta } from './EnableNotificationsCta';

/** Above the notifications: the title, and the offer to turn them on. */
export function NotificationsHeader() {
  const { t } = useTexts();
  return (
    <View style={styles.header}>
      <EnableNotificationsCta originType={originTypes.NOTIFICATIONS_CENTER} style={styles.card} />
      <Text alignLocale bold size={22} lineHeight={30} role="heading">
        {t('communication_center.notifications.header')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 15, paddingTop: 15, paddingBottom: 10, paddingHorizontal: 15 },
  card: { borderRadius: 10, ...commonStyles.shadow },
});
