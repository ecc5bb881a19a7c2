import { StyleSheet } from 'react-native';

import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';

import { EnableNotificationsCta } from '../../notifications/EnableNotificationsCta';

const texts = 'chat.turn_on_notifications_dialog';

/** Who waits for an answer would like to hear of it. */
export function TurnOnNotificationsBanner() {
  const { t } = useTexts();
  return (
    <EnableNotificationsCta
      title={t(`${texts}.title`)}
      subtitle={t(`${texts}.subtitle`)}
      buttonText={t(`${texts}.buttonText`)}
      isWithShadow
      isSmall
      isWithClose
      originType={originTypes.CHAT_CONVERSATION}
      style={styles.banner}
    />
  );
}

const styles = StyleSheet.create({ banner: { zIndex: 1, width: '100%' } });
