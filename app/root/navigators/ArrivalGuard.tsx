import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { getActiveRoute, type AnyNavigationState } from '@/shell/navigation/currentRoute';

/** The card on show, and the tabs that it lies in. */
function locate(state: AnyNavigationState | undefined): { card?: string; tabs: string } {
  const route = state && getActiveRoute(state);
  if (!route) return { tabs: '' };
  const inner = locate(route.state);
  return { card: inner.card ?? route.key, tabs: state.type === 'tab' ? `${route.key} ${inner.tabs}` : inner.tabs };
}

/** How many cards lie on others. */
const countStacked = (state: AnyNavigationState | undefined): number => {
  if (!state) return 0;
  const here = state.type === 'stack' ? state.routes.length - 1 : 0;
  return state.routes.reduce((count, route) => count + countStacked(route.state), here);
};

type Props = { container: Pick<NavigationContainerRef<ParamListBase>, 'addListener' | 'getRootState'> };

/**
 * Whoever taps twice means the first screen: a card that takes its place, or that lay below, takes no touches until it
 * has arrived. A tab that is merely chosen is simply there, and its button stays under the finger.
 */
export function ArrivalGuard({ container }: Props) {
  const place = useRef<ReturnType<typeof locate> & { stacked: number }>(undefined);
  const [arrivals, setArrivals] = useState(0);

  const follow = useEffectEvent(() => {
    const state = container.getRootState();
    const [before, now] = [place.current, { ...locate(state), stacked: countStacked(state) }];
    place.current = now;
    if (!before || before.card === now.card) return;
    // What lies over the tabs, as an editor does, is in none of them.
    const isOtherTab = !before.tabs.startsWith(now.tabs) && !now.tabs.startsWith(before.tabs);
    // A card may also open in another tab, and lead back from there when it closes.
    if (!isOtherTab || before.stacked !== now.stacked) setArrivals(count => count + 1);
  });
  useEffect(() => container.addListener('state', () => follow()), [container]);

  return arrivals > 0 && <ArrivalCover key={arrivals} duration={400} />;
}
