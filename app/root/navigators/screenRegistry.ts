import { communicationScreens } from '@/communication/screens';
import { mediaScreens } from '@/components/media/screens';
import { discoveryScreens } from '@/discovery/screens';
import { editorScreens } from '@/editor/screens';
import { feedScreens } from '@/feed/screens';
import { groupScreens } from '@/groups/screens';
import { listScreens } from '@/lists/screens';
import { onboardingScreens } from '@/onboarding/screens';
import { Welcome } from '@/onboarding/Welcome/Welcome';
import { pageScreens } from '@/pages/screens';
import { postScreens } from '@/posts/screens';
import { profileScreens } from '@/profile/screens';
import { searchScreens } from '@/search/screens';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';

import { loadLater } from './loadLater';
import { registerScreen, registerScreens } from './registerScreen';
import { ResetPage } from './ResetPage';
import type { WebViewParams } from './WebView/WebView';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    WebView: WebViewParams;
  }
}

/** What the features offer; the navigators give each a place. */
export const featureScreens = {
  ...onboardingScreens,
  ...searchScreens,
  ...mediaScreens,
  ...postScreens,
  ...feedScreens,
  ...editorScreens,
  ...discoveryScreens,
  ...profileScreens,
  ...pageScreens,
  ...groupScreens,
  ...communicationScreens,
  ...listScreens,
  WebView: screenOf('WebView', {
    load: async () => (await import('./WebView/WebView')).WebView,
    records: { onUrlChange: true },
  }),
} satisfies FeatureScreens;

const routes = registerScreens(featureScreens);

/** Every screen by its component's name. Each feature lists its own; the navigators pair them with routes. */
export const screenRegistry = {
  Welcome: registerScreen(Welcome, { modalError: true }),
  ResetPage: registerScreen(ResetPage),
  ...routes,
  // Parts of other screens, without a route.
  SearchCountry: loadLater(async () => (await import('@/search/SearchCountry')).SearchCountry),
  ReviewRating: loadLater(async () => (await import('@/pages/reviews/ReviewRating')).ReviewRating),
};

/** The screens that every tab has, by their routes. */
export const screensOfEveryTab = Object.fromEntries(
  Object.entries(featureScreens)
    .filter(([, { isInEveryTab }]) => isInEveryTab)
    .map(([name, { route }]) => [route, routes[name as keyof typeof routes]]),
);
