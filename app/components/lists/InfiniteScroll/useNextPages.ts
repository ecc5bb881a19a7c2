import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

import { fetchBottom, type PagedList } from '@/store/actions/pagedListActions';
import { useAppDispatch } from '@/store/hooks';

import type { DrawnSlot } from './useOwnSlot';

/** In visible lengths before the end of the list. */
export const END_THRESHOLD = 2;

/** Pages whose entries are all hidden make the list no longer, and would call for the next one without end. */
const PAGES_WITHOUT_SCROLLING = 5;

const RETRY_PAUSE = 1000;

/** Across its direction a list is as long as what shows of it, and so always near its end. */
export const isNearEnd = (
  { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent,
  threshold = END_THRESHOLD,
) =>
  contentSize.height - contentOffset.y <= layoutMeasurement.height * (1 + threshold) &&
  contentSize.width - contentOffset.x <= layoutMeasurement.width * (1 + threshold);

/** Loads further pages as the member comes near the end of the list. */
export function useNextPages(list: PagedList, { data, hasMore, topQuery }: DrawnSlot, isEnabled: boolean) {
  const dispatch = useAppDispatch();
  const navigation = use(NavigationContext);
  const pagesWithoutScrolling = useRef(0);
  const askedAt = useRef(0);

  // Whoever searches again and again may never have scrolled, and a short list can't be.
  useEffect(() => {
    pagesWithoutScrolling.current = 0;
  }, [topQuery]);

  const ask = () => {
    askedAt.current = Date.now();
    pagesWithoutScrolling.current += 1;
    void dispatch(fetchBottom(list));
  };

  const onEndReached = () => {
    // What another screen covers may have lost its height, and then its end seems near.
    const isOnShow = navigation?.isFocused() ?? true;
    if (isEnabled && isOnShow && pagesWithoutScrolling.current < PAGES_WITHOUT_SCROLLING) ask();
  };

  /** The list tells of its end once; after a failure, or pages in vain, it's for the member to ask again. */
  const onScroll = (event: NativeScrollEvent) => {
    pagesWithoutScrolling.current = 0;
    if (isEnabled && isNearEnd(event) && Date.now() - askedAt.current > RETRY_PAUSE) ask();
  };

  // A list without rows has no end to reach.
  const goOn = useEffectEvent(onEndReached);
  useEffect(() => {
    if (data?.length === 0 && hasMore) goOn();
  }, [data, hasMore]);

  return { onEndReached, onScroll };
}
