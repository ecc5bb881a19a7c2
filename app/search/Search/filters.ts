import { isEqual } from '@/core/collections';
import { entityTypes } from '@/core/vocabulary/content';
import { filterValues, searchFilters } from '@/core/vocabulary/filters';

import type { Restriction } from '../searchScreen';

export const { ALL } = filterValues;

/** What the chips over the results offer: everything, a kind of entity or a type of post. */
export const filters: readonly string[] = [ALL, ...searchFilters];

const kinds: readonly string[] = Object.values(entityTypes);

/** What a search keeps to under a filter, on a screen with limits of its own. */
export function narrow(own: Restriction, filter: string): Restriction {
  if (filter === ALL) return own;
  return kinds.includes(filter) ? { ...own, singleEntityType: filter } : { ...own, showOnlyPostTypes: [filter] };
}

/** The filter of the last search. */
export const findFilter = (own: Restriction, { singleEntityType, showOnlyPostTypes }: Restriction = {}) =>
  filters.find(filter => isEqual(narrow(own, filter), { singleEntityType, showOnlyPostTypes })) ?? ALL;
