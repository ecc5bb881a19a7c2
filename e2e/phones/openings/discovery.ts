import { postTypes } from '@/core/vocabulary/content';
import { filterValues } from '@/core/vocabulary/filters';
import { locationTypes } from '@/core/vocabulary/members';
import { solutionTypes } from '@/core/vocabulary/solutions';
import { postThankersPath } from '@/store/slots/paths';

import { nothing, type Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';
import { neighborhoods } from '../../../dev/backend/world/places';

const postId = idOf('post', 'registration-guide');

export const discoveryOpenings: Openings = {
  CityResults: [{ postType: postTypes.JOB }, { postType: postTypes.TIP_REQUEST }, { postType: postTypes.PROMOTION }],
  Deals: [{ postType: postTypes.DEAL }],
  PostListsView: [{ postType: postTypes.GUIDE }],
  Discover: [{}, { initialFilters: { community: { id: filterValues.ALL }, friendshipStatuses: [1] } }],
  EntitiesInLocation: [
    { name: 'Haifa', type: locationTypes.ORIGIN, coordinates: '34.9896,32.794' },
    { name: 'Kreuzberg', neighborhoodId: neighborhoods[0]?.id },
  ],
  EntitiesList: [
    {
      title: 'Thanks',
      query: { domain: 'posts', key: 'thankedBy', params: { postId } },
      reducerStatePath: postThankersPath(postId),
    },
  ],
  ReferralRedeemed: [{ redeemSum: 25, userEmail: 'maya@example.com' }],
  SolutionsResults: [
    { name: 'Going out', solutionType: solutionTypes.TREE, solutionChildren: [{ name: 'Wine', tagName: 'drinks' }] },
    { name: 'Papers', solutionType: solutionTypes.TAG, tagName: 'legal' },
  ],
  SolutionTagResultsView: [{ name: 'Papers', tagName: 'legal' }],
  HookedEntitiesList: [{ saveAction: nothing }],
  AlertPage: [{ userPreset: { filters: { postType: postTypes.JOB } } }],
};
