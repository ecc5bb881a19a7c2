import { countries } from '@/core/countries/countries';

import { getFilteredResults, getShownName } from './countrySearch';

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

it.each([
  ['Germany', 'fr', 'Allemagne'],
  ['Germany', 'ja', 'Germany'],
  ['Alemania', 'es-mx', 'Alemania'],
  ['Deutschland', 'fr', 'Deutschland'],
])('shows a country that was found as %s, in %s as %s', (adjustedName, locale, shown) => {
  const germany = countries.find(({ alpha2 }) => alpha2 === 'de');
  expect(germany && getShownName({ ...germany, adjustedName }, locale)).toBe(shown);
});
