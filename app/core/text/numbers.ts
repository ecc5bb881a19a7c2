import { memoize } from '@/core/collections';

// Making a formatter takes far longer than using it.
const moneyFormatter = memoize(
  (currency: string, maximumFractionDigits: number) =>
    new Intl.NumberFormat('en-US', { style: 'currency', currency, minimumFractionDigits: 0, maximumFractionDigits }),
  (...settings) => settings.join(),
);

export function toCurrency(amount: unknown, currencyCode: string, maxFractionDigits = 0): string | 0 {
  const number = typeof amount === 'string' ? Number(amount.replaceAll(',', '')) : amount;
  if (typeof number !== 'number' || Number.isNaN(number)) return 0;
  return moneyFormatter(currencyCode, maxFractionDigits).format(number);
}

/** The sign that stands before an amount: "$"; the code itself for a currency that the device doesn't know. */
export function getCurrencySign(currencyCode: string) {
  try {
    return String(toCurrency(0, currencyCode)).slice(0, -1) || currencyCode;
  } catch {
    return currencyCode;
  }
}

export const numberWithCommas = (value?: number | string | null) =>
  value ? String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',') : '';

/** "+9" on a badge that has no room for more. */
export const getMaxValueWithPlus = (value: number, maximum: number) => (value > maximum ? `+${maximum}` : value);

/** "€1.250,50" as "1250.50". A sign before exactly three digits separates thousands. */
export const toPlainAmount = (typed: string) =>
  typed
    .replace(/^[^\d.,-]+(?=\d)/, '')
    .replace(/[\s.,](?=\d{3}(?!\d))/g, '')
    .replace(',', '.');

/** The zeros of the digits that other keyboards write: Arabic, Persian and Hindi. */
const otherZeros = [0x0660, 0x06f0, 0x0966];

/** Digits as programs read them, however they were typed. */
export const toPlainDigits = (text: string) =>
  text
    .replace(/[\u0660-\u0669\u06f0-\u06f9\u0966-\u096f]/g, digit => {
      const code = digit.charCodeAt(0);
      return String(code - (otherZeros.findLast(zero => zero <= code) ?? code));
    })
    .replace('\u066b', '.');
