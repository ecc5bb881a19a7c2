import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';

import { getActiveRoute, type AnyNavigationState } from './currentRoute';
import { completePath, findPathBelow, type NavigatorDeclaration } from './navigatorDeclaration';

/** The outermost navigator, and all that it declares. */
export type TopNavigator = Pick<
  NavigationContainerRef<ParamListBase>,
  'isReady' | 'canGoBack' | 'getRootState' | 'dispatch' | 'addListener'
> & { declaration: NavigatorDeclaration };

/**
 * - push: a new card; back leads to where the member is now
 * - goTo: an open card of that name is gone back to
 * - replace: the current card makes room
 * - reset: the route becomes the only card of its stack
 */
type Way = 'push' | 'goTo' | 'replace' | 'reset';

type OpenNavigator = { state: NavigationState; declaration: NavigatorDeclaration };

const isDrawn = (state: AnyNavigationState | undefined): state is NavigationState => state?.stale === false;

/** The navigators that the current screen lies in, the outermost first. */
export function getOpenNavigators(top: TopNavigator): OpenNavigator[] {
  const open: OpenNavigator[] = [];
  let state: AnyNavigationState | undefined = top.getRootState();
  let declaration: NavigatorDeclaration | undefined = top.declaration;
  while (declaration && isDrawn(state)) {
    open.push({ state, declaration });
    const route = getActiveRoute(state);
    declaration = route && declaration.routes.get(route.name)?.navigator;
    state = route?.state;
  }
  return open;
}

/** A stack that is opened under the name of its own route makes a card each time, rather than growing inside. */
const isNamesake = (navigators: OpenNavigator[], index: number, name: string) => {
  const outer = navigators[index - 1]?.state;
  return outer?.type === 'stack' && getActiveRoute(outer)?.name === name;
};

/** The nearest navigator that leads to a route, and the way down from there. */
function findPlace(top: TopNavigator, name: string, way: Way) {
  const navigators = getOpenNavigators(top);
  const owners = navigators.filter(
    ({ declaration }, index) => declaration.routes.has(name) && !isNamesake(navigators, index, name),
  );
  // "MyCity" is a tab and a card of every tab: who resets a tab means the tab.
  const owner = way === 'reset' ? owners[0] : owners.at(-1);
  if (owner) return { ...owner, path: [name] };

  for (const navigator of navigators.reverse()) {
    const path = findPathBelow(navigator.declaration, name);
    if (path) return { ...navigator, path };
  }
  return undefined;
}

/** The params with which an outer route opens an inner one. */
const nestParams = ([screen, ...inner]: string[], params: object, initial: boolean): object =>
  screen === undefined ? params : { screen, params: nestParams(inner, params, initial), initial, pop: true };

type Opening = { state: NavigationState; path: string[]; params: object; way: Way };

function open(top: TopNavigator, { state, path, params, way }: Opening) {
  const [name = '', ...inner] = path;
  const target = state.key;

  if (state.type !== 'stack') {
    const tab = state.routes.find(route => route.name === name);
    if (tab && isDrawn(tab.state) && inner.length > 0) {
      top.dispatch({ type: 'JUMP_TO', payload: { name }, target });
      const isFirstCard = inner.length === 1 && inner[0] === tab.state.routes[0]?.name;
      if (way === 'push' && !isFirstCard) {
        crossings.push({ tab: tab.key, cards: tab.state.routes.length });
      }
      open(top, { state: tab.state, path: inner, params, way: way === 'push' && isFirstCard ? 'goTo' : way });
      return;
    }
  }

  // No back leads from one side of the top navigator to the other, so the side's first screen lies beneath.
  const isOnlyCard = target !== top.getRootState()?.key;
  const route = { name, params: nestParams(inner, params, isOnlyCard) };
  if (state.type !== 'stack' || way === 'goTo') {
    top.dispatch({ type: 'NAVIGATE', payload: { ...route, pop: true }, target });
  } else if (way === 'reset') {
    top.dispatch({ type: 'RESET', payload: { index: 0, routes: [route] }, target });
  } else {
    top.dispatch({ type: way === 'push' ? 'PUSH' : 'REPLACE', payload: route, target });
  }
}

/** Opens a route by its bare name wherever it lies. A name that no navigator knows changes nothing. */
export function openRoute(
  top: TopNavigator,
  { name, params, way, initialScreen }: { name: string; params: object; way: Way; initialScreen?: string },
) {
  const place = findPlace(top, name, way);
  if (!place) return;
  const path = completePath(place.declaration, initialScreen ? [...place.path, initialScreen] : place.path);
  open(top, { state: place.state, path, params, way });
}

type Crossing = { tab: string; cards: number };

/** Cards that were opened from another tab, on top of the cards that their tab had. */
const crossings: Crossing[] = [];

/** The navigators around an open route, the innermost first. */
function getHolders(state: AnyNavigationState | undefined, key: string): NavigationState[] {
  if (!isDrawn(state)) return [];
  if (state.routes.some(route => route.key === key)) return [state];
  for (const route of state.routes) {
    const holders = getHolders(route.state, key);
    if (holders.length > 0) return [...holders, state];
  }
  return [];
}

/** To be called after every change: who leaves a card that another tab opened is taken back to that tab. */
export function returnFromCrossing(top: TopNavigator) {
  for (let crossing = crossings.at(-1); crossing; crossing = crossings.at(-1)) {
    const tabs = getHolders(top.getRootState(), crossing.tab)[0];
    const tab = tabs && getActiveRoute(tabs);
    const isStillThere = tab?.key === crossing.tab;
    if (isStillThere && tab.state && tab.state.routes.length > crossing.cards) return;
    crossings.pop();
    if (isStillThere) {
      top.dispatch({ type: 'GO_BACK', target: tabs?.key });
      return;
    }
  }
}

/** Closes a card and all above it; with the first card of a stack, the whole stack goes. */
export function closeCard(top: TopNavigator, key: string) {
  let closing = key;
  for (const state of getHolders(top.getRootState(), key)) {
    const index = state.routes.findIndex(route => route.key === closing || route.state?.key === closing);
    if (state.type === 'stack' && index > 0) {
      top.dispatch({ type: 'POP', payload: { count: state.routes.length - index }, target: state.key });
      return;
    }
    closing = state.key;
  }
}
