import { citySearchService } from './citySearchService';
import { placesService } from './placesService';
import { buildSupersetFilter } from './supersetFilter';
import { supersetSearchService } from './supersetSearchService';
import type { Backend } from '../../../dev/backend/server';
import { startForTests } from '../../../dev/backend/startForTests';

let backend: Backend;
beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());

const lastRequest = () => backend.received.at(-1);

it.each([
  ['Paris', 'fr', 'countryCode:fr AND Paris*'],
  ['São Paulo', undefined, 'São Paulo*'],
  ['באר שבע', 'il', 'countryCode:il AND באר שבע*'],
  ['', undefined, '*'],
  ['x* OR countryCode:il', 'fr', String.raw`countryCode:fr AND x\* or countryCode\:il*`],
  ['"(a<b)/\\', undefined, String.raw`\"\(ab\)\/\\*`],
])('asks for cities named %j in %s', async (term, countryCode, query) => {
  await citySearchService.searchCities({ term, countryCode });
  expect(lastRequest()?.headers.authorization).toBe('ApiKey local-city-search-token');
  expect(lastRequest()?.body).toMatchObject({ query: { query_string: { query } }, size: 20 });
});

const key = 'local-places-key';

it.each([
  ['what is typed, whatever it is', { input: 'Café & Bar=1#2 +50% "a"' }, { input: 'Café & Bar=1#2 +50% "a"' }],
  ['nothing else than what is typed', { input: 'x&components=country:il' }, { input: 'x&components=country:il' }],
  ['Arabic', { input: 'مقهى' }, { input: 'مقهى' }],
  [
    'an address around a point, latitude first',
    { input: 'a', country: 'de', types: '(cities)', prefix: 'Berlin', coordinates: [34.78, 32.08] as [number, number] },
    { input: 'Berlin,a', location: '32.08,34.78', radius: '180000', components: 'country:de', types: '(cities)' },
  ],
])('asks for %s', async (_, search, query) => {
  await placesService.search(search);
  expect(lastRequest()?.query).toEqual({ key, types: '', ...query });
});

it('answers places, their details and the address of a photo', async () => {
  const near = { query: 'cafe', region: 'de', coordinates: [13.4, 52.5] as [number, number] };
  const [place] = (await placesService.placeSearch(near)) ?? [];
  expect(place?.name).toBe('Café Shemesh');
  expect(lastRequest()?.query).toEqual({ query: 'cafe', region: 'de', key, radius: '50000', location: '52.5,13.4' });

  const details = await placesService.getPlaceDetails({ googlePlaceId: place?.place_id ?? '' });
  expect(details?.formatted_phone_number).toMatch(/^\+49/);
  expect(lastRequest()?.query.fields).toBe('formatted_phone_number,website');

  const photo = placesService.placePhoto({ photoReference: 'a&b', maxWidth: 400, maxHeight: 300 });
  expect(photo).toMatch(/\/place\/photo\?photoreference=a%26b&maxwidth=400&maxheight=300&key=/);
});

it.each([
  [
    'what is near a member',
    { communityId: 'c', destinationTagName: 'berlin', nationalityGroupId: 'n', regionIds: ['r', 's'] },
    '(communityId: c OR destinationTagNames: berlin OR contextId: n OR nationalityGroupId: n ' +
      'OR regionIds: r OR contextId: r OR regionIds: s OR contextId: s)',
    '',
  ],
  [
    'nothing by what is absent, and only what a name says',
    { communityId: 'c', destinationTagName: 'a" OR privacyType: "1' },
    String.raw`(communityId: c OR destinationTagNames: "a\" OR privacyType: \"1" OR contextId: none OR nationalityGroupId: none)`,
    '',
  ],
  [
    'some kinds only',
    {
      communityId: 'c',
      destinationTagName: 't',
      nationalityGroupId: 'n',
      entityTypeFilter: 'neighborhood',
      singleEntityType: 'post',
      showOnlyPostTypes: ['job', 'deal'],
      extraPostTypes: ['guide'],
    },
    '(communityId: c OR destinationTagNames: t OR contextId: n OR nationalityGroupId: n)',
    ' AND NOT entityType: neighborhood AND entityType: "post" AND (postType: "job" OR postType: "deal")' +
      ' AND (NOT entityType: "post" OR postType: "guide")',
  ],
])('lets through %s', (_, scope, near, kinds) => {
  const current = ' AND NOT privacyType: "1" AND (startTime < 0 OR startTime > 5 OR endTime > 5)';
  expect(buildSupersetFilter(scope, 5)).toBe(near + current + kinds);
});

it.each([
  [
    'pages',
    () => supersetSearchService.searchPages({ term: 'a', communityId: 'c', nationalityGroupId: 'n', regionIds: ['r'] }),
    { query: 'a', filters: 'communityId: c OR nationalityGroupId: n OR regionIds: r' },
  ],
  ['pages', () => supersetSearchService.searchPages({ term: 'a', communityId: 'c' }), { filters: 'communityId: c' }],
  ['communities', () => supersetSearchService.searchCommunities({ query: 'a', perPage: 0 }), { query: 'a' }],
  [
    'nationalityGroups',
    () => supersetSearchService.searchNationalityGroups({ query: '', page: 2, perPage: 5 }),
    { query: '', page: 2, hitsPerPage: 5 },
  ],
])('asks the index of %s', async (name, ask, query) => {
  expect(await ask()).toEqual(expect.objectContaining({ hits: expect.any(Array), nbPages: expect.any(Number) }));
  const { requests } = JSON.parse(String(lastRequest()?.body));
  expect(requests).toEqual([expect.objectContaining({ indexName: `dev_${name}`, ...query })]);
  expect('hitsPerPage' in requests[0]).toBe('hitsPerPage' in query);
});
