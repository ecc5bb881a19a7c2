import { entityTypes } from '@/core/vocabulary/content';

import { nothing, type Openings } from './types';

export const onboardingOpenings: Openings = {
  SearchAddress: [{ onAddressChosen: nothing }],
  // It closes when the picture is saved.
  ImageUpload: [{ entityType: entityTypes.USER, remoteUri: 'tea.jpg', onComplete: () => new Promise(nothing) }],
};
