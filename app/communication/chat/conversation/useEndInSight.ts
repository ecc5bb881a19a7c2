import type { FlashListRef } from '@shopify/flash-list';
import { useRef, type RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** In points: whoever has the last line in sight is at the end. */
const NEAR = 50;

/** In milliseconds. A list that begins at its end goes there more than once, each time by the rows that it had. */
const ARRIVAL = 200;

/**
 * Whoever is at the end of a conversation stays there, whatever comes: several photos may arrive before the list has
 * scrolled to the first, so only the member's own way up leads away. There, nothing moves what they read.
 */
export function useEndInSight<Item>(list: RefObject<FlashListRef<Item> | null>) {
  const hasArrived = useRef(false);
  const isAtEnd = useRef(true);
  const last = useRef({ offset: 0, contentHeight: 0 });
  const height = useRef(0);
  const contentHeight = useRef(0);

  const showEnd = () => {
    isAtEnd.current = true;
    list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
  };
  const arrive = () => {
    hasArrived.current = true;
    if (isAtEnd.current) showEnd();
  };

  return {
    showEnd,
    onLoad: () => void setTimeout(arrive, ARRIVAL),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isNearEnd = contentOffset.y + layoutMeasurement.height + NEAR >= contentSize.height;
      // While rows come or find their height, the list moves by itself.
      const isByHand = hasArrived.current && contentSize.height === last.current.contentHeight;
      if (isNearEnd) isAtEnd.current = true;
      else if (isByHand && contentOffset.y < last.current.offset) isAtEnd.current = false;
      last.current = { offset: contentOffset.y, contentHeight: contentSize.height };
    },
    onContentSizeChange(_width: number, grown: number) {
      if (grown > contentHeight.current && isAtEnd.current) showEnd();
      contentHeight.current = grown;
    },
    /** What stands at the bottom stays in sight above a keyboard that opens and a field that grows. */
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      const lost = height.current - layout.height;
      height.current = layout.height;
      if (lost <= 0 || !list.current) return;
      list.current.scrollToOffset({ offset: list.current.getAbsoluteLastScrollOffset() + lost, animated: false });
    },
  };
}
