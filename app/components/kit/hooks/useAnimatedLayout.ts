import { useLayoutEffect, useRef } from 'react';
import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

/** Each change of the value makes everything on the screen glide to its new place. */
export function useAnimatedLayout(
  value: unknown,
  animation: LayoutAnimationConfig = LayoutAnimation.Presets.easeInEaseOut,
) {
  const previous = useRef(value);

  // Comes before the platform lays the change out.
  useLayoutEffect(() => {
    if (previous.current !== value) LayoutAnimation.configureNext(animation);
    previous.current = value;
  }, [value, animation]);
}
