import { getActiveRoute } from './currentRoute';
import { completePath, findPathBelow } from './navigatorDeclaration';
import { getOpenNavigators, isDrawn, type OpenNavigator, type TopNavigator } from './openNavigators';
import { forgetCrossings, rememberCrossing } from './tabCrossings';

/**
 * - push: a new card; back leads to where the member is now
 * - goTo: an open card of that name is gone back to
 * - replace: the current card makes room
 * - reset: the route becomes the only card of its stack
 */
type Way = 'push' | 'goTo' | 'replace' | 'reset';

/** A stack that is opened under the name of its own route makes a card each time, rather than growing inside. */
const isNamesake = (navigators: OpenNavigator[], index: number, name: string) => {
  const outer = navigators[index - 1]?.state;
  return outer?.type === 'stack' && getActiveRoute(outer)?.name === name;
};

/** A tab that has just been selected may not be drawn yet, and is where the member is all the same. */
function findPathFrom({ state, declaration }: OpenNavigator, name: string) {
  const active = state.type === 'tab' ? getActiveRoute(state)?.name : undefined;
  const inner = active === undefined ? undefined : declaration.routes.get(active)?.navigator;
  const path = inner && findPathBelow(inner, name);
  return active !== undefined && path ? [active, ...path] : findPathBelow(declaration, name);
}

type Request = { name: string; params: object; way: Way; initialScreen?: string };

/** The nearest navigator that leads to a route, and the way down from there. */
function findPlace(top: TopNavigator, { name, way, initialScreen }: Request) {
  const navigators = getOpenNavigators(top);
  const owners = navigators.filter(({ declaration }, index) => {
    const route = declaration.routes.get(name);
    return route && (!initialScreen || route.navigator) && !isNamesake(navigators, index, name);
  });
  // "MyCity" is a tab and a card of every tab: who resets a tab means the tab.
  const owner = way === 'reset' ? owners[0] : owners.at(-1);
  if (owner) return { ...owner, path: [name] };

  for (const navigator of navigators.reverse()) {
    const path = findPathFrom(navigator, name);
    if (path) return { ...navigator, path };
  }
  return undefined;
}

/** The params with which an outer route opens an inner one: as its only card, or on top of its first screen. */
const nestParams = ([screen, ...inner]: string[], params: object, initial: boolean): object =>
  screen === undefined ? params : { screen, params: nestParams(inner, params, initial), initial, pop: true };

type Opening = OpenNavigator & { path: string[]; params: object; way: Way };

function openInStack(top: TopNavigator, { state: stack, path: [name = '', ...inner], params, way }: Opening) {
  const route = { name, params: nestParams(inner, params, true) };
  const actions = {
    push: { type: 'PUSH', payload: route },
    goTo: { type: 'NAVIGATE', payload: { ...route, pop: true } },
    replace: { type: 'REPLACE', payload: route },
    reset: { type: 'RESET', payload: { index: 0, routes: [route] } },
  };
  top.dispatch({ ...actions[way], target: stack.key });
}

function openInTab(top: TopNavigator, { state: tabs, declaration, path: [name = '', ...path], params, way }: Opening) {
  const tab = tabs.routes.find(route => route.name === name);
  const inner = declaration.routes.get(name)?.navigator;
  const stack = isDrawn(tab?.state) ? tab.state : undefined;
  const isFirstScreen = path.length === 1 && path[0] === inner?.initialRoute;

  const isNewCard = (way === 'push' || way === 'replace') && !isFirstScreen;
  const isTopNavigator = tabs.key === top.getRootState()?.key; // whose sides no back connects
  const isHere = tab?.key === getActiveRoute(tabs)?.key;

  if (tab && isNewCard && !isHere && !isTopNavigator)
    rememberCrossing({ tab: tab.key, cards: stack?.routes.length ?? 1 });
  if (inner && stack) {
    top.dispatch({ type: 'JUMP_TO', payload: { name }, target: tabs.key });
    const wayInside = way === 'reset' ? way : isNewCard ? 'push' : 'goTo';
    open(top, { state: stack, declaration: inner, path, params, way: wayInside });
  } else {
    const nested = nestParams(path, params, way === 'reset');
    top.dispatch({ type: 'NAVIGATE', payload: { name, params: nested }, target: tabs.key });
  }
}

const open = (top: TopNavigator, opening: Opening) =>
  opening.state.type === 'stack' ? openInStack(top, opening) : openInTab(top, opening);

/** Opens a route by its bare name wherever it lies. A name that no navigator knows changes nothing. */
export function openRoute(top: TopNavigator, request: Request) {
  const { params, way, initialScreen } = request;
  const place = findPlace(top, request);
  if (!place) return;
  if (way === 'goTo' || way === 'reset') forgetCrossings();
  const path = completePath(place.declaration, initialScreen ? [...place.path, initialScreen] : place.path);
  open(top, { ...place, path, params, way });
}
