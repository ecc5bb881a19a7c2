import type { FilterValues } from '@/core/records/filter';
import { filterTypes, type FilterType } from '@/core/vocabulary/filters';

import { clearKind, getResult, isActive, startFrom } from './filterModel';
import { getAlertFilters } from './getAlertFilters';

const noHoods = { neighborhoodsIds: [], hoodNames: [], hoodsFromSearch: [] };
const berlin = { id: 'b', name: 'Israelis in Berlin', cityName: 'Berlin', totals: { job: 3 } };
const hoods = { neighborhoodsIds: ['1'], hoodNames: ['Mitte'] };

it.each<[string, FilterType, FilterValues, FilterValues, FilterValues | undefined]>([
  ['no gender', 'genders', { genders: [1] }, { genders: [] }, undefined],
  ['any age', 'age', { minAge: 20 }, { minAge: null, maxAge: null }, undefined],
  [
    'found but unchosen neighborhoods',
    'neighborhoodsIds',
    {},
    { hoodsFromSearch: [{ id: '1', value: 'a' }] },
    undefined,
  ],
  ['no side', 'postSubType', {}, {}, undefined],
  ['any number of rooms', 'rooms', {}, {}, { rooms: 0 }],
  ['all countries', 'contextCountryCode', {}, {}, { contextCountryCode: [] }],
  ['the whole price range', 'price', {}, {}, { price: { currentMin: 0, currentMax: 900, minValue: 0, maxValue: 900 } }],
  ['the community again', 'community', { community: berlin, ...hoods }, {}, { community: berlin }],
  [
    'another community',
    'community',
    { community: berlin },
    { community: { id: 'm' } },
    { community: { id: 'm' }, ...noHoods },
  ],
  ['no community', 'community', { community: berlin }, { community: {} }, { community: {}, ...noHoods }],
])('gives back %s', (_, kind, held, change, result) => {
  const chosen = { ...startFrom(kind, { roles: ['insiders'], ...held }, 900), ...change };
  expect(getResult(kind, chosen, held)).toEqual(result);
});

it('keeps a price within what the board now costs at most', () => {
  const price = { currentMin: 100, currentMax: 4000, minValue: 0, maxValue: 4000 };
  const within = (maxPrice: number, held = price) => startFrom('price', { price: held }, maxPrice).price;
  expect(within(9000)).toEqual({ ...price, currentMax: 9000, maxValue: 9000 });
  expect(within(9000, { ...price, currentMax: 3000 })).toEqual({ ...price, currentMax: 3000, maxValue: 9000 });
  expect(within(50)).toEqual({ currentMin: 50, currentMax: 50, minValue: 0, maxValue: 50 });
});

const everything: FilterValues = {
  price: { currentMin: 1 },
  dates: { startDate: '2031-05-01', endDate: null },
  rooms: 1,
  ...hoods,
  community: berlin,
  region: { id: 'r' },
  nationalityGroup: { id: 'n' },
  relationshipStatuses: [0],
  genders: [0],
  friendshipStatuses: [0],
  minAge: 20,
  roles: ['insiders'],
  tags: ['food'],
  minCreatedAt: '2031-05-01',
  contextCountryCode: [4],
  postSubType: 'seeking',
  savedByUser: true,
  listItemsSortType: '0',
  languages: ['en'],
};

it.each(Object.values(filterTypes))('clears %s and leaves the rest', kind => {
  expect(isActive(kind, everything)).toBe(true);
  const cleared = { ...everything, ...clearKind(kind) };
  expect(isActive(kind, cleared)).toBe(false);
  expect(isActive(kind === filterTypes.GENDER ? filterTypes.ROOMS : filterTypes.GENDER, cleared)).toBe(true);
});

it('shows on the board of jobs what an alert is about', () => {
  const paris = { id: 'p', cityName: 'Paris' };
  expect(getAlertFilters('job', { communities: [paris], tags: ['tech'] })).toEqual({
    community: paris,
    tags: ['tech'],
    postSubType: 'offering',
  });
  expect(getAlertFilters('job', {})).toMatchObject({ community: { id: 'all' }, tags: [] });
  expect(getAlertFilters('realEstate', { tags: ['rent'] })).toEqual({});
});
