import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useScrolledPast } from './useScrolledPast';

it('stays as it is on a phone that stops a part of a point beside the breakpoint', () => {
  const { result } = renderHook(() => useScrolledPast(173.5));
  const scrollTo = (y: number) => {
    const event = { nativeEvent: { contentOffset: { x: 0, y } } };
    act(() => result.current.followScroll(event as NativeSyntheticEvent<NativeScrollEvent>));
    return result.current.isPast;
  };
  expect([173.7, 300, 173.3, 100].map(scrollTo)).toEqual([false, true, true, false]);
});
