import { search } from '@/core/storage/storedItems';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { makeStore } from '@/store/makeStore';
import { Logger } from '@/telemetry/log/Logger';

import { addSearchTerm, getSearchTerms } from './recentTerms';

beforeEach(() => search.remove());
afterEach(() => jest.restoreAllMocks());

it.each([
  ['', 'a', 'a'],
  ['abcde', 'f', 'fabcd'],
  ['abcde', 'c', 'cabde'],
  ['abc', 'C', 'Cabc'],
])('puts a term before %j: %j', async (terms, term, expected) => {
  const store = makeStore();
  await store.dispatch(addSearchTerm('me', [...terms], term));
  expect(store.getState().search.searchTerms).toEqual([...expected]);
  expect(await search.get()).toEqual({ me: [...expected] });
});

it("loads the member's own terms", async () => {
  await search.set({ me: ['a'] });
  const store = makeStore();
  await store.dispatch(getSearchTerms('me'));
  expect(store.getState().search.searchTerms).toEqual(['a']);
  await store.dispatch(getSearchTerms('somebody else'));
  expect(store.getState().search.searchTerms).toEqual([]);
});

it('goes on without the device store', async () => {
  const log = jest.spyOn(Logger, 'error').mockReturnValue(undefined);
  jest.spyOn(deviceStore, 'get').mockRejectedValue(new Error('locked'));
  jest.spyOn(deviceStore, 'set').mockRejectedValue(new Error('full'));
  const store = makeStore();
  await store.dispatch(getSearchTerms('me'));
  await store.dispatch(addSearchTerm('me', [], 'a'));
  expect(store.getState().search.searchTerms).toEqual(['a']);
  expect(log).toHaveBeenCalledTimes(1);
});
