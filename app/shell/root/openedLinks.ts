import { isPlainObject } from '@/core/collections';
import { safeJsonParse } from '@/core/values';
import { screenGroupNames, screenNames, screenNamesWithTabNavigation } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';

import { getRouteFromUrl, isUniversalLink, type LinkRoute } from './linkRoutes';

/** What a visitor goes through to become a member, and the page between two beginnings: no link leads there. */
const closedToLinks: ReadonlySet<string> = new Set([
  screenGroupNames.AUTHENTICATION,
  screenGroupNames.SIGN_UP_WIZARD,
  screenNames.Welcome,
  screenNames.SignIn,
  screenNames.ForgotPassword,
  screenNames.EmailSent,
  screenNames.SignUp,
  screenNames.SignUpMethods,
  screenNames.SetUserNationality,
  screenNames.ContinueWithNationality,
  screenNames.NoNationality,
  screenNames.SetUserGender,
  screenNames.SetUserDetails,
  screenNames.OnBoardingAddFriends,
  screenNames.AllowNotifications,
  screenNames.ResetPage,
]);

/** Filters come as JSON text; what isn't a record of filters is left out. */
function readFilters({ initialFilters, ...params }: LinkRoute['params']): LinkRoute['params'] {
  if (initialFilters === undefined) return params;
  const filters = safeJsonParse(String(initialFilters));
  return isPlainObject(filters) ? { ...params, initialFilters: filters } : params;
}

/** While the start-up gate still restores the member, the members' area isn't open yet. */
const isMembersAreaOpen = () =>
  Boolean(getStore().getState().auth.user?.id) && navigationService.getCurrentRouteName() !== screenNames.Welcome;

/** Opens a route that a link names, or keeps it until a member is there. */
export function openLinkRoute({ screenName, params: texts }: LinkRoute) {
  if (!screenName || closedToLinks.has(screenName)) return;
  const params = readFilters(texts);

  if (screenName === screenNames.ChangePassword) {
    // Whoever asks for a second mail opens its link over the first one's screen.
    navigationService.goBack();
  } else if (!isMembersAreaOpen()) {
    navigationService.deferNavigation(screenName, params);
    return;
  }
  const tab = screenNamesWithTabNavigation[screenName];
  if (tab) navigationService.navigate(tab, {}, { noPush: true });
  navigationService.navigate(screenName, params);
}

/** Follows a link that the system hands to the app. Anybody may have written it. */
export function handleUrl(url: string) {
  const route = getRouteFromUrl(url);
  if (isUniversalLink(url)) analytics.lifecycleEvents.universalLinkOpened({ url, route }).dispatch();
  if (route) openLinkRoute(route);
}
