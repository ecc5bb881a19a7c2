import { toCurrency } from '@/core/text/numbers';

/** Money in the community's currency, with all its cents or none; the number alone where the community names none. */
export function formatAmount(amount: unknown, currencyCode?: string) {
  const dollars = String(toCurrency(amount, currencyCode || 'USD', 2)).replace(/\.\d$/, '$&0');
  return currencyCode ? dollars : dollars.replace('$', '');
}
