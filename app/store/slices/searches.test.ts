/*
 * Runs lists of actions through a new store and checks the state they leave, for the searches by
 * type, of mentions and of addresses, then for link reading and uploads. The three searches share
 * a table of `start` and `answer` builders, so that the same spinner cases run against each of
 * them. Nothing is requested: answers are dispatched as plain actions, and their order in the list
 * makes the scenario.
 */
import { get } from '@/core/collections';

import type { ActionPayloads, StoreAction } from '../actionTypes';
import { makeStore } from '../makeStore';

/**
 * Every call makes a store of its own, so no case sees what another has left behind.
 */
const run = (actions: StoreAction[]) => {
  const store = makeStore();
  actions.forEach(store.dispatch);
  return store.getState();
};

const searchType = 'general';

const found = (ids: string[]) => ids.map(objectID => ({ objectID }));

/**
 * The keys serve twice: they name the groups of tests, and `get` follows them as paths into the
 * state.
 */
const searches = {
  'search.searchStack.general': {
    // Page 0, the default, begins a search anew; a higher page asks for more of the same.
    start: (query: string, page = 0): StoreAction => ({ type: 'SEARCH_START', payload: { searchType, query, page } }),
    answer: (query: string, ids: string[], page = 0): StoreAction => ({
      type: 'SEARCH',
      payload: { searchType, query, page, results: found(ids), resultsHits: ids.length },
    }),
  },
  'mentions.searchMentions': {
    start: (query: string, page = 0): StoreAction => ({ type: 'SEARCH_MENTION_START', payload: { query, page } }),
    answer: (query: string, ids: string[], page = 0): StoreAction => ({
      type: 'SEARCH_MENTION',
      payload: { query, page, results: found(ids), resultsHits: ids.length },
    }),
  },
  searchAddress: {
    start: (query: string): StoreAction => ({ type: 'SEARCH_ADDRESS_START', payload: { query } }),
    // Addresses come without pages, and their results go by `id` instead of `objectID`.
    answer: (query: string, ids: string[]): StoreAction => ({
      type: 'SEARCH_ADDRESS',
      payload: { query, results: ids.map(id => ({ id })) },
    }),
  },
};

describe.each(Object.entries(searches))('%s', (path, { start, answer }) => {
  // `abc` begins with `ab`, which found nothing, so it needs no spinner. `a` is shorter and `xyz`
  // unrelated: both may still find something.
  it.each([
    ['at the first letter', [start('a')], true],
    ['no more once it is answered', [start('a'), answer('a', ['x'])], false],
    ['after an answer with results', [start('a'), answer('a', ['x']), start('ab')], true],
    ['not for a longer text where a shorter one found nothing', [start('ab'), answer('ab', []), start('abc')], false],
    ['for a shorter one', [start('ab'), answer('ab', []), start('a')], true],
    ['for other words', [start('ab'), answer('ab', []), start('xyz')], true],
  ])('shows a spinner %s', (_, actions, isSearching) => {
    // Only the flag is compared, as the searches differ in their other fields.
    expect(get(run(actions), path)).toMatchObject({ isSearching });
  });
});

const { 'search.searchStack.general': general, 'mentions.searchMentions': mentions } = searches;

// Each row has `x` from page 0 of `a`, asks for page 1 of `a`, and then gets `y` as page 1 of the
// query in the row. For `b` the two searches differ: the general one starts over with `y`, the
// mentions ignore it and keep `x`.
it.each([
  ['joins the pages of one search', general, 'a', ['x', 'y']],
  ['starts anew with the page of another', general, 'b', ['y']],
  ['joins the pages of mentions', mentions, 'a', ['x', 'y']],
  ['drops the mentions for an older text', mentions, 'b', ['x']],
])('%s', (_, { start, answer }, query, expected) => {
  const state = run([start('a'), answer('a', ['x']), start('a', 1), answer(query, ['y'], 1)]);
  // The builders don't carry their path, so the row's `start` tells which search to look at.
  const search = start === general.start ? state.search.searchStack.general : state.mentions.searchMentions;
  expect(search?.results).toEqual(found(expected));
});

/**
 * There is no `openedBy` here: a removal still goes through, because the search was set up without
 * one too.
 */
const ofType = (type: 'INIT_SEARCH' | 'CLEAR_SEARCH' | 'REMOVE_SEARCH'): StoreAction => ({
  type,
  payload: { searchTypes: [searchType] },
});

it('keeps a cleared search and forgets a removed one', () => {
  expect(run([ofType('INIT_SEARCH')]).search.searchStack).toMatchObject({ general: { results: null, page: 0 } });
  // The entry that is left has an undefined `openedBy`, which `toEqual` treats as absent.
  expect(run([ofType('INIT_SEARCH'), ofType('CLEAR_SEARCH')]).search.searchStack).toEqual({ general: {} });
  expect(run([ofType('INIT_SEARCH'), ofType('REMOVE_SEARCH')]).search.searchStack).toEqual({});
});

it('shows a spinner for the same words with other limits', () => {
  const { start, answer } = general;
  const payload = { searchType, query: 'a', page: 0, singleEntityType: 'group' } as const;
  // The empty answer for `a` would rule out a spinner for `a`; it is the new limit that calls for
  // one.
  const state = run([start('a'), answer('a', []), { type: 'SEARCH_START', payload }]);
  expect(state.search.searchStack.general).toMatchObject({ isSearching: true });
});

it('gives a search back to the screen that it was taken from', () => {
  const { start, answer } = general;
  const types: ActionPayloads['CLEAR_SEARCH'] = { searchTypes: [searchType] };
  // What the first screen leaves behind, handed back below as `earlier`.
  const first = run([{ type: 'INIT_SEARCH', payload: { ...types, openedBy: 'first' } }, start('a'), answer('a', ['x'])])
    .search.searchStack;
  // The second screen takes the search over and the first takes it back before the second one's
  // removal arrives. By then the search is opened by `first`, so this removal must not touch it,
  // while the one from `first` does.
  const taken: StoreAction[] = [
    { type: 'INIT_SEARCH', payload: { ...types, openedBy: 'second' } },
    start('b'),
    { type: 'INIT_SEARCH', payload: { ...types, openedBy: 'first', earlier: first.general } },
    { type: 'REMOVE_SEARCH', payload: { ...types, openedBy: 'second' } },
  ];
  expect(run(taken).search.searchStack).toEqual(first);
  expect(
    run([...taken, { type: 'REMOVE_SEARCH', payload: { ...types, openedBy: 'first' } }]).search.searchStack,
  ).toEqual({});
});

it('tells a mention search that was never answered from one without results', () => {
  const { start, answer } = mentions;
  const actions = [start('a'), answer('a', [])];
  expect(run(actions).mentions.searchMentions.resultsHits).toBe(0);
  // 0 says that an answer came and was empty, -1 that there is none, as after clearing.
  expect(run([...actions, { type: 'CLEAR_SEARCH_MENTIONS' }]).mentions.searchMentions.resultsHits).toBe(-1);
});

it('applies the settings of an address search over the usual ones and keeps them when it is cleared', () => {
  const settings: StoreAction = { type: 'INIT_SEARCH_ADDRESS', payload: { country: 'il' } };
  const { start, answer } = searches.searchAddress;
  const cleared = run([settings, start('a'), answer('a', ['x']), { type: 'CLEAR_SEARCH_ADDRESS' }]);
  // Apart from the country all must be as in a new store, the results and the query included.
  // `typed` is left undefined, which `toEqual` passes over.
  expect(cleared.searchAddress).toEqual({ ...makeStore().getState().searchAddress, country: 'il' });
});

/**
 * Two of the rows begin with it to show that a new start, or a removal, drops what was read
 * before.
 */
const scraped: StoreAction = { type: 'SCRAPING_SUCCESS', payload: { data: { url: 'a' } } };

it.each<[string, StoreAction[], object]>([
  ['is being read', [scraped, { type: 'SCRAPING_START' }], { scraping: true, success: false, data: null }],
  ['has been read', [scraped], { scraping: false, success: true, data: { url: 'a' } }],
  [
    'could not be read',
    [{ type: 'SCRAPING_START' }, { type: 'SCRAPING_FAILURE' }],
    { scraping: false, success: false, data: null },
  ],
  [
    'was removed',
    [scraped, { type: 'SCRAPING_CLEAR' }],
    { scraping: false, success: false, data: null, isCleared: true },
  ],
])('tells of a link that it %s', (_, actions, expected) => {
  // Compared in full, so that `isCleared` would be noticed in any row but the removal's.
  expect(run(actions).urlScraping).toEqual(expected);
});

it('follows each upload by its id', () => {
  // `b` was never started: its progress is kept all the same, only without a `state`. Cancelling
  // `a` keeps the 0.5 it had reached.
  const actions: StoreAction[] = [
    { type: 'UPLOAD_START', payload: { uploadId: 'a' } },
    { type: 'UPLOAD_PROGRESS_UPDATE', payload: { uploadId: 'a', value: 0.5 } },
    { type: 'UPLOAD_PROGRESS_UPDATE', payload: { uploadId: 'b', value: 0.2 } },
    { type: 'UPLOAD_CANCEL_SIGNAL', payload: { uploadId: 'a' } },
  ];
  expect(run(actions).uploads).toEqual({ a: { state: 'cancelSignaled', progress: 0.5 }, b: { progress: 0.2 } });
});
