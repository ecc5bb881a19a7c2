import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { getNewScrollState } from '@/core/values';

/**
 * Whether a list is scrolled past a breakpoint; at exactly the breakpoint nothing changes. `onChange` is for what isn't
 * drawn here, such as a button of the navigator's header.
 */
export function useScrolledPast(breakpoint: number, onChange?: (isPast: boolean) => void) {
  const [isPast, setIsPast] = useState(false);
  const last = useRef(false);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // A phone rests at whole pixels: sent to the breakpoint, it stops a little beside it.
    const contentYOffset = Math.abs(y - breakpoint) < 1 ? breakpoint : y;
    const next = getNewScrollState({ contentYOffset, breakpoint, state: last.current });
    if (next === null) return;
    last.current = next;
    setIsPast(next);
    onChange?.(next);
  };
  return { isPast, followScroll };
}
