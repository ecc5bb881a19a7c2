import { communicationOpenings } from './communication';
import { discoveryOpenings } from './discovery';
import { editorOpenings } from './editor';
import { groupOpenings } from './groups';
import { listOpenings } from './lists';
import { mediaOpenings } from './media';
import { onboardingOpenings } from './onboarding';
import { pageOpenings } from './pages';
import { postOpenings } from './posts';
import { profileOpenings } from './profile';
import type { Openings } from './types';

/** As with the screens, each feature says its own. */
export const openings: Openings = {
  ...communicationOpenings,
  ...discoveryOpenings,
  ...editorOpenings,
  ...groupOpenings,
  ...listOpenings,
  ...mediaOpenings,
  ...onboardingOpenings,
  ...pageOpenings,
  ...postOpenings,
  ...profileOpenings,
  WebView: [{ url: 'https://vardum.example/terms' }],
};
