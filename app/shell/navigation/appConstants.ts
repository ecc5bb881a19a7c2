import { entityTypes, postTypes } from '@/core/vocabulary/content';

/** Post types that the editor's choice leaves out. */
export const restrictedCreationPostTypes: readonly string[] = [entityTypes.LIST, postTypes.GUIDE, postTypes.NEWS];

/** Characters of a description in rich text. */
export const richTextMinCharsCount = 150;
export const richTextMaxCharsCount = 8000;

/** A deal with this many views is told to its author. */
export const MINIMUM_DEAL_VIEWS = 500;

/** Recent search terms that are kept. */
export const MAX_SEARCH_TERM = 5;

/** Route params that view events carry, and their labels there. */
export const ANALYTICS_ALLOWED_SEARCH_PARAMS = {
  externalSourceName: 'External source name',
  externalSourceType: 'External source type',
} as const;

/** Choices of the distance filter in miles and kilometres; the second one is where it starts. */
export const IMPERIAL_DISTANCE = [15, 30, 60, 90] as const;
export const METRIC_DISTANCE = [20, 50, 100, 150] as const;
