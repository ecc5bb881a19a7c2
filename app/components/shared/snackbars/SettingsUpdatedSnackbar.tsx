import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { BaseHeaderSnackbar } from './BaseHeaderSnackbar';
import type { SnackbarProps } from './types';

export function SettingsUpdatedSnackbar({ isVisible, hideCurrentSnackbar }: SnackbarProps) {
  const { t } = useTexts();
  const text = t('profile.settings.settings_updated_snackbar');
  return (
    <BaseHeaderSnackbar isVisible={isVisible} hideCloseButton onPress={hideCurrentSnackbar} style={styles.bar}>
      <TurningRow text={text} style={styles.row}>
        <View style={styles.circle}>
          <AwesomeIcon name="check" weight="solid" size={13} color={vardumColors.green} />
        </View>
        <Text bold center size={16} lineHeight={20} letterSpacing={0.2} color={vardumColors.white} style={styles.text}>
          {text}
        </Text>
      </TurningRow>
    </BaseHeaderSnackbar>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: vardumColors.green },
  row: { justifyContent: 'center', gap: 8 },
  circle: {
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: vardumColors.white,
  },
  text: { flexShrink: 1 },
});
