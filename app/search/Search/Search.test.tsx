import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { SearchHit } from '@/core/records/search';
import { search as storedTerms } from '@/core/storage/storedItems';
import { navigationService } from '@/shell/navigation/navigationService';
import { initSearchInStack, removeSearchFromStack } from '@/store/actions/searchActions';
import type { ActionPayloads } from '@/store/actionTypes';
import { makeStore } from '@/store/makeStore';
import { supersetSearchService } from '@/store/requests/supersetSearchService';

import { searchTyped } from '../typedSearch';
import { Search } from './Search';
import { withStore } from '../../../test/withStore';

const searchIndex = jest.spyOn(supersetSearchService, 'search');
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const answer = (...hits: SearchHit[]) => ({ hits, nbPages: 1, nbHits: hits.length });

const group = { objectID: 'g', entityType: 'group', name: 'Draw Berlin' };
const topic = {
  objectID: 't',
  entityType: 'group',
  groupType: '1',
  name: 'Health',
  subTags: ['vets', 'dentists'],
  _highlightResult: { subTags: [{ matchedWords: [] }, { matchedWords: ['dent'] }] },
};
const member = { objectID: 'm', entityType: 'user', name: 'Dana Weiss' };

beforeEach(async () => {
  jest.clearAllMocks();
  searchIndex.mockImplementation(async ({ singleEntityType }) =>
    singleEntityType === 'user' ? answer(member) : answer(topic, group),
  );
  await storedTerms.set({ me: ['draw'] });
});

async function open(params: object = {}) {
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
  const route = { key: 'this screen', name: 'Search', params };
  render(<Search route={route} />, withStore(store));
  await act(async () => {});
  return { store, type: (text: string) => act(async () => void store.dispatch(searchTyped(route, text))) };
}

const press = (element: ReturnType<typeof screen.getByText>) => act(async () => void fireEvent.press(element));
const limits = () =>
  searchIndex.mock.calls.map(([{ query, singleEntityType, showOnlyPostTypes }]) => [
    query,
    singleEntityType ?? showOnlyPostTypes?.join(),
  ]);

it('searches for a recent term, keeps to a chosen kind while the words change, and forgets it with them', async () => {
  const { type } = await open();
  await press(screen.getByText('draw'));
  await press(screen.getByText('Groups'));
  await press(screen.getByText('Groups'));
  await type('drawing');
  await type('');
  await type('dr');
  expect(limits()).toEqual([
    ['draw', undefined],
    ['draw', 'group'],
    ['drawing', 'group'],
    ['dr', undefined],
  ]);
});

it('keeps to its board, for recent terms too', async () => {
  await open({ boardType: 'job', showOnlyPostTypes: ['job'] });
  expect(screen.getByText('Search for relevant job offers and job seekers in your community')).toBeTruthy();
  await press(screen.getByText('draw'));
  expect(limits()).toEqual([['draw', 'job']]);
  expect(screen.queryByText('Groups')).toBeNull();
});

it('invites to the search of a board, and to none where a link names something else', async () => {
  await open({ boardType: 'job' });
  expect(screen.getByText('Looking for something specific?')).toBeTruthy();
  await open({ boardType: 'tea' });
  expect(screen.queryByText('Header')).toBeNull();
});

it('opens a topic at the part that was found, and remembers the words', async () => {
  const { store, type } = await open({ withPeopleSearch: true });
  await type('dent');
  expect(screen.getByText('Dana')).toBeTruthy();
  await press(screen.getByText('Health'));
  expect(navigate).toHaveBeenCalledWith('GroupView', expect.objectContaining({ entityId: 't', subTag: 'dentists' }));
  expect(store.getState().search.searchTerms).toEqual(['dent', 'draw']);
});

it('says that nothing was found under a filter, though people were', async () => {
  const { type } = await open({ withPeopleSearch: true });
  await type('dana');
  searchIndex.mockResolvedValue(answer());
  await press(screen.getByText('Deals'));
  expect(screen.getByText(/anything for dana/)).toBeTruthy();
});

it('goes back to the suggestions after a failure, says so, and searches for everything next', async () => {
  const { type } = await open();
  await type('draw');
  await press(screen.getByText('Groups'));
  searchIndex.mockResolvedValueOnce({});
  await type('dr');
  expect(screen.getByText(/went wrong/)).toBeTruthy();
  await press(screen.getByText('draw'));
  expect(screen.getByText('Draw Berlin')).toBeTruthy();
  expect(limits().at(-1)).toEqual(['draw', undefined]);
});

it('takes its results back from another search screen, and asks again for those that were on their way', async () => {
  const { store, type } = await open({ withPeopleSearch: true });
  await type('draw');
  searchIndex.mockReturnValue(new Promise(() => {}));
  await type('drawing');
  searchIndex.mockClear().mockResolvedValue(answer(group));
  const others: ActionPayloads['REMOVE_SEARCH'] = { searchTypes: ['general', 'people'], openedBy: 'another screen' };
  await act(async () => {
    store.dispatch(initSearchInStack(others));
    store.dispatch(removeSearchFromStack(others));
  });
  expect(limits()).toEqual([
    ['drawing', undefined],
    ['drawing', 'user'],
  ]);
  expect(screen.getByText('Draw Berlin')).toBeTruthy();
});
