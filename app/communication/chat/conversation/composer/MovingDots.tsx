import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { vardumColors } from '@/core/tokens';

const HALF = 500;
const BETWEEN_DOTS = 150;

/** Three dots that hop one after the other for as long as something is under way. */
export const MovingDots = () => (
  <View style={styles.row}>
    {[0, 1, 2].map(place => (
      <Dot key={place} delay={place * BETWEEN_DOTS} />
    ))}
  </View>
);

function Dot({ delay }: { delay: number }) {
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(height, { toValue, duration: HALF, useNativeDriver: hasNativeDriver });
    const hops = Animated.loop(Animated.sequence([move(-6), move(0)]));
    const start = setTimeout(() => hops.start(), delay);
    return () => {
      clearTimeout(start);
      hops.stop();
    };
  }, [height, delay]);
  return <Animated.View style={[styles.dot, { transform: [{ translateY: height }] }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 3, paddingTop: 4 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: vardumColors.b60 },
});
