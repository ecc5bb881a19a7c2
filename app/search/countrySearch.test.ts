import { countries } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';

import { getFilteredResults, getShownName, translateCountry } from './countrySearch';

beforeEach(() => i18n.setLocale('en'));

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

it.each([
  ['en', 'Israel ', 'il'],
  ['en', 'us', 'us'],
  ['en', 'UK', 'gb'],
  ['en', 'ארה"ב', 'us'],
  ['en', 'ארה״ב', 'us'],
  ['en', 'אנגליה', 'gb'],
  ['en', 'EEUU', 'us'],
  ['en', 'Etats-Unis', 'us'],
  ['en', 'Holanda', 'nl'],
  ['en', 'Inglaterra', 'gb'],
  ['fr', 'all', 'de'],
  ['de', 'frankr', 'fr'],
  ['de', 'GROSSBRIT', 'gb'],
  ['ru', 'Англия', 'gb'],
  ['ar', 'المانيا', 'de'],
  ['hi', 'फ्रांस', 'fr'],
  ['ja', '韓国', 'kr'],
  ['de', 'Amerika', 'us'],
  ['ur', 'امریکہ', 'us'],
  ['ml', 'അമേരിക്ക', 'us'],
])('in %s, whoever types "%s" sees the right country first', async (locale, query, alpha2) => {
  await i18n.setLocale(locale);
  expect(getFilteredResults(countries, query)[0]?.alpha2).toBe(alpha2);
});

it('finds every country by its name in each language', async () => {
  for (const { id } of i18n.languagesDescriptorArray) {
    await i18n.setLocale(id);
    const names = countries.map(country => translateCountry(country, id));
    const lost = countries.filter(
      ({ alpha2 }, index) => !getFilteredResults(countries, names[index] ?? '').some(found => found.alpha2 === alpha2),
    );
    expect(lost).toEqual([]);
    expect([id, new Set(names).size]).toEqual([id, countries.length]);
  }
});

it('keeps all countries in their order while nothing is typed', () => {
  expect(getFilteredResults(countries, ' ')).toBe(countries);
});

it.each([
  ['Germany', 'fr', 'Allemagne'],
  ['Germany', 'ja', 'ドイツ'],
  ['Alemania', 'es-mx', 'Alemania'],
  ['Deutschland', 'fr', 'Allemagne'],
  ['Bundesrepublik', 'fr', 'Bundesrepublik'],
])('shows a country that was found as %s, in %s as %s', async (adjustedName, locale, shown) => {
  await i18n.setLocale('de');
  await i18n.setLocale(locale);
  const germany = countries.find(({ alpha2 }) => alpha2 === 'de');
  expect(germany && getShownName({ ...germany, adjustedName }, locale)).toBe(shown);
});
