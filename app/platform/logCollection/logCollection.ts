import type { LogCollection } from './types';

const SERVICE_ADDRESS = 'https://webhook.logentries.com/noformat/logs';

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
