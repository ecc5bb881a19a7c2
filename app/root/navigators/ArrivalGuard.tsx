import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { getActiveRoute, getLeafRoute } from '@/shell/navigation/currentRoute';

let isTabChosen = false;

/** For a tab that is chosen by its button: the finger stays on the button, and the tab can be used at once. */
export function noteTabChoice() {
  isTabChosen = true;
}

type Props = { container: Pick<NavigationContainerRef<ParamListBase>, 'addListener' | 'getRootState'> };

/**
 * Whoever taps twice means the first screen: another one takes no touches until it has arrived. The members' side of the
 * app, or the visitors', opens by itself, and nobody has tapped for it.
 */
export function ArrivalGuard({ container }: Props) {
  const place = useRef<{ side?: string; card?: string }>({});
  const [arrivals, setArrivals] = useState(0);

  const follow = useEffectEvent(() => {
    const state = container.getRootState();
    if (!state) return;
    const [before, now] = [place.current, { side: getActiveRoute(state)?.key, card: getLeafRoute(state)?.key }];
    place.current = now;
    if (before.side === now.side && before.card !== now.card && !isTabChosen) setArrivals(count => count + 1);
    isTabChosen = false;
  });
  useEffect(() => container.addListener('state', () => follow()), [container]);

  return arrivals > 0 && <ArrivalCover key={arrivals} duration={400} />;
}
