import { appConfig } from '@/core/config/appConfig';

import { logSearchFailure, searchClient } from './searchClient';

/** A city as the search cluster keeps it. */
export type CityDocument = {
  objectID: string;
  name: string;
  fullName: string;
  /** In plain Latin letters. */
  asciiName: string;
  alternateNames: string[];
  /** ISO 3166-1 alpha-2 */
  countryCode: string;
  /** The first-level division, such as a state. */
  admin1?: { code?: string; name?: string };
};

export type CitySearch = { term: string; countryCode?: string; hitsPerPage?: number };

type ClusterAnswer = { hits: { hits: { _source: CityDocument }[] } };

/** What members type are names, not sentences of the cluster's query language. The first two signs can't be escaped. */
const escapeQuery = (text: string) =>
  text
    .replace(/[<>]/g, '')
    .replace(/[-+=&|!(){}[\]^"~*?:\\/]/g, String.raw`\$&`)
    .replace(/\b(AND|OR|NOT)\b/g, word => word.toLowerCase());

/** Finds cities whose names begin with the term. Answers nothing after a failure. */
async function searchCities({ term, countryCode, hitsPerPage = 20 }: CitySearch) {
  const { url, token, cities_index } = appConfig.providers.elasticSearch;
  const name = `${escapeQuery(term)}*`;
  const query = countryCode ? `countryCode:${countryCode} AND ${name}` : name;
  try {
    return await searchClient.post<ClusterAnswer>(
      `${url}${cities_index}/_search?pretty`,
      {
        query: { query_string: { fields: ['fullName', 'name', 'asciiName', 'alternateNames'], query } },
        size: hitsPerPage,
      },
      { headers: { authorization: `ApiKey ${token}`, 'Content-Type': 'application/json' } },
    );
  } catch (err) {
    logSearchFailure('elasticsearch cities failed', err);
  }
}

export const citySearchService = { searchCities };
