import type { LogCollection } from './types';

/** The European region, where the accounts of old live. */
const SERVICE_ADDRESS = 'https://eu.webhook.logs.insight.rapid7.com/noformat/logs';

let address: string | undefined;

/** The service takes each record by plain HTTP, so phones and browsers need no forms of their own. */
export const logCollection: LogCollection = {
  init: ({ token, standInUrl }) => {
    address = standInUrl ? `${standInUrl}/device/logCollection/send` : `${SERVICE_ADDRESS}/${token}`;
  },
  send: record => {
    if (!address) return;
    fetch(address, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(record),
    }).catch(() => {});
  },
};
