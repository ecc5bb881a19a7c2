import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';

/** Once the connection has been lost and is back. */
export function useBackOnline(onBack: () => void) {
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const wasOnline = useRef(isOnline);
  const goOn = useEffectEvent(onBack);
  useEffect(() => {
    if (isOnline && !wasOnline.current) goOn();
    wasOnline.current = isOnline;
  }, [isOnline]);
}
