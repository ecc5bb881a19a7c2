import { useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** The view's size and its place in its parent, once it is laid out; the handler goes to its `onLayout`. */
export function useComponentSize() {
  const [size, setSize] = useState<LayoutRectangle>();
  const [onLayout] = useState(
    () =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        setSize(nativeEvent.layout),
  );
  return [size, onLayout] as const;
}
