import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';

/** A screen that closes still shows its entries, and may empty their place as it goes. */
const LEAVING = 350;

/** Two lists on one screen that share a place would take it from each other for ever. */
const MOST_IN_A_ROW = 3;

/**
 * Lists share places in the store: another screen may have emptied this one's, or put its own entries there. The list
 * is loaded anew once the member sees it again.
 */
export function useLostList(isLost: boolean, load: () => void) {
  const isOnShow = useIsOnShow();
  const loaded = useRef(0);
  const loadAgain = useEffectEvent(load);

  useEffect(() => {
    if (!isOnShow) loaded.current = 0;
    if (!isOnShow || !isLost || loaded.current === MOST_IN_A_ROW) return undefined;
    const timer = setTimeout(() => {
      loaded.current += 1;
      loadAgain();
    }, LEAVING);
    return () => clearTimeout(timer);
  }, [isOnShow, isLost]);
}
