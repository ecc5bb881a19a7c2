import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { Modal } from 'react-native';

import type { FilterProps } from '@/components/shared/Filter';
import type { FilterValues } from '@/core/records/filter';
import { deviceLocation } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { resetUsersResults } from '@/store/actions/memberActions';
import { makeStore } from '@/store/makeStore';
import { supersetSearchService } from '@/store/requests/supersetSearchService';
import { analytics } from '@/telemetry/analytics';

import { Filter } from './Filter';
import { FiltersExpandable, type FiltersExpandableRef } from './FiltersExpandable';
import { withStore } from '../../../test/withStore';

const told: unknown[] = [];
const reported: unknown[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  told.length = 0;
  reported.length = 0;
  jest
    .spyOn(analytics.actionEvents, 'filter')
    .mockImplementation(params => ({ name: 'filter', params, dispatch: () => reported.push(params.filterValue) }));
});
afterEach(() => jest.useRealTimers());

function show(element: ReactElement, originNumericCountryCodes = [276, 40]) {
  const store = makeStore();
  const nationalityGroup = { id: 'n', name: 'German speakers', originNumericCountryCodes };
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', nationalityGroup } });
  render(element, withStore(store));
}
const press = (text: string) => fireEvent.press(screen.getByText(text));
const arrive = () => act(() => screen.UNSAFE_getByType(Modal).props.onShow());
const leave = () => act(() => void jest.runAllTimers());

function open(props: Omit<FilterProps, 'applyFilter' | 'clearFilter' | 'closeFilter'>, origins?: number[]) {
  show(
    <Filter
      {...props}
      applyFilter={values => told.push(values)}
      clearFilter={() => told.push('clear')}
      closeFilter={() => told.push('close')}
    />,
    origins,
  );
  arrive();
}

it.each<[string, FilterProps['filterType'], FilterValues, string[], unknown, string[]]>([
  ['two choices', 'genders', {}, ['Women', 'Men', 'Filter'], { genders: [1, 0] }, ['Female,Male']],
  ['the last choice taken back', 'genders', { genders: [1] }, ['Women', 'Filter'], 'clear', []],
  ['an order, at once', 'listItemsSortType', { listItemsSortType: '1' }, ['Rating'], { listItemsSortType: '2' }, ['2']],
  ['a country', 'contextCountryCode', {}, ['Austria', 'Filter'], { contextCountryCode: [40] }, ['Austria']],
  ['every country', 'contextCountryCode', {}, ['Austria', 'Germany', 'Filter'], { contextCountryCode: [] }, ['All']],
  [
    'another origin',
    'originCountry',
    { contextCountryCode: [40] },
    ['Germany', 'Filter'],
    { contextCountryCode: [276] },
    [],
  ],
])('tells its owner of %s', (_, filterType, values, presses, result, events) => {
  open({ filterType, values });
  presses.forEach(press);
  expect(told).toEqual([]);
  leave();
  expect(told).toEqual([result]);
  expect(reported).toEqual(events);
});

it('changes nothing when it is left by a tap beside it', () => {
  open({ filterType: 'genders' });
  press('Women');
  fireEvent.press(screen.getByTestId('sheetBackdrop'));
  leave();
  expect(told).toEqual(['close']);
  expect(reported).toEqual([]);
});

it('can keep the only country of origin there is', () => {
  open({ filterType: 'originCountry' }, [40]);
  press('Austria');
  press('Filter');
  leave();
  expect(told).toEqual([{ contextCountryCode: [40] }]);
});

it('finds communities, those with most in the list first, and applies at once without a header', async () => {
  const hit = (objectID: string, cityName: string, job: number) => ({ objectID, cityName, totals: { job } });
  const hits = [hit('1', 'Bonn', 1), hit('2', 'Köln', 9), hit('3', 'Ulm', 0)];
  jest.spyOn(supersetSearchService, 'searchCommunities').mockResolvedValue({ hits });
  open({
    filterType: 'community',
    withHeader: false,
    communitiesSortAttribute: 'job',
    totals: [{ id: '3', totalItems: 12 }],
    additionalFilteresSelectors: [{ id: 'All', cityName: 'Everywhere', itemsCount: 20 }],
  });
  await act(async () => {});
  const rows = ['Everywhere(20)', 'Ulm(12)', 'Köln', 'Bonn'];
  screen.getAllByRole('checkbox').forEach((row, index) => expect(row).toHaveTextContent(rows[index] ?? ''));
  press('Ulm');
  leave();
  expect(told).toMatchObject([{ community: { id: '3', cityName: 'Ulm' }, neighborhoodsIds: [] }]);
});

it.each([
  ['near the member, however late they are found', [], { community: { id: 'nearMe', maxDistance: 50 } }],
  ['where the member has chosen to look meanwhile', ['Bonn'], { community: { id: '1' } }],
])('looks %s', async (_, meanwhile, result) => {
  jest
    .spyOn(supersetSearchService, 'searchCommunities')
    .mockResolvedValue({ hits: [{ objectID: '1', cityName: 'Bonn' }] });
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  jest
    .spyOn(deviceLocation, 'getPosition')
    .mockImplementation(() => new Promise(resolve => setTimeout(() => resolve([7.1, 50.7]), 2000)));
  open({ filterType: 'community', isWithMaxDistance: true });
  await act(async () => {});
  press('Near me');
  meanwhile.forEach(press);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  press('Filter');
  leave();
  expect(told).toMatchObject([result]);
});

it('names the city of a community of which a link knows the id alone', async () => {
  const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
  const search = jest
    .spyOn(supersetSearchService, 'searchCommunities')
    .mockResolvedValue({ hits: [{ objectID: id, cityName: 'Ulm' }] });
  show(
    <FiltersExpandable
      filterDefinitions={['community']}
      initialFilters={{ community: { id } }}
      applyAction={() => {}}
    />,
  );
  expect(await screen.findByText('Ulm')).toBeTruthy();
  expect(search).toHaveBeenLastCalledWith(expect.objectContaining({ nationalityGroupId: 'n' }));
});

describe('the chips', () => {
  const row = createRef<FiltersExpandableRef>();
  const open = (initialFilters?: FilterValues, filters?: FilterValues) =>
    show(
      <FiltersExpandable
        ref={row}
        filterDefinitions={[
          'genders',
          'genders',
          'savedByUser',
          'neighborhoodsIds',
          { name: 'myEvents', onPress: () => told.push('own') },
        ]}
        initialFilters={initialFilters}
        filters={filters}
        applyAction={values => told.push(values)}
        resetAction={resetUsersResults}
        entityType="user"
      />,
    );
  const chip = (name: string) => fireEvent.press(screen.getByTestId(`filterChip-${name}`));

  it('merge what is chosen, and clear only their own kind', () => {
    open({ roles: ['insiders'] });
    chip('genders');
    arrive();
    press('Women');
    press('Filter');
    leave();
    chip('savedByUser');
    chip('genders-clear');
    expect(told).toEqual([
      { roles: ['insiders'], genders: [1] },
      { roles: ['insiders'], genders: [1], savedByUser: true },
      { roles: ['insiders'], genders: null, savedByUser: true },
    ]);
  });

  it('take over values that the screen has applied, and leave out neighborhoods where nobody lives', () => {
    open();
    expect(screen.getByText('Neighborhoods')).toBeTruthy();
    act(() => row.current?.updateFilters({ genders: [0], community: { id: 'c', totals: { users: 0 } } }));
    expect(screen.getByText('Men')).toBeTruthy();
    expect(screen.queryByText('Neighborhoods')).toBeNull();
    chip('myEvents');
    expect(told).toEqual(['own']);
  });

  it('show what the screen holds, until it holds something else', () => {
    open(undefined, { genders: [1] });
    chip('savedByUser');
    expect(told).toEqual([{ genders: [1], savedByUser: true }]);
    expect(screen.getByTestId('filterChip-genders')).toHaveTextContent('Women');
    expect(screen.queryByTestId('filterChip-savedByUser-clear')).toBeNull();
  });
});
