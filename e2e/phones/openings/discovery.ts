import { postTypes } from '@/core/vocabulary/content';

import { nothing, type Openings } from './types';

export const discoveryOpenings: Openings = {
  CityResults: [{ postType: postTypes.JOB }, { postType: postTypes.TIP_REQUEST }, { postType: postTypes.PROMOTION }],
  Deals: [{ postType: postTypes.DEAL }],
  PostListsView: [{ postType: postTypes.GUIDE }],
  HookedEntitiesList: [{ saveAction: nothing }],
  AlertPage: [{ userPreset: { filters: { postType: postTypes.JOB } } }],
};
