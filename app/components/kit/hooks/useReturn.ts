import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsOnShow } from './useIsOnShow';

/** Runs when the member comes back to the view's screen, not when it opens. */
export function useReturn(onReturn: () => void) {
  const isOnShow = useIsOnShow();
  const wasOnShow = useRef(isOnShow);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isOnShow && !wasOnShow.current) comeBack();
    wasOnShow.current = isOnShow;
  }, [isOnShow]);
}
