import { getActiveRoute } from './currentRoute';
import { getHolders, isDrawn, type TopNavigator } from './openNavigators';

type Crossing = { tab: string; cards: number };

let crossings: Crossing[] = [];

/** A route is opened from another tab, on top of the cards that its tab has. Who leaves it is to return. */
export function rememberCrossing(crossing: Crossing) {
  crossings.push(crossing);
}

/** The member has gone somewhere of their own accord. */
export function forgetCrossings() {
  crossings = [];
}

/** To be called after every change: once the card is closed, the tab that opened it comes back. */
export function returnFromCrossing(top: TopNavigator) {
  for (let crossing = crossings.at(-1); crossing; crossing = crossings.at(-1)) {
    const tabs = getHolders(top.getRootState(), crossing.tab)[0];
    const tab = tabs && getActiveRoute(tabs);
    const isInTab = tab?.key === crossing.tab;
    const isClosed = isDrawn(tab?.state) && tab.state.routes.length <= crossing.cards;
    if (isInTab && !isClosed) return;
    crossings.pop();
    if (isInTab) {
      top.dispatch({ type: 'GO_BACK', target: tabs?.key });
      return;
    }
  }
}
