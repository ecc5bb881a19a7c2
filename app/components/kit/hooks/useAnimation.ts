import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '../layout/nativeDriver';

type Options = {
  initialValue: number;
  /** Each change of it starts a new animation from wherever the last one has come to. */
  value: number;
  duration?: number;
  delay?: number;
  /** Off where the value sets a size or a colour. */
  useNativeDriver?: boolean;
};

/** A value that glides to its target. */
export function useAnimation({ initialValue, value, duration, delay, useNativeDriver = true }: Options) {
  const [animated] = useState(() => new Animated.Value(initialValue));

  const glide = useEffectEvent((toValue: number) =>
    Animated.timing(animated, {
      toValue,
      duration,
      delay,
      useNativeDriver: useNativeDriver && hasNativeDriver,
    }).start(),
  );
  useEffect(() => glide(value), [value]);

  return animated;
}
