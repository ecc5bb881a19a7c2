import isoCountries from 'i18n-iso-countries';

import {
  countries,
  getCountryByCode,
  getCountryByName,
  getCountryImageByCode,
  getCountryImageByName,
  getTranslatedName,
} from './countries';

const KOSOVO = 'XK'; // has no ISO code of its own

test('the table holds every ISO country once, under its codes', () => {
  const codes = countries.map(({ alpha2, countryCode }) => `${alpha2} ${countryCode}`).sort();
  const isoCodes = Object.entries(isoCountries.getNumericCodes())
    .filter(([, alpha2]) => alpha2 !== KOSOVO)
    .map(([code, alpha2]) => `${alpha2.toLowerCase()} ${Number(code)}`);
  expect(codes).toEqual(isoCodes.sort());
});

test('no two countries share a name, and a synonym leads to one country', () => {
  const names = countries.flatMap(({ name, synonyms }) => [name, ...synonyms].map(text => text.toLowerCase()));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('a country is found by its number and by its English name in any case', () => {
  expect(getCountryByCode(276)?.name).toBe('Germany');
  expect(getCountryByCode(JSON.parse('"276"'))).toBeUndefined();
  expect(getCountryByName('germany')?.countryCode).toBe(276);
  expect(getCountryByName(undefined)).toBeUndefined();
  expect([178, 180].map(code => getCountryByCode(code)?.alpha2)).toEqual(['cg', 'cd']);
});

test('a flag has an address, an unknown country none', () => {
  expect(getCountryImageByCode(276)).toMatch(/^https?:.+\/c_fill,f_jpg,w_100\/.+\/country-flags\/v3\/de\.png$/);
  expect(getCountryImageByName('GERMANY')).toBe(getCountryImageByCode(276));
  expect(getCountryImageByCode(999)).toBeNull();
});

test.each([
  [{ countryCode: 8, language: 'fr' }, 'Albanie'],
  [{ countryCode: 660, language: 'fr' }, 'Anguilla'],
  [{ countryCode: 8, language: 'de' }, 'Albania'],
  [{ countryCode: 999, countryName: 'Gabon', language: 'es' }, 'Gabón'],
  [{ language: 'es' }, ''],
])('the name of %j is "%s"', (country, name) => {
  expect(getTranslatedName(country)).toBe(name);
});
