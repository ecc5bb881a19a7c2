import { removeAddressSuffix } from '@/core/text/addresses';
import { i18n } from '@/i18n/i18n';

import { convertOfferToTranslatedString, getDaysLeftValues } from './dealTexts';
import { getPostTimeText, getPostTypeName, getTranslatedPostType } from './postTexts';

const texts = { ...i18n, locale: 'en' };

beforeAll(() => i18n.init());
afterEach(() => jest.useRealTimers());

test.each([
  [{ offer: { type: 'inUnits', value: 10 }, currencyCode: 'USD' }, '$10 OFF'],
  [{ offer: { type: 'inPercentage', value: 20 } }, '20% OFF'],
  [
    { price: 100, offer: { type: 'fixedPrice', value: 79.5 }, currencyCode: 'USD', textOnly: true },
    'Was $100, now $79.50',
  ],
  [{ price: '1,100', offer: { type: 'fixedPrice', value: 900 } }, '<strikeOpacity>1,100</strikeOpacity> 900'],
  [{ offer: { type: 'unheard of', value: 1 } }, ''],
  [{ offer: null }, ''],
])('the offer of %j reads %j', (deal, expected) => {
  expect(convertOfferToTranslatedString(deal, texts)).toBe(expected);
});

test.each([
  [false, 30, '<pinkishRed>Expired</pinkishRed>', true],
  [true, 0, '<pinkishRed>Expired</pinkishRed>', true],
  [true, 1, '<pinkishRed>Last day</pinkishRed>', true],
  [true, 7, '<pinkishRed>7 days left</pinkishRed>', true],
  [true, 8, 'Ends on Jul 09, 2026', false],
  [true, undefined, 'Ends on Jul 09, 2026', false],
])('a deal (active: %s) with %s days left: %s', (active, daysLeft, value, isLessThanAWeek) => {
  const dateTime = new Date('2026-07-09T12:00:00');
  expect(getDaysLeftValues({ dateTime, daysLeft, active }, texts)).toEqual({ value, isLessThanAWeek });
});

test.each([
  [-1, 'Today'],
  [0, 'Today'],
  [1, 'a day ago'],
  [6, '6d ago'],
  [7, 'This week'],
  [8, '2 weeks ago'],
  [27, '4 weeks ago'],
  [28, 'a month ago'],
])('a post of %d days ago: %s', (days, expected) => {
  const now = new Date('2026-07-09T12:00:00');
  jest.useFakeTimers({ now });
  const eventTime = new Date(now.getTime() - days * 24 * 60 * 60 * 1000);
  expect(getPostTimeText({ eventTime }, texts)).toBe(expected);
});

test('communities may show the hour of today’s posts, and a scheduled post shows its own date', () => {
  jest.useFakeTimers({ now: new Date('2026-07-09T12:00:00') });
  const eventTime = new Date('2026-07-09T09:00:00');
  const user = { nationalityGroup: { id: 'n', name: 'n', featureFlags: { showPublishTime: true } } };
  expect(getPostTimeText({ eventTime, user }, texts)).toMatch(/^3 \S+ ago$/);
  const scheduledDate = new Date('2026-07-10T21:30:00');
  expect(getPostTimeText({ eventTime, user, scheduledDate }, texts)).toBe('Scheduled to July 10, 2026 9:30PM');
});

test.each([
  ['giveAndTake', 'offering', ['for sale'], 'For Sale'],
  ['giveAndTake', 'offering', [], 'Buy/Sell'],
  ['giveAndTake', 'seeking', [], 'Looking To Buy'],
  ['giveAndTake', 'seeking', ['free'], 'Looking To Buy'],
  ['job', 'seeking', ['tech'], 'Seeking Job'],
  ['realEstate', 'seeking', ['rent'], 'Looking For Rent'],
  ['realEstate', 'offering', ['castle'], 'Real Estate'],
  ['realEstate', 'offering', null, 'Real Estate'],
  ['tipRequest', undefined, ['vets'], 'Questions'],
])('%s, %s, %j is titled %s', (postType, postSubType, tags, expected) => {
  expect(getTranslatedPostType({ postType, postSubType, tags }, texts)).toBe(expected);
});

test.each([
  ['guide', 'Guide'],
  ['news', 'News'],
])('a post of the type %s is called %s', (postType, name) => expect(getPostTypeName(postType, texts)).toBe(name));

test.each([
  ['Kantstr. 1, Berlin, Berlin, Germany', 'Kantstr. 1, Berlin'],
  ['Berlin', 'Berlin'],
  ['', ''],
])('the address %j is shown as %j', (address, expected) => expect(removeAddressSuffix(address)).toBe(expected));
