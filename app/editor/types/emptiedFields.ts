import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { PostEditorForm } from '../contract';

/** What one type of post has no use for in another: it goes when the member changes the type; all else stays. */
const emptiedFields: Partial<Record<string, Partial<PostEditorForm>>> = {
  [postTypes.JOB]: { title: null, text: null, location: null },
  [postTypes.REAL_ESTATE]: { title: null, tags: null, location: null },
  [postTypes.GIVE_TAKE]: { title: null, tags: null },
  [postTypes.DEAL]: { title: null, tags: null, location: null },
  [entityTypes.LIST]: { title: null, location: null },
};

export const getEmptiedFields = (leftType = '') => emptiedFields[leftType];
