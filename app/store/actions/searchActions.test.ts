import type { SearchType } from '@/core/vocabulary/filters';
import { Logger } from '@/telemetry/log/Logger';

import type { Backend } from '../../../dev/backend/server';
import { startForTests } from '../../../dev/backend/startForTests';
import { makeStore } from '../makeStore';
import type { StoreState } from '../state';
import { searchMentions } from './mentionActions';
import { clearSearch, initSearchInStack, removeSearchFromStack, search } from './searchActions';
import { clearSearchAddress, initSearchAddress, searchAddress } from './searchAddressActions';

const log = jest.spyOn(Logger, 'error').mockReturnValue(undefined);

let backend: Backend;
beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());
beforeEach(() => jest.clearAllMocks());

const searchType: SearchType = 'communities';
const searchTypes = [searchType];

/** The searches whose state others can see, each in a place of its own. */
const kinds = {
  entities: {
    path: '/search-index',
    start: (query: string) => search({ query, searchType, page: 0 }),
    read: ({ search: { searchStack } }: StoreState) => searchStack[searchType],
    found: { berlin: 'Israelis in Berlin', munich: 'Israelis in Munich' },
  },
  addresses: {
    path: '/city-search',
    start: (query: string) => searchAddress({ query, isCities: true, country: 'de' }),
    read: (state: StoreState) => state.searchAddress,
    found: { berlin: 'Berlin', munich: 'Munich' },
  },
  mentions: {
    path: '/search-index',
    start: (query: string) => searchMentions(query, 0, 'c1'),
    read: (state: StoreState) => state.mentions.searchMentions,
    found: { berlin: undefined, munich: undefined },
  },
};

describe.each(Object.entries(kinds))('a search for %s', (_, { path, start, read, found }) => {
  it('keeps the newest result when an older one comes late', async () => {
    const store = makeStore();
    backend.trouble({ path, delay: 150, times: 1 });
    const older = store.dispatch(start('berlin'));
    await new Promise(resolve => setTimeout(resolve, 50));
    const newer = store.dispatch(start('munich'));
    expect(read(store.getState())).toMatchObject({ isSearching: true });
    await Promise.all([older, newer]);
    expect(read(store.getState())).toMatchObject({ query: 'munich', isSearching: false });
    expect(read(store.getState())?.results?.[0]?.name).toBe(found.munich);
  });

  it('tells a failure from an answer without results', async () => {
    const store = makeStore();
    await store.dispatch(start('qqq'));
    expect(read(store.getState())).toMatchObject({ query: 'qqq', results: [], isSearching: false });
    expect(log).not.toHaveBeenCalled();

    backend.trouble({ path, status: 400, body: { message: 'refused' }, times: 1 });
    await store.dispatch(start('berlin'));
    expect(read(store.getState())).toMatchObject({ query: 'berlin', results: null, isSearching: false });
    expect(log.mock.calls).toEqual([[expect.stringMatching(/failed: .*(refused|400)/)]]);
    expect(String(log.mock.calls)).not.toMatch(/http|local-/);

    await store.dispatch(start('berlin'));
    expect(read(store.getState())?.results?.[0]?.name).toBe(found.berlin);
  });
});

it.each([
  ['cleared', kinds.entities, clearSearch({ searchTypes }), {}],
  ['closed', kinds.entities, removeSearchFromStack({ searchTypes }), undefined],
  ['opened anew', kinds.entities, initSearchInStack({ searchTypes }), { results: null, isSearching: false }],
  ['cleared, with addresses', kinds.addresses, clearSearchAddress(), { results: [], isSearching: false }],
  ['set up anew', kinds.addresses, initSearchAddress({ country: 'fr' }), { country: 'fr', results: [] }],
  ['left with the session', kinds.addresses, { type: 'RESET_STORE' } as const, { results: [], isSearching: false }],
])('drops the answer to a search that has been %s', async (_, { start, read }, end, expected) => {
  const store = makeStore();
  store.dispatch(initSearchInStack({ searchTypes }));
  const searching = store.dispatch(start('berlin'));
  store.dispatch(end);
  await searching;
  const left = read(store.getState());
  expect(left).toEqual(expected && expect.objectContaining(expected));
  expect(left?.query ?? '').toBe('');
});

it('keeps what was found when a further page fails, so that the page can be asked for again', async () => {
  const store = makeStore();
  const request = { query: '', searchType: 'nationalityGroups', perPage: 1 } as const;
  const read = () => store.getState().search.searchStack.nationalityGroups;
  await store.dispatch(search({ ...request, page: 0 }));
  const first = read();
  backend.trouble({ path: '/search-index', status: 400, times: 1 });
  await store.dispatch(search({ ...request, page: 1 }));
  expect(read()).toEqual(first);
  await store.dispatch(search({ ...request, page: 1 }));
  expect(read()?.results).toHaveLength(2);
});

it.each([
  ['a city, with its state', { isCities: true, isNeighborhoods: true, country: 'us' }, 'new york', 'New York, NY'],
  ['a city, with its province', { isCities: true, country: 'ca' }, 'toronto', 'Toronto, Ontario'],
  ['a city by its Hebrew name', { isCities: true }, 'ברל', 'Berlin'],
  ['a city alone', { isCities: true }, 'düsseldorf', 'Dusseldorf'],
  ['a neighborhood', { isNeighborhoods: true, destinationTagName: 'newyork' }, 'astoria', 'Astoria, New York'],
  ['a place', { country: 'de', types: 'geocode|establishment', prefix: 'Berlin' }, 'oranien', /^Oranienstraße/],
])('describes %s', async (_, settings, query, description) => {
  const store = makeStore();
  await store.dispatch(searchAddress({ ...settings, query }));
  expect(store.getState().searchAddress.results?.[0]?.description).toEqual(
    description instanceof RegExp ? expect.stringMatching(description) : description,
  );
});
