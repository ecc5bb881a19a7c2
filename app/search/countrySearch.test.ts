import { countries } from '@/core/countries/countries';

import { getFilteredResults } from './countrySearch';

const some = countries.filter(({ alpha2 }) => ['ax', 'de', 'sz', 'fi', 'il', 'gb', 'us'].includes(alpha2));

it.each([
  ['UNITED', ['United Kingdom', 'United States']],
  // First where the English name begins with it or has it early, last where only another name has it.
  ['land', ['Åland Islands', 'Finland', 'Swaziland', 'Deutschland', 'England']],
  ['usa', ['USA']],
  ['ישרא', ['ישראל']],
  ['allemagne', ['Allemagne']],
  ['qqq', []],
])('finds countries by any of their names: %s', (query, names) => {
  const found = getFilteredResults(some, query).map(({ adjustedName }) => adjustedName);
  expect(found).toEqual(names);
});

it('keeps all countries in their order while nothing is typed', () => {
  expect(getFilteredResults(countries, '')).toBe(countries);
});
