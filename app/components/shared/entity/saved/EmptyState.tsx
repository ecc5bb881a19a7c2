import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** Where nothing has been saved yet. */
export function EmptyState() {
  const { t } = useTexts();
  return (
    <View style={styles.block}>
      <Image
        source={images.common.no_saved_items}
        aria-label={t('empty_states.savedItems.header')}
        style={styles.picture}
      />
      <Text center bold size={18} color={vardumColors.b30}>
        {t('empty_states.savedItems.header')}
      </Text>
      <Text center size={16} color={vardumColors.b30}>
        {t('empty_states.savedItems.body')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingVertical: 40, paddingHorizontal: 30 },
  picture: { width: 250, height: 140, marginBottom: 10 },
});
