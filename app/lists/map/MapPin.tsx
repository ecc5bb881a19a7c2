import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { castShadow, vardumColors } from '@/core/tokens';

/** From the head to the tip. */
export const getPinHeight = (size: number) => size * (0.5 + Math.SQRT1_2);

const roundExceptTip = (radius: number) => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
  borderBottomLeftRadius: radius,
});

type Props = { color: string; size?: number; children?: ReactNode };

/** A pin whose tip is the middle of its lower edge. */
export const MapPin = ({ color, size = 26, children }: Props) => (
  <View style={{ width: size, height: getPinHeight(size) }}>
    <View style={[styles.drop, { width: size, height: size, backgroundColor: color }, roundExceptTip(size / 2)]} />
    <View style={[styles.head, { width: size, height: size }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  // Its one corner points down.
  drop: {
    transform: [{ rotate: '45deg' }],
    ...castShadow(vardumColors.realBlack40, 1, 1),
  },
  head: { position: 'absolute', top: 0, left: 0, alignItems: 'center', justifyContent: 'center' },
});
