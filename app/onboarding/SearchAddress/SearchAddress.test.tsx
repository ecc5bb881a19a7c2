import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import type { AddressSearch } from '@/core/records/search';
import { makeStore } from '@/store/makeStore';

import { SearchAddress } from './SearchAddress';
import { withStore } from '../../../test/withStore';

const topCities = [{ id: 'c1', description: 'Berlin' }];
const found = { id: 'h1', name: 'Mitte', description: 'Mitte, Berlin, Germany', place_id: 'p1' };

const store = makeStore();

function draw(props: Partial<ComponentProps<typeof SearchAddress>>, slot: Partial<AddressSearch> = {}) {
  store.dispatch({ type: 'INIT_SEARCH_ADDRESS', payload: slot });
  return render(<SearchAddress onAddressChosen={() => {}} {...props} />, withStore(store));
}

it.each<[string, Partial<AddressSearch>, Partial<ComponentProps<typeof SearchAddress>>, string[]]>([
  ['nothing asked', {}, {}, ['Search for a place or an address.']],
  ['no neighborhood asked', { isNeighborhoods: true }, {}, ['Search for a neighborhood or town.']],
  ['nothing asked, own words', {}, { placeholderText: 'Where?' }, ['Where?']],
  ['nothing found', { query: 'Xy' }, {}, ["We couldn't find anything for Xy."]],
  ['a failure', { query: 'Xy', results: null }, {}, ['Oops, something went wrong...']],
  ['a failure above default rows', { results: null }, { defaultValues: topCities }, ['Oops, something', 'Berlin']],
  ['default rows while searching', { isSearching: true }, { defaultValues: topCities }, ['Berlin']],
  ['results in place of default rows', { results: [found] }, { defaultValues: topCities }, ['Mitte, Berlin']],
])('tells %s', (_case, slot, props, texts) => {
  draw(props, slot);
  texts.forEach(text => expect(screen.getByText(text, { exact: false })).toBeTruthy());
});

it.each([
  [false, 'Mitte, Berlin, Germany'],
  [true, 'Mitte'],
])('hands over one choice, among neighborhoods (%s) by name', async (isNeighborhoods, value) => {
  let finish = () => {};
  const onAddressChosen = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  const onDone = jest.fn();
  const onExitWithNoSelection = jest.fn();
  const list = draw({ onAddressChosen, onDone, onExitWithNoSelection }, { isNeighborhoods, results: [found] });

  await userEvent.press(screen.getByTestId('searchAddressResult0'));
  await userEvent.press(screen.getByTestId('searchAddressResult0'));
  expect(onAddressChosen.mock.calls).toEqual([[{ value, googlePlaceId: 'p1', id: 'h1' }]]);
  expect(onDone).not.toHaveBeenCalled();
  await act(async () => finish());
  expect(onDone).toHaveBeenCalledTimes(1);

  list.unmount();
  expect(onExitWithNoSelection).not.toHaveBeenCalled();
});

it.each<[string, Partial<AddressSearch>, boolean]>([
  ['no place that is not typed, before its search', { typed: 'Par' }, false],
  ['no such place during the search', { typed: 'Par', isSearching: true }, false],
  ['a place that is typed, without its accents', { typed: 'kö', isSearching: true }, true],
  ['any place when the search has found none', { typed: 'קלן ', query: 'קלן' }, true],
  ['any place when the search has failed', { typed: 'Cologne', query: 'Cologne', results: null }, true],
])('takes %s', async (_case, slot, isTaken) => {
  const onAddressChosen = jest.fn();
  draw({ onAddressChosen, defaultValues: [{ id: 'c2', description: 'Koln' }] }, slot);
  await userEvent.press(screen.getByText('Koln'));
  expect(onAddressChosen).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});

it('leaves an empty search behind, and tells that nothing was chosen', () => {
  const onExitWithNoSelection = jest.fn();
  draw({ onExitWithNoSelection }, { query: 'Mi', results: [found] }).unmount();
  expect(onExitWithNoSelection).toHaveBeenCalledTimes(1);
  expect(store.getState().searchAddress).toMatchObject({ query: '', results: [] });
});
