/*
 * Checks how a paged list takes, merges or drops the answers to its requests, depending on the
 * order in which they come. The tests build request, success and failure actions for a page, play
 * them through a new store, and compare the list at one path in the groups slice. What decides is
 * whether an answer carries the query that the list still waits for.
 */
import type { StoreAction } from '../actionTypes';
import { makeStore } from '../makeStore';
import { hasMore } from './infiniteScrollSlots';

const reducerStatePath = 'groups.suggested';

/** The actions of one page's request. */
const ask = (page: number, theme = 'food') => {
  const end = page === 1 ? 'TOP' : 'BOTTOM';
  // All three actions carry the same query, by which the reducer matches an answer to its request.
  const payload = { reducerStatePath, query: { params: { page, perPage: 2, theme } } };
  const start: StoreAction = { type: `INFINITY_SCROLL/FETCH_${end}_REQUEST`, payload };
  // The envelope comes last, so a test can replace the total of 9.
  const succeed = (data: unknown[], envelope = {}): StoreAction => ({
    type: `INFINITY_SCROLL/FETCH_${end}_SUCCESS`,
    payload: { ...payload, data: { data, totalCount: 9, ...envelope } },
  });
  const fail: StoreAction = {
    type: `INFINITY_SCROLL/FETCH_${end}_FAILURE`,
    payload: { ...payload, err: 'no network' },
  };
  return { start, succeed, fail };
};

function run(actions: StoreAction[]) {
  const store = makeStore();
  actions.forEach(store.dispatch);
  return store.getState().groups;
}

const first = ask(1);
const loaded = [first.start, first.succeed(['a', 'b'], { v: 'v1' })];
const next = ask(2);
/**
 * Equal in value to the first query though another object, so asking again is a refresh that keeps
 * the data.
 */
const again = ask(1);
/**
 * Another theme makes another query, which empties the list as soon as it is asked for.
 */
const other = ask(1, 'kids');
const reset: StoreAction = { type: 'INFINITY_SCROLL/RESET', payload: { reducerStatePath } };

// Every row goes on from the loaded first page, where 9 > 1 * 2 means more. The next page brings a
// total of 3, and 3 > 2 * 2 is false, so there is no more; the list still keeps the 9, as only a
// first page writes the total. "b" comes in both pages but is listed once.
it.each<[string, StoreAction[], object]>([
  [
    'takes the first page',
    [],
    { data: ['a', 'b'], page: 1, v: 'v1', totalCount: 9, hasMore: true, isFetchingTop: false },
  ],
  [
    'appends what the next page brings anew',
    [next.start, next.succeed(['b', 'c'], { v: 'v2', totalCount: 3 })],
    { data: ['a', 'b', 'c'], page: 2, v: 'v2', totalCount: 9, hasMore: false, isFetchingBottom: false },
  ],
  [
    'asks for the same page again after a failure',
    [next.start, next.fail],
    { data: ['a', 'b'], page: 1, isFetchingBottom: false, fetchingBottomErr: 'no network' },
  ],
  [
    'keeps what it shows when a refresh fails',
    [next.start, next.succeed(['c']), again.start, again.fail],
    { data: ['a', 'b', 'c'], page: 2, isFetchingTop: false, fetchingTopErr: 'no network' },
  ],
  [
    'forgets what it had once it is asked for something else',
    [other.start, other.fail],
    { data: null, hasMore: false, isFetchingTop: false },
  ],
  ['has no next page while it is empty', [reset], { data: null, hasMore: false }],
  [
    'drops the next page of a list that was asked for anew',
    [next.start, other.start, next.succeed(['c']), other.succeed(['x'])],
    { data: ['x'], page: 1, isFetchingTop: false, isFetchingBottom: false },
  ],
  [
    'drops a next page asked for while the first page was under way',
    [again.start, next.start, again.succeed(['x']), next.succeed(['c'])],
    { data: ['x'], page: 1, isFetchingTop: false, isFetchingBottom: false },
  ],
  ['drops an older first page', [other.start, first.succeed(['old'])], { data: null, isFetchingTop: true }],
])('a paged list %s', (_, actions, expected) => {
  // Only the fields named in a row are compared.
  expect(run([...loaded, ...actions])).toMatchObject({ suggested: expected });
});

it('drops what arrives after the store was emptied', () => {
  const emptied = run([
    first.start,
    next.start,
    { type: 'AUTH/LOGOUT_SUCCESS' },
    first.succeed(['a']),
    next.succeed([]),
  ]);
  // Logging out forgot both queries, so the late answers match nothing and the slice equals that
  // of an unused store.
  expect(emptied).toEqual(run([]));
});

// The server's own false wins over 100 > 10. Otherwise 25 > 20 means more, 25 > 30 doesn't, and a
// missing total counts as 0.
it.each([
  [{ hasMore: false, totalCount: 100 }, 1, false],
  [{ totalCount: 25 }, 2, true],
  [{ totalCount: 25 }, 3, false],
  [{}, 1, false],
])('%j on page %i has more: %j', (envelope, page, expected) => {
  expect(hasMore(envelope, { page, perPage: 10 })).toBe(expected);
});
