import type { FilterValues } from '@/core/records/filter';

import { describeSuggested, isNarrowed, noCommunity } from './eventFilters';
import { hasActiveFilters } from '../hasActiveFilters';

const cases: [filters: FilterValues, params: object, isActive: boolean, isNarrow: boolean][] = [
  [{}, {}, false, false],
  [{ community: { id: 'all' } }, { nationalityGroupId: 'group', nationalOnly: false }, true, true],
  [{ community: { id: 'berlin' } }, { communityId: 'berlin' }, true, true],
  // A category that was taken back.
  [{ tags: [] }, { theme: [] }, true, false],
  [{ community: null, dates: null }, { toEndDateTime: undefined }, false, false],
  [noCommunity, { communityId: undefined }, false, false],
];

it.each(cases)('%j', (filters, params, isActive, isNarrow) => {
  expect(describeSuggested(filters, 'group').params).toMatchObject(params);
  expect([hasActiveFilters({ filters, filtersObjToExclude: noCommunity }), isNarrowed(filters)]).toEqual([
    isActive,
    isNarrow,
  ]);
});

it('counts only what differs from where a screen begins, and no filter that it ignores', () => {
  const filters = { community: { id: 'berlin' }, tags: ['food'] };
  const filtersObjToExclude = { community: { id: 'berlin' } };
  expect(hasActiveFilters({ filters, filtersObjToExclude })).toBe(true);
  expect(hasActiveFilters({ filters, filtersObjToExclude, ignoreFilters: ['tags'] })).toBe(false);
});
