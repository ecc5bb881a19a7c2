import { isEmpty, omitBy } from '@/core/collections';
import { getEndOfDay } from '@/core/dates/calendar';
import type { FilterValues } from '@/core/records/filter';
import { filterValues } from '@/core/vocabulary/filters';
import type { QueryDescriptor } from '@/store/requests/apiQuery';

import { hasActiveFilters } from '../hasActiveFilters';

/** Asks for the events that a choice lets pass. A category that was taken back goes on as an empty list. */
export function describeSuggested(filters: FilterValues, nationalityGroupId?: string) {
  const { tags, dates, neighborhoodsIds, community } = filters;
  const isEverywhere = community?.id === filterValues.ALL;
  return {
    domain: 'events',
    key: 'getSuggested',
    params: {
      theme: tags,
      fromStartDateTime: dates?.startDate,
      toEndDateTime: dates?.endDate && getEndOfDay(dates.endDate),
      neighborhoodsIds,
      ...(isEverywhere ? { nationalityGroupId, nationalOnly: false } : { communityId: community?.id }),
    },
  } satisfies QueryDescriptor;
}

/** Whether the choice leaves events out. One that was taken back stays as an empty list or record. */
export const isNarrowed = (filters: FilterValues) => hasActiveFilters({ filters: omitBy(filters, isEmpty) });
