import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** Stands where nobody has posted in an event. */
export function EventActivityEmptyState() {
  const { t } = useTexts();
  return (
    <View style={styles.ground}>
      <Text medium center size={22} lineHeight={30} color={vardumColors.placeholderGrey}>
        {t('events.view.activity.empty_state.header')}
      </Text>
      <Text center size={15} lineHeight={20} color={vardumColors.placeholderGrey}>
        {t('events.view.activity.empty_state.text')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', gap: 5, paddingHorizontal: 30, paddingVertical: 50 },
});
