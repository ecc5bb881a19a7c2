import { useRef, type RefObject } from 'react';
import type {
  FlatList,
  GestureResponderEvent,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  View,
} from 'react-native';

/** Room for what lies under the finger. */
const FINGER = 24;

/**
 * What a member touches in a list, such as the comment to answer, stays in sight above the keyboard that this opens;
 * and so does what the member adds.
 */
export function useTouchInSight<Item>(list: RefObject<FlatList<Item> | null>) {
  const touchedAt = useRef<number>(undefined);
  const offset = useRef(0);
  const height = useRef(0);

  const measureTop = (tell: (top: number) => void) => {
    const scroller = list.current?.getNativeScrollRef();
    if (scroller && 'measureInWindow' in scroller) scroller.measureInWindow((_x, top) => tell(top));
  };
  const scrollOn = (distance: number) =>
    list.current?.scrollToOffset({ offset: offset.current + distance, animated: false });

  return {
    /** Scrolls as far as the end of a row lies below the list. */
    showEndOf: (row: View | null) =>
      measureTop(top =>
        row?.measureInWindow((_x, rowTop, _width, rowHeight) => {
          const hidden = rowTop + rowHeight - (top + height.current);
          if (hidden > 0) scrollOn(hidden);
        }),
      ),
    onTouch: ({ nativeEvent }: GestureResponderEvent) => void (touchedAt.current = nativeEvent.pageY),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const lost = height.current - layout.height;
      height.current = layout.height;
      const touched = touchedAt.current;
      if (lost <= 0 || touched === undefined) return;
      measureTop(top => {
        const hidden = touched + FINGER - (top + layout.height);
        // A touch below the list was meant for the field itself.
        const isInList = touched <= top + layout.height + lost;
        if (hidden <= 0 || !isInList) return;
        touchedAt.current = touched - hidden;
        scrollOn(hidden);
      });
    },
  };
}
