import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * The view's size and its place in its parent, once it is laid out; the handler goes to its `onLayout`. It outlasts the
 * time in which another screen lies over the view, when a browser gives it no size.
 */
export function useComponentSize() {
  const [size, setSize] = useState<LayoutRectangle>();
  const [onLayout] = useState(
    () =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        (layout.width > 0 || layout.height > 0) && setSize(layout),
  );
  return [size, onLayout] as const;
}
