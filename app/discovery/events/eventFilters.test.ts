import type { FilterValues } from '@/core/records/filter';

import { describeSuggested, isNarrowed } from './eventFilters';
import { hasActiveFilters } from '../hasActiveFilters';

const cases: [filters: FilterValues, params: object, isNarrow: boolean][] = [
  [{}, {}, false],
  [{ community: { id: 'all' } }, { nationalityGroupId: 'group', nationalOnly: false }, true],
  [{ community: { id: 'berlin' } }, { communityId: 'berlin' }, true],
  // A category that was taken back.
  [{ tags: [] }, { theme: [] }, false],
  [{ community: null, dates: null }, { toEndDateTime: undefined }, false],
  // A community that was taken back, and its neighborhoods with it.
  [{ community: {}, neighborhoodsIds: [], hoodNames: [] }, { communityId: undefined }, false],
];

it.each(cases)('%j', (filters, params, isNarrow) => {
  expect(describeSuggested(filters, 'group').params).toMatchObject(params);
  expect(isNarrowed(filters)).toBe(isNarrow);
});

it('counts only what differs from where a screen begins, and no filter that it ignores', () => {
  const filters = { community: { id: 'berlin' }, tags: ['food'] };
  const filtersObjToExclude = { community: { id: 'berlin' } };
  expect(hasActiveFilters({ filters, filtersObjToExclude })).toBe(true);
  expect(hasActiveFilters({ filters, filtersObjToExclude, ignoreFilters: ['tags'] })).toBe(false);
});
