import { ActivityIndicator, StyleSheet, type ActivityIndicatorProps } from 'react-native';

import { useTexts } from '@/i18n/useTexts';

type Props = ActivityIndicatorProps & {
  /** Lies in the middle of its parent and takes no room. */
  center?: boolean;
};

export function Spinner({ center, color = 'black', style, ...indicatorProps }: Props) {
  const { t } = useTexts();
  return (
    <ActivityIndicator
      aria-label={t('common.buttons.translate.loading')}
      {...indicatorProps}
      color={color}
      style={[center ? styles.center : styles.spaced, style]}
    />
  );
}

const styles = StyleSheet.create({
  center: { position: 'absolute', width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  spaced: { margin: 50 },
});
