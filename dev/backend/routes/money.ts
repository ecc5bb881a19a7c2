import type { Route } from '../route';
import { split } from './asked';

type Provider = { fee: number; margin: number; minutes: number; url: string };

const providers: Record<string, Provider> = {
  transferWise: { fee: 3.2, margin: 0, minutes: 1440, url: 'https://wise.example/quote' },
  remitly: { fee: 1.99, margin: 0.012, minutes: 5, url: 'https://remit.example/quote' },
};

/** Euros for one unit. */
const rates: Record<string, number> = { EUR: 1, USD: 0.92, GBP: 1.17, ILS: 0.25, INR: 0.011, CAD: 0.68, BRL: 0.17 };

/** The services API. A provider without a rate says so in place of a quote. */
export const moneyRoutes: Route[] = [
  [
    'GET',
    '/services/v1/money/transferQuotes',
    ({ query }) => {
      const { sourceCurrencyCode = '', targetCurrencyCode = '', sourceAmount = '' } = query;
      const [from, to] = [rates[sourceCurrencyCode], rates[targetCurrencyCode]];
      const amount = Number(sourceAmount.replaceAll(',', ''));
      const quotes = split(query.providerNames).map(name => {
        const provider = providers[name];
        if (!provider || !from || !to || !amount) return [name, { error: 'no quote' }];
        const targetAmount = Math.round(((amount - provider.fee) * from * (1 - provider.margin) * 100) / to) / 100;
        return [
          name,
          {
            targetAmount,
            targetCurrencyCode,
            fee: provider.fee,
            sourceCurrencyCode,
            deliveryEstimateMinutes: provider.minutes,
            quoteUrl: provider.url,
          },
        ];
      });
      return { data: Object.fromEntries(quotes) };
    },
  ],
];
