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

import { registerFeature, registerScreen } from './registerScreen';
import { ResetPage } from './ResetPage';

const shellScreens = {
  WebView: { load: async () => (await import('./WebView/WebView')).WebView },
};

/** Every screen by its component's name. Each feature lists its own; the navigators pair them with routes. */
export const screenRegistry = {
  Welcome: registerScreen(Welcome, { modalError: true }),
  ResetPage: registerScreen(ResetPage),
  ...registerFeature(shellScreens),
  ...registerFeature(onboardingScreens),
  ...registerFeature(searchScreens),
  ...registerFeature(mediaScreens),
  ...registerFeature(postScreens),
  ...registerFeature(feedScreens),
  ...registerFeature(editorScreens),
  ...registerFeature(discoveryScreens),
  ...registerFeature(profileScreens),
  ...registerFeature(pageScreens),
  ...registerFeature(groupScreens),
  ...registerFeature(communicationScreens),
  ...registerFeature(listScreens),
};
