import type { FilterValues } from '@/core/records/filter';

import { describeSuggested, hasActiveFilters, isNarrowed } from './eventFilters';

const cases: [filters: FilterValues, params: object, isActive: boolean, isNarrow: boolean][] = [
  [{}, {}, false, false],
  [{ community: { id: 'all' } }, { nationalityGroupId: 'group', nationalOnly: false }, true, true],
  [{ community: { id: 'berlin' } }, { communityId: 'berlin' }, true, true],
  // A category that was taken back.
  [{ tags: [] }, { theme: [] }, true, false],
  [{ community: {}, dates: null }, { toEndDateTime: undefined }, false, false],
];

it.each(cases)('%j', (filters, params, isActive, isNarrow) => {
  expect(describeSuggested(filters, 'group').params).toMatchObject(params);
  expect([hasActiveFilters(filters), isNarrowed(filters)]).toEqual([isActive, isNarrow]);
});
