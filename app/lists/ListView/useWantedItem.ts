import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import type { ListItemRecord } from '@/core/records/community';
import { uiConstants } from '@/core/tokens';

type Items = readonly ListItemRecord[] | null | undefined;

type Options = {
  scroller: RefObject<InfiniteScrollRef | null>;
  items: Items;
  /** The list has come from the server, or can't. */
  isOpened: boolean;
  isChangingCity: boolean;
  /** What the screen was opened for, by its own id or that of its page. */
  initialFocusedItem?: string;
  initialFocusedPage?: string;
};

/** Until the screen on top has gone, and the items lie where they were. */
const ARRIVAL = 400;

/** Leads to the item for which the list was opened, and to one that was added meanwhile. */
export function useWantedItem({ scroller, items, isOpened, isChangingCity, ...initial }: Options) {
  const isOnShow = useIsOnShow();
  const [wantedId, setWantedId] = useState<string>();

  const [hasLooked, setHasLooked] = useState(false);
  if (isOpened && !hasLooked) {
    setHasLooked(true);
    const { initialFocusedItem, initialFocusedPage } = initial;
    const first = items?.find(({ id, pageId }) =>
      initialFocusedItem ? id === initialFocusedItem : pageId && pageId === initialFocusedPage,
    );
    setWantedId(first?.id);
  }

  const scroll = useEffectEvent(() => {
    const index = items?.findIndex(({ id }) => id === wantedId) ?? -1;
    if (index >= 0) scroller.current?.scrollToIndex({ index, animated: true, viewOffset: -uiConstants.NAVBAR_HEIGHT });
    setWantedId(undefined);
  });
  useEffect(() => {
    if (!wantedId || !isOnShow) return;
    const timer = setTimeout(() => scroll(), ARRIVAL);
    return () => clearTimeout(timer);
  }, [wantedId, isOnShow]);

  const before = useRef<Items>(undefined);
  return {
    /** Called whenever the items have changed. */
    followItems: (now: Items) => {
      const known = before.current;
      before.current = now;
      if (!known || now?.length !== known.length + 1 || isChangingCity) return;
      setWantedId(now.find(({ id }) => !known.some(item => item.id === id))?.id);
    },
  };
}
