import { screenGroupNames, screenNames, screenNamesWithTabNavigation } from '@/core/vocabulary/routes';
import { tellLinkArrival } from '@/shell/navigation/linkArrivals';
import { toScreenParams } from '@/shell/navigation/linkParams';
import { getRouteFromUrl, isUniversalLink, type LinkRoute } from '@/shell/navigation/linkRoutes';
import { navigationService } from '@/shell/navigation/navigationService';
import { followedLinks } from '@/shell/session/followedLinks';
import { closeActionSheet } from '@/store/actions/generalActions';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';

import { noteLinkOpened } from './appState';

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

/** The screen that a link to a new password opens, and the one from which members go to look for its mail. */
const passwordScreens: readonly string[] = [screenNames.ChangePassword, screenNames.EmailSent];

/** A new password may be wanted by whoever can't sign in; all else is for members, once they are in. */
function isOpenNow(screenName: string) {
  if (screenName !== screenNames.ChangePassword) return navigationService.isInside(screenGroupNames.SIGNED_IN);
  const isSignedUp = Boolean(getStore().getState().auth.user?.id);
  return !(isSignedUp && navigationService.isInside(screenGroupNames.SIGN_UP_WIZARD));
}

/** Opens a route that a link names over whatever the member is doing, or keeps it until a member is there. */
export function openLinkRoute(route: LinkRoute) {
  const { screenName } = route;
  if (!screenName || closedToLinks.has(screenName)) return;
  noteLinkOpened();

  const tab = screenNamesWithTabNavigation[screenName];
  const navigation = [
    tab ?? screenName,
    toScreenParams(route.params),
    tab ? { initialScreen: screenName } : {},
  ] as const;
  if (!isOpenNow(screenName)) {
    navigationService.deferNavigation(...navigation);
    return;
  }
  if (screenName === screenNames.ChangePassword && passwordScreens.includes(navigationService.getCurrentRouteName())) {
    navigationService.goBack();
  }
  getStore().dispatch(closeActionSheet());
  navigationService.openAnyRoute(...navigation);
  tellLinkArrival();
}

/** Follows a link that the system hands to the app. Anybody may have written it. */
export function handleUrl(url: string) {
  followedLinks.add(url);
  const route = getRouteFromUrl(url);
  if (isUniversalLink(url)) analytics.lifecycleEvents.universalLinkOpened({ url, route }).dispatch();
  if (route) openLinkRoute(route);
}

/** The same for who may only tell of a link once more. */
export function handleUrlOnce(url: string) {
  if (!followedLinks.has(url)) handleUrl(url);
}
