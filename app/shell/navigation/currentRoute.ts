import type { NavigationState, PartialState } from '@react-navigation/native';

import { isString } from '@/core/collections';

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

type Opened = { name: string; params?: { screen?: unknown; initial?: unknown; params?: object } };

/** Until a navigator is drawn, the screen that it is to show stands in its params alone. */
const readOpened = ({ name, params }: Opened): CurrentRoute =>
  isString(params?.screen) && 'initial' in params
    ? readOpened({ name: params.screen, params: params.params })
    : { name, params: { ...params } };

/** That screen by name, or with a copy of its params. */
export function getCurrentRouteName(state: AnyNavigationState | undefined): string | undefined;
export function getCurrentRouteName(
  state: AnyNavigationState | undefined,
  options: { withParams: true },
): CurrentRoute | undefined;
export function getCurrentRouteName(state: AnyNavigationState | undefined, options?: { withParams?: boolean }) {
  const leaf = getLeafRoute(state);
  if (!leaf) return undefined;
  const route = readOpened(leaf);
  return options?.withParams ? route : route.name;
}
