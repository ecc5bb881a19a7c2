import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  /** 0 to 1. */
  progress: number;
  /** Where the bar starts from when it first shows. */
  initialProgress?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** How far an upload is: a bar that glides to each new value. */
export function ProgressBar({ progress, initialProgress = 0, color = vardumColors.azure, style }: Props) {
  const { t } = useTexts();
  const [shown] = useState(() => new Animated.Value(initialProgress));

  useEffect(() => {
    Animated.timing(shown, { toValue: progress, duration: 300, useNativeDriver: false }).start();
  }, [shown, progress]);

  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('post_editor.upload_header')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * progress)}
      style={[styles.track, style]}>
      <Animated.View style={[styles.bar, { width, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 6, borderRadius: 1, backgroundColor: vardumColors.disabledGrey },
  bar: { height: 6, borderRadius: 1 },
});
