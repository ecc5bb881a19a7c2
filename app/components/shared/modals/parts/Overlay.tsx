import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** Dims the screen gradually, once. */
  withAnimation?: boolean;
  duration?: number;
  delay?: number;
  children?: ReactNode;
};

/** Dims what it fills, and keeps its content in the middle. */
export function Overlay({ withAnimation = false, duration = 600, delay, children }: Props) {
  const opacity = useAnimation({ initialValue: withAnimation ? 0 : 1, value: 1, duration, delay });
  return (
    <View style={styles.overlay}>
      <Animated.View style={[styles.dimness, { opacity }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
  // A surface of its own: browsers would dim twice what shows through content that moves over it.
  dimness: { ...StyleSheet.absoluteFill, backgroundColor: vardumColors.paleBlack, backfaceVisibility: 'hidden' },
});
