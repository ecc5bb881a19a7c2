import type { FlashListRef } from '@shopify/flash-list';
import { useRef, type RefObject } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';

/** Room for what lies under the finger. */
const FINGER = 24;

/**
 * What a member touches in a list, such as the comment to answer, stays in sight above the keyboard that this opens.
 * `offset` tells how far the list is scrolled.
 */
export function useTouchInSight<Item>(list: RefObject<FlashListRef<Item> | null>, offset: RefObject<number>) {
  const touchedAt = useRef<number>(undefined);
  const height = useRef(0);

  const measureTop = (tell: (top: number) => void) => {
    const scroller = list.current?.getNativeScrollRef();
    if (scroller && 'measureInWindow' in scroller && typeof scroller.measureInWindow === 'function') {
      scroller.measureInWindow((_x: number, top: number) => tell(top));
    }
  };

  return {
    onTouch: ({ nativeEvent }: GestureResponderEvent) => void (touchedAt.current = nativeEvent.pageY),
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
