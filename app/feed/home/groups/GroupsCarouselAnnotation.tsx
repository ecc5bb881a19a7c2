import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';

import { HomeGroupsCarousel } from './HomeGroupsCarousel';

const slide = (offset: Animated.Value, toValue: number, delay: number) =>
  Animated.timing(offset, { toValue, delay, duration: 1200, useNativeDriver: hasNativeDriver });

/** A copy of the groups that slides to the side and back: one can scroll them. */
export function GroupsCarouselAnnotation() {
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const hint = Animated.sequence([slide(offset, -300, 200), slide(offset, 0, 300)]);
    hint.start();
    return () => hint.stop();
  }, [offset]);
  return (
    <Animated.View style={{ width: 2 * width, transform: [{ translateX: offset }] }}>
      <HomeGroupsCarousel isAnnotation />
    </Animated.View>
  );
}
