import { useEffect, useEffectEvent } from 'react';

import type { UsePaging } from './types';

/** A browser stops at each child by itself. */
export const usePaging: UsePaging = ({ scroller, onStart, onRest }) => {
  const start = useEffectEvent(() => onStart());
  const rest = useEffectEvent((line: HTMLElement) => onRest(line.scrollLeft));

  useEffect(() => {
    const line: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!line) return;
    const onScroll = () => start();
    const onScrollEnd = () => rest(line);
    line.addEventListener('scroll', onScroll);
    line.addEventListener('scrollend', onScrollEnd);
    return () => {
      line.removeEventListener('scroll', onScroll);
      line.removeEventListener('scrollend', onScrollEnd);
    };
  }, [scroller]);

  return { pagingEnabled: true };
};
