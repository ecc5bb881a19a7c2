import type { ConnectSearchIndex, IndexQuery } from './types';

/** The service's client gives a host little time, as there are others. One that is alone gets the time of them all. */
const TIMEOUT = 15_000;

const connect = async ({ appId, apiKey, standInUrl }: Parameters<ConnectSearchIndex>[0]) => {
  const { liteClient } = await import('algoliasearch/lite');
  if (!standInUrl) return liteClient(appId, apiKey);
  const url = `${new URL(standInUrl).host}/search-index`;
  return liteClient(appId, apiKey, {
    hosts: [{ url, accept: 'readWrite', protocol: 'http' }],
    timeouts: { connect: TIMEOUT, read: TIMEOUT, write: TIMEOUT },
  });
};

/** The service's client loads when it is first wanted. It turns to another host when one is slow or away. */
export const connectSearchIndex: ConnectSearchIndex = settings => {
  let connection: ReturnType<typeof connect> | undefined;
  return {
    async search<Hit extends object>(indexName: string, query: IndexQuery) {
      connection ??= connect(settings);
      const client = await connection;
      // Asked in the shorter way, the client would repeat an old answer for as long as the app runs.
      const { data } = await client.searchWithHTTPInfo<Hit>({ requests: [{ indexName, ...query }] });
      const [answer] = data.results;
      if (!answer || !('hits' in answer)) throw new Error('The index answered without hits');
      return { hits: answer.hits, nbPages: answer.nbPages ?? 0, nbHits: answer.nbHits ?? 0 };
    },
  };
};
