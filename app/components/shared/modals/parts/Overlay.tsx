import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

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
  const dimness = useAnimation({
    initialValue: withAnimation ? 0 : 1,
    value: 1,
    duration,
    delay,
    useNativeDriver: false,
  });
  const backgroundColor = dimness.interpolate({
    inputRange: [0, 1],
    outputRange: ['rgba(0, 0, 0, 0)', vardumColors.paleBlack],
  });
  return <Animated.View style={[styles.overlay, { backgroundColor }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
});
