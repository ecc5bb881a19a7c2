import { appConfig } from '@/core/config/appConfig';
import type { SearchHit } from '@/core/records/search';
import { connectSearchIndex } from '@/platform/searchIndex/searchIndex';
import type { IndexAnswer, IndexQuery, SearchIndex } from '@/platform/searchIndex/types';

import { citySearchService, type CityDocument, type CitySearch } from './citySearchService';
import { logSearchFailure } from './searchClient';
import { buildSupersetFilter, filterValue, type SupersetScope } from './supersetFilter';

export type SupersetSearch = SupersetScope & {
  query: string;
  /** From 0. */
  page?: number;
  perPage?: number;
  typoTolerance?: boolean;
};

/** Without fields after a failure. */
export type SearchAnswer = Partial<IndexAnswer<SearchHit>>;

let index: SearchIndex | undefined;

async function ask(name: string, query: IndexQuery): Promise<SearchAnswer> {
  const { algolia } = appConfig.providers;
  index ??= connectSearchIndex({ ...algolia, standInUrl: appConfig.standInUrl });
  try {
    return await index.search<SearchHit>(`${algolia.indexPrefix}${name}`, query);
  } catch (err) {
    logSearchFailure(name === 'superset' ? 'algolia search failed' : `algolia ${name} search failed`, err);
    return {};
  }
}

/** Everything that members can search for. */
const search = ({ query, page, perPage, typoTolerance, ...scope }: SupersetSearch) =>
  ask('superset', {
    query,
    page,
    filters: buildSupersetFilter(scope, Date.now()),
    typoTolerance,
    hitsPerPage: perPage || undefined,
  });

const searchNeighborhoods = (query: string, destinationTagName?: string) =>
  ask('neighborhoods', { query, filters: `destinationTagNames: ${filterValue(destinationTagName)}` });

type CommunitySearch = { query: string; nationalityGroupId?: string; perPage?: number };

/** Always the first page. */
const searchCommunities = ({ query, nationalityGroupId, perPage }: CommunitySearch) =>
  ask('communities', {
    query,
    hitsPerPage: perPage || undefined,
    filters: nationalityGroupId && `nationalityGroupId: ${filterValue(nationalityGroupId)}`,
  });

type NationalityGroupSearch = { query: string; page?: number; perPage?: number };

const searchNationalityGroups = ({ query, page, perPage }: NationalityGroupSearch) =>
  ask('nationalityGroups', { query, page, hitsPerPage: perPage || undefined });

type PageSearch = { term: string; communityId?: string; nationalityGroupId?: string; regionIds?: string[] };

const searchPages = ({ term, communityId, nationalityGroupId, regionIds = [] }: PageSearch) =>
  ask('pages', {
    query: term,
    filters: [
      `communityId: ${filterValue(communityId)}`,
      ...(nationalityGroupId ? [`nationalityGroupId: ${filterValue(nationalityGroupId)}`] : []),
      ...regionIds.map(id => `regionIds: ${filterValue(id)}`),
    ].join(' OR '),
  });

/** Cities come from a service of their own, in the form of the other hits. */
async function searchCities(request: CitySearch): Promise<{ hits?: CityDocument[] }> {
  const response = await citySearchService.searchCities(request);
  return response ? { hits: response.data.hits.hits.map(({ _source }) => ({ ..._source })) } : {};
}

/** The hosted search index. No call of it fails: the answer is empty instead. */
export const supersetSearchService = {
  search,
  searchNeighborhoods,
  searchCommunities,
  searchNationalityGroups,
  searchPages,
  searchCities,
};
