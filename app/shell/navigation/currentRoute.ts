import type { NavigationState, PartialState } from '@react-navigation/native';

export type CurrentRoute = { name: string; params: Record<string, unknown> };

/** As navigators hold it: an inner navigator that has just been opened fills in the rest when it draws. */
export type AnyNavigationState = NavigationState | PartialState<NavigationState>;

export const getActiveRoute = (state: AnyNavigationState) => state.routes[state.index ?? state.routes.length - 1];

/** The screen that is open at the end of all navigators. */
export function getLeafRoute(state: AnyNavigationState | undefined) {
  let route = state && getActiveRoute(state);
  while (route?.state) route = getActiveRoute(route.state);
  return route;
}

/** That screen by name, or with a copy of its params. */
export function getCurrentRouteName(state: AnyNavigationState | undefined): string | undefined;
export function getCurrentRouteName(
  state: AnyNavigationState | undefined,
  options: { withParams: true },
): CurrentRoute | undefined;
export function getCurrentRouteName(state: AnyNavigationState | undefined, options?: { withParams?: boolean }) {
  const route = getLeafRoute(state);
  if (!route) return undefined;
  return options?.withParams ? { name: route.name, params: { ...route.params } } : route.name;
}
