import type { ComponentProps } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';

/**
 * Holds a row. Those that a list loses when it grows shorter may be measured once more on their way out; the list
 * doesn't know them any longer, and would throw.
 */
export function ListCell({ onLayout, ...view }: ComponentProps<typeof View>) {
  const measure = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // There is nothing left to lay out.
    }
  };
  return <View {...view} onLayout={measure} />;
}
