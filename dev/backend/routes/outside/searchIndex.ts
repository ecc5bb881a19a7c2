import { entityTypes } from '@/core/vocabulary/content';

import { parseFilter, type Hit } from './indexFilter';
import { getNeighborhoods, getSuperset } from './superset';
import { Refusal, type BackendRequest, type Route } from '../../route';
import type { World } from '../../world';
import { communities, describeCommunity, describeNationalityGroup, nationalityGroups } from '../../world/communities';
import { sent } from '../asked';
import { countContent } from '../records/content';

const indices: Record<string, (world: World) => Hit[]> = {
  superset: getSuperset,
  neighborhoods: getNeighborhoods,
  pages: world => getSuperset(world).filter(({ entityType }) => entityType === entityTypes.PAGE),
  communities: world =>
    communities.map(each => ({
      objectID: each.id,
      ...describeCommunity(each),
      totals: { users: each.members, ...countContent(world, ({ communityId }) => communityId === each.id) },
    })),
  nationalityGroups: () => nationalityGroups.map(each => ({ objectID: each.id, ...describeNationalityGroup(each) })),
};

type Query = { indexName?: string; query?: string; page?: number; hitsPerPage?: number; filters?: string };

/** Fields in which the words are looked for, the most telling first. */
const searchable = ['name', 'cityName', 'subTags', 'description'];

/** Letters and digits of any script, without accents; "freeStuff" is two words, "Za’atar" is one. */
const wordsOf = (value: unknown) =>
  [value]
    .flat()
    .join(' ')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .normalize('NFD')
    .replace(/[\p{M}'’"“”׳״]/gu, '')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

const holds = (value: unknown) => (typed: string) => wordsOf(value).some(own => own.startsWith(typed));

function search(world: World, { indexName = '', query = '', page = 0, hitsPerPage = 20, filters }: Query) {
  // Each environment has a prefix of its own.
  const index = indices[indexName.replace(/^[a-z]+_/, '')];
  if (!index) throw new Refusal(404);
  const typed = wordsOf(query);
  /** How many fields it takes to find all words; one more than there are when that is not enough. */
  const getRank = (hit: Hit) => {
    const rank = searchable.findIndex((_, last) =>
      typed.every(word => searchable.slice(0, last + 1).some(field => holds(hit[field])(word))),
    );
    return rank < 0 ? searchable.length : rank;
  };
  const found = index(world)
    .filter(parseFilter(filters))
    .map(hit => ({ hit, rank: getRank(hit) }))
    .filter(({ rank }) => rank < searchable.length)
    .sort((one, other) => one.rank - other.rank);
  const highlight = (value: unknown) => ({ value, matchedWords: typed.filter(holds(value)) });
  const hits = found.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map(({ hit }) => ({
    ...hit,
    id: hit.objectID,
    _highlightResult: {
      name: highlight(hit.name),
      subTags: Array.isArray(hit.subTags) ? hit.subTags.map(highlight) : [],
    },
  }));
  return { hits, page, hitsPerPage, nbHits: found.length, nbPages: Math.ceil(found.length / hitsPerPage), query };
}

/** The service's clients send their JSON as plain text, which spares browsers a question in advance. */
const read = <Body extends object>(request: BackendRequest) =>
  sent<Body>(typeof request.body === 'string' ? { ...request, body: JSON.parse(request.body) } : request);

/** The two ways in which the service's clients ask: one index, or several at once. */
export const searchIndexRoutes: Route[] = [
  [
    'POST',
    '/search-index/1/indexes/:indexName/query',
    (request, world) => search(world, { ...read<Query>(request), indexName: request.params.indexName }),
  ],
  [
    'POST',
    '/search-index/1/indexes/:all/queries',
    (request, world) => ({
      results: read<{ requests: Query[] }>(request).requests?.map(query => search(world, query)),
    }),
  ],
];
