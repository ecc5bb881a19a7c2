import { servicesClient } from './apiClient';
import { code, encoded, joined, text } from './fields';
import { requestsThrough } from './requestsThrough';

/** Every read that the app sends to the services API. */
const services = requestsThrough(servicesClient);

const moneyQueries = {
  getTransferQuotes: services.get('/money/transferQuotes', {
    optional: {
      providerNames: joined,
      sourceCountryCode: code,
      sourceCurrencyCode: text,
      sourceAmount: encoded,
      targetCountryCode: code,
      targetCurrencyCode: text,
    },
  }),
};

export const servicesQueries = { money: moneyQueries };

export type ServicesQueries = typeof servicesQueries;
