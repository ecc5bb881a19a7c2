import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { initSearchInStack } from '@/store/actions/searchActions';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { makeStore } from '@/store/makeStore';
import { placesService } from '@/store/requests/placesService';
import { supersetSearchService } from '@/store/requests/supersetSearchService';
import { analytics } from '@/telemetry/analytics';

import { SearchHeader } from './SearchHeader';
import { withStore } from '../../test/withStore';

const user = {
  id: 'me',
  community: { id: 'c', name: 'c', destinationTagName: 't' },
  nationalityGroup: { id: 'n', name: 'n', regionIds: ['r'] },
};
const hit = { objectID: '1', name: 'Ann' };

const searchIndex = jest.spyOn(supersetSearchService, 'search');
const searchPlaces = jest.spyOn(placesService, 'search');
const report = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  searchIndex.mockResolvedValue({ hits: [hit], nbPages: 1, nbHits: 1 });
  searchPlaces.mockResolvedValue([{ description: 'Berlin, Germany', place_id: 'p' }]);
  jest
    .spyOn(analytics.actionEvents, 'searchRequest')
    .mockImplementation(params => ({ name: 'searchRequest', params, dispatch: () => report(params) }));
});
afterEach(() => jest.useRealTimers());

const openSearches = (openedBy: string) => initSearchInStack({ searchTypes: ['general', 'people'], openedBy });

function open({ params = {}, ...props }: { params?: object; searchAddressMode?: boolean; boardType?: string } = {}) {
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: user });
  store.dispatch(openSearches('this screen'));
  render(
    <NavigationRouteContext value={{ key: 'this screen', name: 'Search', params }}>
      <SearchHeader searchMode {...props} />
    </NavigationRouteContext>,
    withStore(store),
  );
  return store;
}

const field = () => screen.getByTestId('headerSearchInput');
const type = (text: string) => fireEvent.changeText(field(), text);
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const searched = () => searchIndex.mock.calls.map(([{ query }]) => query);

it('searches once typing pauses, and reports what was typed later', async () => {
  open({ boardType: 'job' });
  type('a');
  await wait(399);
  type('ab ');
  await wait(400);
  expect(searched()).toEqual(['ab']);
  expect(searchIndex).toHaveBeenCalledWith(
    expect.objectContaining({ communityId: 'c', destinationTagName: 't', nationalityGroupId: 'n', regionIds: ['r'] }),
  );
  // The blank that the next word follows stays.
  expect(field().props.value).toBe('ab ');
  await wait(1600);
  expect(report.mock.calls).toEqual([[{ keyword: 'ab ', searchType: 'job' }]]);

  type('ab');
  await wait(2000);
  expect(searched()).toEqual(['ab']);
  expect(report).toHaveBeenCalledTimes(1);
});

it.each([
  ['everything but people', {}, ['general']],
  ['people too', { withPeopleSearch: true }, ['general', 'people']],
  ['people only', { peopleSearchOnly: true }, ['people']],
])('searches and clears %s', async (_, params, types) => {
  const store = open({ params });
  type('a');
  await wait(400);
  const found = () => Object.entries(store.getState().search.searchStack).filter(([, slot]) => slot.results?.length);
  expect(found().map(([searchType]) => searchType)).toEqual(types);

  type('ab');
  type('');
  await wait(2000);
  expect(found()).toEqual([]);
  expect(searched()).toHaveLength(types.length);
  expect(report).not.toHaveBeenCalled();
});

it('asks nothing any more once it is gone', async () => {
  open();
  type('a');
  screen.unmount();
  await wait(2000);
  expect(searchIndex).not.toHaveBeenCalled();
  expect(report).not.toHaveBeenCalled();
});

it('leaves alone what another screen searches', async () => {
  const store = open();
  type('a');
  act(() => void store.dispatch(openSearches('another screen')));
  act(() => void store.dispatch({ type: 'SEARCH_START', payload: { searchType: 'general', query: 'jobs', page: 0 } }));
  await wait(400);
  expect(searchIndex).not.toHaveBeenCalled();
  expect(field().props.value).toBe('a');
});

it('shows the words that the screen searches for, also the same ones again', async () => {
  const store = open();
  const choose = () =>
    act(
      async () =>
        void store.dispatch({ type: 'SEARCH_START', payload: { searchType: 'general', query: 'jobs', page: 0 } }),
    );
  await choose();
  expect(field().props.value).toBe('jobs');
  type('');
  expect(field().props.value).toBe('');
  await choose();
  expect(field().props.value).toBe('jobs');
});

it('searches addresses with the settings of the search, and asks again after a failure', async () => {
  const store = open({ searchAddressMode: true });
  act(() => void store.dispatch(initSearchAddress({ country: 'de', types: '(cities)' })));
  searchPlaces.mockResolvedValueOnce(undefined);
  for (const text of ['ber ', 'ber', 'ber ']) {
    type(text);
    await wait(400);
  }
  expect(searchPlaces).toHaveBeenCalledTimes(2);
  expect(searchPlaces).toHaveBeenLastCalledWith(
    expect.objectContaining({ input: 'ber', country: 'de', types: '(cities)' }),
  );
  expect(store.getState().searchAddress.results).toHaveLength(1);
  type('');
  expect(store.getState().searchAddress).toMatchObject({ results: [], query: '', country: 'de' });
  expect(report).not.toHaveBeenCalled();
});

it('finds the addresses of the words before a slip again, though the search for the slip was still running', async () => {
  const store = open({ searchAddressMode: true });
  for (const text of ['ber', 'berx', 'ber']) {
    if (text === 'berx') searchPlaces.mockReturnValueOnce(new Promise(() => {}));
    type(text);
    await wait(400);
  }
  expect(store.getState().searchAddress).toMatchObject({ query: 'ber', isSearching: false });
  expect(store.getState().searchAddress.results).toHaveLength(1);
});
