import type { FlashListRef } from '@shopify/flash-list';
import { useRef, type RefObject } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Room for what lies under the finger. */
const FINGER = 24;

/** What a member touches in a list, such as the comment to answer, stays in sight above the keyboard that this opens. */
export function useTouchInSight<Item>(list: RefObject<FlashListRef<Item> | null>) {
  const touchedAt = useRef<number>(undefined);
  const height = useRef(0);
  /** The list forgets where it is when its first rows come. */
  const offset = useRef(0);

  const measureTop = (tell: (top: number) => void) => {
    const scroller = list.current?.getNativeScrollRef();
    if (scroller && 'measureInWindow' in scroller && typeof scroller.measureInWindow === 'function') {
      scroller.measureInWindow((_x: number, top: number) => tell(top));
    }
  };

  return {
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
        if (hidden <= 0 || !isInList || !list.current) return;
        touchedAt.current = touched - hidden;
        list.current.scrollToOffset({ offset: offset.current + hidden, animated: false });
      });
    },
  };
}
