import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

/** So near to an end, the row goes there: it would cut no more than its own margin. */
const NEAR = 20;

/**
 * Scrolls a row of choices so that the active one stands in the middle, as far as the ends of the row allow. `row` goes
 * to the `ScrollView`, `measure` to each choice.
 */
export function useActiveInSight(active: string) {
  const scroller = useRef<ScrollView>(null);
  const widths = useRef({ row: 0, content: 0 });
  const places = useRef(new Map<string, LayoutRectangle>());

  const show = (animated: boolean) => {
    const { row, content } = widths.current;
    const place = places.current.get(active);
    if (!place || !row || !content) return;
    const end = Math.max(content - row, 0);
    const middle = place.x + (place.width - row) / 2;
    const x = middle < NEAR ? 0 : middle > end - NEAR ? end : middle;
    scroller.current?.scrollTo({ x, animated });
  };
  const glide = useEffectEvent(() => show(true));
  useEffect(() => glide(), [active]);

  return {
    row: {
      ref: scroller,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        widths.current.row = nativeEvent.layout.width;
        show(false);
      },
      onContentSizeChange: (width: number) => {
        widths.current.content = width;
        show(false);
      },
    },
    measure:
      (choice: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        places.current.set(choice, nativeEvent.layout);
        if (choice === active) show(false);
      },
  };
}
