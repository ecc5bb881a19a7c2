import countryToCurrency from 'country-to-currency';
import { data } from 'currency-codes';

import { get } from '@/core/collections';
import { getCountryByCode } from '@/core/countries/countries';

/** Every currency by its ISO 4217 code, with its English name. */
export const currencies = data.map(({ code, currency: name }) => ({ code, name }));

/** What one pays with in a country, by its numeric code. */
export const getCurrencyOf = (countryCode?: number): string | undefined =>
  get(countryToCurrency, getCountryByCode(countryCode)?.alpha2.toUpperCase() ?? '');
