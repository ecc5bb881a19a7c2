import { omit } from '@/core/collections';
import type { AddressRecord } from '@/core/records/common';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames, screenNamesByEntityType } from '@/core/vocabulary/routes';
import { resolveScreenTarget } from '@/core/vocabulary/screenTargets';
import { setCurrentScreenReader } from '@/store/currentScreen';
import { getStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

import { closeRoute } from './closeRoute';
import * as currentRoute from './currentRoute';
import { isSamePlace } from './isSamePlace';
import { findFirstScreen, findPathBelow } from './navigatorDeclaration';
import { getOpenNavigators, type TopNavigator } from './openNavigators';
import { openRoute } from './openRoute';
import type { CommonParams, RouteName, RouteParams } from './routeParams';
import { forgetCrossings, returnFromCrossing } from './tabCrossings';
import { hasUnsavedWork } from './unsavedWork';

export type NavigateOptions = {
  /** The route becomes the only one of its stack. */
  tabReset?: boolean;
  /** An open route of that name is gone back to. */
  noPush?: boolean;
  /** Where a route that holds a navigator opens. */
  initialScreen?: string;
};

type Params = object;

/** Routes that need nothing can be opened by their name alone. */
type Opening<Name extends RouteName> = object extends RouteParams[Name]
  ? [params?: RouteParams[Name] & CommonParams, options?: NavigateOptions]
  : [params: RouteParams[Name] & CommonParams, options?: NavigateOptions];

type Navigation = { routeName: string; params?: Params; options?: NavigateOptions };

/** Screens that hold unsaved work from the start; a reset to the home page leaves them alone. */
const protectedScreens: ReadonlySet<string> = new Set([
  screenNames.CreateGroup,
  screenNames.GroupEdit,
  screenNames.CreateEvent,
  screenNames.EventEdit,
  screenNames.CreatePage,
  screenNames.PostEditor,
  screenNames.AddListItem,
]);

/** The kinds of entity that have a screen. */
export const navigateableEntities = Object.keys(screenNamesByEntityType);

let navigator: TopNavigator | undefined;
let stopFollowing: (() => void) | undefined;
let deferred: Navigation | undefined;
let previous: { name?: string; params?: Params } = {};

const getReadyNavigator = () => (navigator?.isReady() ? navigator : undefined);

const getCurrentRoute = () =>
  currentRoute.getCurrentRouteName(getReadyNavigator()?.getRootState(), { withParams: true });

/** Called with the top navigator's reference, and without one when it goes. */
function setTopLevelNavigator(next: TopNavigator | null) {
  stopFollowing?.();
  navigator = next ?? undefined;
  stopFollowing = next?.addListener('state', () => returnFromCrossing(next));
}

/** Keeps one navigation for later; a newer one takes its place. */
function deferNavigation(routeName: string, params?: Params, options?: NavigateOptions) {
  deferred = { routeName, params, options };
}

function conditionallyNavigateToDeferred() {
  const navigation = deferred;
  deferred = undefined;
  if (navigation) openAnyRoute(navigation.routeName, navigation.params, navigation.options);
}

/** The own profile also opens by a route of its own, which needs no id. */
const placeOf = (name: string | undefined, params: object) =>
  name === screenGroupNames.MY_CITY
    ? { name: screenNames.Profile, params: { entityId: getStore().getState().auth.user?.id, ...params } }
    : { name, params };

/**
 * Opens the route that a link or the server names, with whatever it says. Before the navigator exists, it waits for it.
 */
function openAnyRoute(routeName: string, params: Params = {}, options: NavigateOptions = {}) {
  const current = getCurrentRoute();
  const allParams = {
    previousScreenName: current?.name,
    previousScreenParams: omit(current?.params, 'previousScreenParams'), // or each screen would drag along all before it
    ...params,
  };

  const top = getReadyNavigator();
  if (!top) {
    deferNavigation(routeName, allParams, options);
    Logger.error({
      message: 'Tried to navigate before Navigator was initialized',
      routeName,
      params: allParams,
      options,
    });
    return;
  }

  const wantedName = options.initialScreen ?? findFirstScreen(top.declaration, routeName);
  const wanted = placeOf(wantedName, allParams);
  const isOpen = current && isSamePlace(placeOf(current.name, current.params), wanted, top.shows[wanted.name ?? '']);
  if (isOpen && !options.tabReset) return;

  const way = options.tabReset ? 'reset' : options.noPush ? 'goTo' : 'push';
  openRoute(top, { name: routeName, params: allParams, way, initialScreen: options.initialScreen });
}

/** Opens a route of the app's own accord, from anywhere. */
const navigate = <Name extends RouteName>(routeName: Name, ...[params, options]: Opening<Name>) =>
  openAnyRoute(routeName, params, options);

/** The navigators learn of a new stack only after the effects of its first screen, which may want to leave at once. */
function moveOnceKnown(move: () => boolean) {
  if (!move()) void Promise.resolve().then(move);
}

/** Closes the current screen, or the one with the key and all above it. */
function goBack({ key }: { key?: string } = {}) {
  const top = getReadyNavigator();
  if (top && key) moveOnceKnown(() => closeRoute(top, key));
  else if (top?.canGoBack()) top.dispatch({ type: 'GO_BACK' });
}

function replace<Name extends RouteName>(routeName: Name, ...[params]: Opening<Name>) {
  const top = getReadyNavigator();
  if (!top) return;
  const allParams = { previousScreenName: getCurrentRoute()?.name, ...params };
  openRoute(top, { name: routeName, params: allParams, way: 'replace' });
}

/** Starts a stack anew with one route: the stack of the key, or the innermost open one that has the route. */
function resetToScreen(routeName: string, key?: string) {
  const top = getReadyNavigator();
  if (!top) return;
  moveOnceKnown(() => {
    const stack = getOpenNavigators(top).findLast(({ state }) =>
      key ? state.key === key : state.type === 'stack' && state.routeNames.includes(routeName),
    );
    if (!stack) return false;
    forgetCrossings();
    top.dispatch({ type: 'RESET', payload: { index: 0, routes: [{ name: routeName }] }, target: stack.state.key });
    return true;
  });
}

/** A link may have opened other screens over it, or in another tab. */
const holdsUnsavedWork = (state?: currentRoute.AnyNavigationState): boolean =>
  Boolean(state?.routes.some(route => protectedScreens.has(route.name) || holdsUnsavedWork(route.state)));

/** Whether a screen with unsaved work is open. */
const isProtected = () => hasUnsavedWork() || holdsUnsavedWork(getReadyNavigator()?.getRootState());

function resetToHomePage(force?: boolean) {
  if (isProtected()) {
    // With the tabs, all that lies over them begins anew.
    if (force) navigate(screenGroupNames.TABS, {}, { tabReset: true });
    return;
  }
  if (getCurrentRoute()?.name === screenNames.HomeTab) resetToScreen(screenNames.HomeTab);
  else if (getReadyNavigator()) navigate(screenNames.HomeTab, {}, { tabReset: true });
}

/** Resolves when the screens on show are gone, so that none of them draws what is emptied next. */
const showResetPage = (top: TopNavigator) =>
  new Promise<void>(resolve => {
    const stop = top.addListener('state', () => {
      stop();
      resolve();
    });
    navigate(screenNames.ResetPage, {}, { noPush: true });
  });

/**
 * Begins anew at the home page, with the reset action run while no screen is open. Unsaved work stays as it is: then
 * nothing is reset.
 */
async function navigateToReset(resetAction: () => unknown) {
  const top = getReadyNavigator();
  if (isProtected()) return;
  if (top && getCurrentRoute()?.name !== screenNames.ResetPage) await showResetPage(top);
  resetAction();
  resetToHomePage();
  if (getCurrentRoute()?.name === screenNames.ResetPage) navigate(screenGroupNames.SIGNED_IN, {}, { noPush: true });
  conditionallyNavigateToDeferred();
}

type EntityParams = { entityId?: string; [name: string]: unknown };

function navigateToProfile(params: EntityParams, options?: NavigateOptions) {
  const isOwn = params.entityId === getStore().getState().auth.user?.id;
  navigate(isOwn ? screenGroupNames.MY_CITY : screenNames.Profile, params, options);
}

function navigateToPost(params: EntityParams & { postType?: string }, options?: NavigateOptions) {
  const isReview = params.postType === postTypes.RECOMMENDATION;
  navigate(isReview ? screenNames.ReviewPage : screenNames.PostPage, params, options);
}

type EntityNavigation = {
  entityType: string;
  contentType?: string;
  params: EntityParams;
  options?: NavigateOptions;
};

function navigateToEntity({ entityType, contentType, params, options }: EntityNavigation) {
  if (entityType === entityTypes.POST) return navigateToPost({ ...params, postType: contentType }, options);
  if (entityType === entityTypes.USER) return navigateToProfile(params, options);
  const screenName = screenNamesByEntityType[entityType];
  if (screenName) openAnyRoute(screenName, params, options);
}

/** Where a story or a solution leads is the server's word, which counts for members' screens alone. */
function navigateToTarget(target: Parameters<typeof resolveScreenTarget>[0]) {
  const { screenName, screenParams } = resolveScreenTarget(target);
  const membersArea = navigator?.declaration.routes.get(screenGroupNames.SIGNED_IN)?.navigator;
  if (screenName && membersArea && findPathBelow(membersArea, screenName)) openAnyRoute(screenName, screenParams);
}

const navigateToMap = ({ location, title }: { location?: AddressRecord | null; title?: string }) =>
  navigate(screenNames.MapScreen, { title, location });

/** Whether the screen on show lies in the navigator of that name. */
function isInside(routeName: string) {
  const top = getReadyNavigator();
  return Boolean(
    top && getOpenNavigators(top).some(({ state }) => currentRoute.getActiveRoute(state)?.name === routeName),
  );
}

/** The screen on show; the empty text while there is no navigator. */
function getCurrentRouteName(): string;
function getCurrentRouteName(options: { withParams: true }): currentRoute.CurrentRoute | '';
function getCurrentRouteName(options?: { withParams: true }) {
  const route = getCurrentRoute();
  return (options?.withParams ? route : route?.name) ?? '';
}

/** Every move between screens goes through here. */
export const navigationService = {
  setTopLevelNavigator,
  navigate,
  openAnyRoute,
  goBack,
  replace,
  resetToScreen,
  resetToHomePage,
  navigateToReset,
  navigateToProfile,
  navigateToPost,
  navigateToEntity,
  navigateToTarget,
  navigateToMap,
  deferNavigation,
  conditionallyNavigateToDeferred,
  getCurrentRouteName,
  isInside,
  isProtected,
  setPrevScreen(name: string | undefined, params?: Params) {
    previous = { name, params };
  },
  getPrevScreenName: () => previous.name,
  getPrevScreenParams: () => previous.params,
};

setCurrentScreenReader(getCurrentRouteName);
