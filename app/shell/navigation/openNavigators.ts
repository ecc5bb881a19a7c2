import type { NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native';

import { getActiveRoute, type AnyNavigationState } from './currentRoute';
import type { FeatureScreen } from './featureScreens';
import type { NavigatorDeclaration } from './navigatorDeclaration';

/** The outermost navigator, all that it declares, and by which params each route's screen `shows` one thing. */
export type TopNavigator = Pick<
  NavigationContainerRef<ParamListBase>,
  'isReady' | 'canGoBack' | 'getRootState' | 'dispatch' | 'addListener'
> & { declaration: NavigatorDeclaration; shows: Partial<Record<string, FeatureScreen['shows']>> };

export type OpenNavigator = { state: NavigationState; declaration: NavigatorDeclaration };

/** Whether an inner navigator has been drawn; until then its state is what its params ask for. */
export const isDrawn = (state: AnyNavigationState | undefined): state is NavigationState => state?.stale === false;

/** The navigators that the current screen lies in, the outermost first. */
export function getOpenNavigators(top: TopNavigator): OpenNavigator[] {
  const navigators: OpenNavigator[] = [];
  let state: AnyNavigationState | undefined = top.getRootState();
  let declaration: NavigatorDeclaration | undefined = top.declaration;
  while (declaration && isDrawn(state)) {
    navigators.push({ state, declaration });
    const route = getActiveRoute(state);
    declaration = route && declaration.routes.get(route.name)?.navigator;
    state = route?.state;
  }
  return navigators;
}

/** The navigators around an open route, the innermost first. */
export function getHolders(state: AnyNavigationState | undefined, key: string): NavigationState[] {
  if (!isDrawn(state)) return [];
  if (state.routes.some(route => route.key === key)) return [state];
  for (const route of state.routes) {
    const holders = getHolders(route.state, key);
    if (holders.length > 0) return [...holders, state];
  }
  return [];
}
