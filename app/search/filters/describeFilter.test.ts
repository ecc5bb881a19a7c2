import type { FilterValues } from '@/core/records/filter';
import { i18n } from '@/i18n/i18n';

import { describeFilter } from './describeFilter';

const price = { minValue: 0, maxValue: 9000 };

it.each<[string, FilterValues, string]>([
  ['community', {}, 'My Area'],
  ['community', { community: { id: 'all' } }, 'All'],
  ['community', { community: { id: 'b', cityName: 'Berlin' } }, 'Berlin'],
  ['community', { community: { id: 'nearMe', maxDistance: 50, unit: 'km' } }, 'Near me: 50km'],
  ['neighborhoodsIds', { hoodNames: ['SoHo'] }, 'SoHo'],
  ['neighborhoodsIds', { hoodNames: ['Mitte', 'Wedding'] }, 'Neighborhoods'],
  ['tags', { tags: ['buy/sell'] }, 'Buy'],
  ['price', { price: { ...price, currentMin: 100, currentMax: 5000 } }, '100-$5,000'],
  ['price', { price: { ...price, currentMin: 100 } }, '$100+'],
  ['contextCountryCode', { contextCountryCode: [276] }, 'Germany'],
  ['contextCountryCode', { contextCountryCode: [276, 40] }, 'Origin Country'],
  ['dates', { dates: { startDate: '2031-05-01T12:00', endDate: '2031-05-03T12:00' } }, 'From May 1st To May 3rd'],
  ['age', { minAge: 30 }, '30 - 80'],
  ['rooms', { rooms: 0 }, 'Rooms'],
  ['rooms', { rooms: 2 }, '2+'],
  ['genders', { genders: [1] }, 'Women'],
  ['relationshipStatuses', { relationshipStatuses: [0] }, 'Single'],
  ['relationshipStatuses', { relationshipStatuses: [0, 1] }, 'Relationship Status'],
  ['postSubType', { postSubType: 'seeking' }, 'Looking'],
  ['savedByUser', { savedByUser: true }, 'Saved'],
  ['listItemsSortType', { listItemsSortType: '2' }, 'Rating'],
  ['friendRequests', {}, 'Friend Requests'],
])('words %s %j', (kind, values, text) => {
  const texts = { locale: i18n.getLocale(), t: i18n.t, p: i18n.p };
  const context = { texts, currencyCode: 'USD', postType: 'realEstate', postSubType: 'offering' };
  expect(describeFilter(kind, values, context)).toBe(text);
});
