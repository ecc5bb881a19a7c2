import { toPlainAmount, toPlainDigits } from '@/core/text/numbers';

import { currencies, getCurrencyOf } from './currencies';
import { getOriginCountry, getSourceCountry } from './transferCountries';

const group = { id: 'g', name: 'g' };

test('members send money from where they live to where they come from', () => {
  const nationalityGroup = { ...group, destinationNumericCountryCode: 376, originNumericCountryCodes: [250] };
  const journey = { originCountry: { countryCode: 504 }, destinationCountry: { countryCode: 276 } };
  expect([getSourceCountry({ journey, nationalityGroup }), getOriginCountry({ journey, nationalityGroup })]).toEqual([
    276, 504,
  ]);
  expect([getSourceCountry({ nationalityGroup }), getOriginCountry({ nationalityGroup })]).toEqual([376, 250]);
  expect(getOriginCountry({ nationalityGroup: { ...group, originCountryName: 'France' } })).toBe(250);
  expect(getOriginCountry(null)).toBeUndefined();
});

test.each([
  [376, 'ILS'],
  [250, 'EUR'],
  [504, 'MAD'],
  [undefined, undefined],
])('in the country %s one pays with %s', (country, currency) => {
  expect(getCurrencyOf(country)).toBe(currency);
  if (currency) expect(currencies).toContainEqual({ code: currency, name: expect.any(String) });
});

test.each([
  ['1250,50', '1250.50'],
  ['1,250.5', '1250.5'],
  ['1.250,50', '1250.50'],
  ['12 000', '12000'],
  ['1,000,000', '1000000'],
  ['0.5', '0.5'],
  ['€ 500', '500'],
])('%s asks for offers for %s', (typed, amount) => expect(toPlainAmount(typed)).toBe(amount));

test('amounts can be typed on any keyboard', () => expect(toPlainDigits('١٢٠٫٥ ۴۲ ३')).toBe('120.5 42 3'));
