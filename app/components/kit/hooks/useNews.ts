import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { onLinkArrival } from '@/shell/navigation/linkArrivals';

import { useIsOnShow } from './useIsOnShow';

/** Runs when a link or a push leads to the view's screen while the member is there: it may tell of something new. */
export function useNews(onNews: () => void) {
  const navigation = use(NavigationContext);
  const wasOnShow = useIsOnShow();
  const follow = useEffectEvent(() => {
    const isStillOnShow = navigation?.isFocused() ?? true;
    if (wasOnShow && isStillOnShow) onNews();
  });
  useEffect(() => onLinkArrival(() => follow()), []);
}
