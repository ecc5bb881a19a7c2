import { isObject, pick } from '@/core/collections';
import { pageRoleTypes } from '@/core/vocabulary/pages';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { lookupTable } from '@/core/vocabulary/tables';
import { analytics } from '@/telemetry/analytics';

import { ANALYTICS_ALLOWED_SEARCH_PARAMS } from './appConstants';
import { getCurrentRouteName, getLeafRoute, type AnyNavigationState } from './currentRoute';
import { navigationService } from './navigationService';
import { textOf } from './screenProps';

type Params = Record<string, unknown>;

const COMMUNICATION_CENTER = 'CommunicationCenter';

const recordOf = (value: unknown): Params => (isObject(value) ? { ...value } : {});

/** The screens that count as tabs, with the name and the part of them that is told. */
const tabs = lookupTable<string, (params: Params) => { screenName: string; subTab?: string }>({
  [screenNames.HomeTab]: ({ subTab }) => ({ screenName: screenNames.HomeTab, subTab: textOf(subTab) ?? 'My Feed' }),
  [screenNames.PeopleTab]: () => ({ screenName: screenNames.PeopleTab }),
  [screenNames.GroupsTab]: () => ({ screenName: screenNames.GroupsTab }),
  [screenNames.SolutionsHome]: () => ({ screenName: screenNames.SolutionsHome }),
  [screenNames.Notifications]: () => ({ screenName: COMMUNICATION_CENTER, subTab: 'Notifications' }),
  [screenNames.ChatLobby]: () => ({ screenName: COMMUNICATION_CENTER, subTab: 'Messages' }),
});

/** These tell of themselves when they know what they show, or not at all. */
const silentScreens: ReadonlySet<string> = new Set([
  screenNames.SolutionTagResultsView,
  screenNames.SolutionsResults,
  screenNames.Welcome,
  screenNames.PostPage,
  screenNames.GroupView,
  screenNames.PageView,
  screenNames.ListView,
  screenNames.EventView,
]);

const screensNamedOtherwise = lookupTable<string, (params: Params) => string>({
  [screenNames.Pages]: ({ type }) => (type === pageRoleTypes.EXPERT ? 'Boards_Experts' : screenNames.Pages),
  [screenNames.SignUp]: () => 'Signup with email',
  [screenNames.CityResults]: ({ postType }) => `Boards_${postType}`,
});

const tellActivation = ({ isActivation }: Params) => (isActivation ? { 'Component name': 'activation_action' } : {});
const tellType = ({ type }: Params) => ({ type });

/** What view events of a screen carry besides what all carry. */
const extraDataByScreen = lookupTable<string, (params: Params) => Params>({
  [screenNames.Events]: tellActivation,
  [screenNames.Profile]: tellActivation,
  [screenGroupNames.MY_CITY]: tellActivation,
  [screenNames.MyThemeView]: tellActivation,
  [screenNames.OthersThemeView]: tellActivation,
  [screenNames.InviteFriends]: tellActivation,
  [screenNames.SettingsSection]: tellType,
  [screenNames.PrivacySettings]: tellType,
  [screenNames.SavedItemsView]: ({ url }) => ({ URL: url }),
  [screenNames.PostVideoModal]: ({ media }) => {
    const { videoId, customMessageId } = recordOf(media);
    return { 'Video Id': videoId, 'Custom Message Id': customMessageId };
  },
  [screenNames.NoNationality]: ({ suggestedNationalities }) => ({
    hasSuggestedNationalities: Object.keys(recordOf(suggestedNationalities)).length > 0,
  }),
});

/** The route params that view events carry, under their labels. */
function getAnalyticsExtraData(params: Params): Params {
  const labelled = Object.entries(ANALYTICS_ALLOWED_SEARCH_PARAMS).map(
    ([name, label]) => [label, params[name]] as const,
  );
  return Object.fromEntries(labelled.filter(([, value]) => value));
}

function getExtraData(name: string, params: Params): Params {
  if (name === screenNames.WebView) return pick(params, 'url', 'affiliation', 'pageId', 'pageName', 'originListId');
  return { ...recordOf(params.extraData), ...getAnalyticsExtraData(params), ...extraDataByScreen[name]?.(params) };
}

function buildViewEvent(name: string, params: Params, origin: string | undefined) {
  if (silentScreens.has(name)) return undefined;
  const view = { origin, originType: textOf(params.originType), extraData: getExtraData(name, params) };
  const tab = tabs[name]?.(params);
  return tab
    ? analytics.viewEvents.tabView({ ...view, ...tab })
    : analytics.viewEvents.screenView({ ...view, screenName: screensNamedOtherwise[name]?.(params) ?? name });
}

/** Remembers the screen that was left, and tells analytics when another one has opened. */
function handleNavigationStateChanged(before: AnyNavigationState | undefined, now: AnyNavigationState | undefined) {
  // Navigators that settle and screens that change their own params leave nothing.
  if (getLeafRoute(before)?.key === getLeafRoute(now)?.key) return;
  const left = getCurrentRouteName(before, { withParams: true });
  const opened = getCurrentRouteName(now, { withParams: true });
  const isFromAppMenu = left?.name === screenNames.HomeTab && opened?.params.fromAppMenu;
  const origin = isFromAppMenu ? 'AppMenu' : left?.name;

  navigationService.setPrevScreen(origin, left?.params);
  if (opened && opened.name !== left?.name) buildViewEvent(opened.name, opened.params, origin)?.dispatch();
}

export const screenTrackingService = { handleNavigationStateChanged, getAnalyticsExtraData };
