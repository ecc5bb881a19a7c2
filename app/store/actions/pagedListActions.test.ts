import { startBackend, type Backend, type Trouble } from '../../../dev/backend/server';
import { makeStore } from '../makeStore';
import { publishStore, type AppStore } from '../publishedStore';
import type { PagedList } from './pagedListActions';
import { fetchBottom, fetchTop, renewPages } from './pagedListActions';
import { apiClient } from '../requests/apiClient';
import { noteCommand } from '../requests/readUpToDate';
import { slotPath } from '../slots/paths';

const list: PagedList = {
  reducerStatePath: slotPath('groups', 'suggested'),
  query: { domain: 'groups', key: 'getSuggested', params: { page: 4, perPage: 2 } },
  normalizedSchema: 'GROUPS',
};

let backend: Backend;
let store: AppStore;
const ask = jest.spyOn(apiClient, 'request');

beforeAll(async () => {
  backend = await startBackend();
  apiClient.defaults.baseURL = `http://localhost:${backend.port}/v1`;
});
afterAll(() => backend.close());
beforeEach(() => {
  ask.mockClear();
  store = makeStore();
  publishStore(store);
});

const answer = (ids: string[], envelope = {}, trouble: Omit<Trouble, 'path'> = {}) =>
  backend.trouble({
    path: '/v1',
    status: 200,
    times: 1,
    body: { data: ids.map(id => ({ id, name: id })), totalCount: 5, ...envelope },
    ...trouble,
  });
const slot = () => store.getState().groups;
const askedAddresses = () => ask.mock.calls.map(([{ url }]) => url);

it('loads page after page, each once, until there are no more', async () => {
  answer(['a', 'b'], { v: 'v1' });
  await store.dispatch(fetchTop(list));
  expect(slot()).toMatchObject({ suggested: { data: ['a', 'b'], page: 1 }, byId: { a: { name: 'a' } } });

  answer(['c'], { hasMore: false });
  await Promise.all([store.dispatch(fetchBottom(list)), store.dispatch(fetchBottom(list))]);
  await store.dispatch(fetchBottom(list));
  expect(slot()).toMatchObject({ suggested: { data: ['a', 'b', 'c'], page: 2 } });
  expect(askedAddresses()).toEqual([
    expect.stringContaining('page=1&perPage=2'),
    expect.stringContaining('page=2&perPage=2'),
  ]);
  expect(list.query.params).toEqual({ page: 4, perPage: 2 });
});

it('renews all pages together, and none when one fails', async () => {
  answer(['a', 'b']);
  await store.dispatch(fetchTop(list));
  answer(['c', 'd']);
  await store.dispatch(fetchBottom(list));

  answer(['b', 'c']);
  answer([], { error: {} }, { status: 500 });
  await expect(store.dispatch(renewPages(list))).rejects.toThrow();
  expect(slot()).toMatchObject({ suggested: { data: ['a', 'b', 'c', 'd'], page: 2 } });

  answer(['b', 'c']);
  answer(['d'], { totalCount: 3 });
  await store.dispatch(renewPages(list));
  expect(slot()).toMatchObject({ suggested: { data: ['b', 'c', 'd'], page: 2, hasMore: false } });
});

it.each([
  ['has come', 0, 100],
  ['is on its way', 100, 0],
])('takes no page away that %s when the renewed ones arrive', async (_, ofPage, ofRenewal) => {
  answer(['a', 'b']);
  await store.dispatch(fetchTop(list));
  answer(['c'], {}, { delay: ofPage });
  const page = store.dispatch(fetchBottom(list));
  answer(['a', 'b'], {}, { delay: ofRenewal });
  answer(['c']);
  await Promise.all([store.dispatch(renewPages(list)), page]);
  expect(slot()).toMatchObject({ suggested: { data: ['a', 'b', 'c'], page: 2, isFetchingBottom: false } });
});

const left = '5f1d5f1d5f1d5f1d5f1d5f1d';
const own: PagedList = { ...list, query: { domain: 'groups', key: 'getUserGroupsOrFeaturedGroups' } };

it.each([
  ['takes something from the first', list, left, [['b'], ['c']]],
  // The second is itself asked for anew before.
  ["brings something to the member's own first", own, 'elsewhere', [['c'], ['b'], ['c']]],
])('renews them once more when a step %s while the second is on its way', async (_, renewed, id, anew) => {
  const pages = [[left, 'b'], ['c'], [left, 'b'], ['c'], ...anew];
  for (const ids of pages) answer(ids, { hasMore: true });
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'm1' } });
  await store.dispatch(fetchTop(renewed));
  await store.dispatch(fetchBottom(renewed));
  const renewal = store.dispatch(renewPages(renewed));
  while (ask.mock.calls.length < 4) await new Promise(setImmediate);
  noteCommand({ id }, Promise.resolve());
  await renewal;
  expect(slot()).toMatchObject({ suggested: { data: ['b', 'c'] } });
});

it('reads from elsewhere, and leaves a failure with the list', async () => {
  const customFetchAction = jest.fn(async () => ({ data: { data: [{ id: 'a' }], hasMore: true, v: 'v1' } }));
  const responseMutator = (groups: { id: string }[]) => groups.map(({ id }) => ({ id: `${id}!` }));
  const elsewhere = { ...list, customFetchAction, options: { responseMutator } };
  await store.dispatch(fetchTop(elsewhere));
  expect(slot()).toMatchObject({ suggested: { data: ['a!'] } });

  const failure = new Error('down');
  customFetchAction.mockRejectedValue(failure);
  await store.dispatch(fetchBottom(elsewhere));
  expect(customFetchAction).toHaveBeenLastCalledWith({ page: 2, perPage: 2, v: 'v1' });
  expect(slot()).toMatchObject({ suggested: { data: ['a!'], isFetchingBottom: false, fetchingBottomErr: failure } });

  await expect(store.dispatch(fetchTop({ ...elsewhere, resetData: true }))).rejects.toBe(failure);
  expect(slot()).toMatchObject({ suggested: { data: null, isFetchingTop: false, fetchingTopErr: failure } });
  expect(ask).not.toHaveBeenCalled();
});

it('tells of a page as seldom as it changes something', async () => {
  const told = jest.fn();
  store.subscribe(told);
  answer(['a', 'b']);
  await store.dispatch(fetchTop(list));
  expect(told).toHaveBeenCalledTimes(3);
});
