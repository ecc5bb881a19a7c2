import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { useTexts } from '@/i18n/useTexts';

import { GenericHalfScreenModal } from './GenericHalfScreenModal';

/** Lies over every screen while the member's account is disabled; nothing closes it. */
export function TempLockedModal({ show }: { show: boolean }) {
  const { t } = useTexts();
  return (
    <GenericHalfScreenModal show={show} minHeight={100}>
      <View style={styles.content}>
        <Text bold role="heading">
          {t('common.tempLockedModal.title')}
        </Text>
        <Text>{t('common.tempLockedModal.description')}</Text>
      </View>
    </GenericHalfScreenModal>
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, gap: 20, paddingVertical: 20, paddingHorizontal: 15 },
});
