import type { FilterValues } from '@/core/records/filter';

import { describeSuggested, isNarrowed } from './eventFilters';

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
