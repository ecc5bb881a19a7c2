import { toCurrency } from '@/core/text/numbers';

/** Money in the community's currency, with all its cents or none; the number alone where the community names none. */
export function formatAmount(amount: unknown, currencyCode?: string, maxFractionDigits = 0) {
  const dollars = String(toCurrency(amount, currencyCode || 'USD', maxFractionDigits)).replace(/\.\d$/, '$&0');
  return currencyCode ? dollars : dollars.replace('$', '');
}
