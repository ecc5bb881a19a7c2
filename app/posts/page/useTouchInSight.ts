import { useRef, type RefObject } from 'react';
import type {
  FlatList,
  GestureResponderEvent,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
} from 'react-native';

/** Room for what lies under the finger. */
const FINGER = 24;

/** What a member touches in a list, such as the comment to answer, stays in sight above the keyboard that this opens. */
export function useTouchInSight<Item>(list: RefObject<FlatList<Item> | null>) {
  const touchedAt = useRef<number>(undefined);
  const offset = useRef(0);
  const height = useRef(0);

  return {
    onTouch: ({ nativeEvent }: GestureResponderEvent) => void (touchedAt.current = nativeEvent.pageY),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const lost = height.current - layout.height;
      height.current = layout.height;
      const touched = touchedAt.current;
      const scroller = list.current?.getNativeScrollRef();
      if (lost <= 0 || touched === undefined || !scroller || !('measureInWindow' in scroller)) return;
      scroller.measureInWindow((_x, top) => {
        const hidden = touched + FINGER - (top + layout.height);
        // A touch below the list was meant for the field itself.
        const isInList = touched <= top + layout.height + lost;
        if (hidden <= 0 || !isInList) return;
        touchedAt.current = touched - hidden;
        list.current?.scrollToOffset({ offset: offset.current + hidden, animated: false });
      });
    },
  };
}
