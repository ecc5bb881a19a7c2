import { runInThisContext } from 'node:vm';

import {
  ageValidation,
  getBirthdateMinMax,
  getDaysDifference,
  getExplicitDate,
  getFlatISODate,
  isDateToday,
} from './calendar';
import { getGreetingTime, getTimezoneSignature, getUTCOffset } from './deviceTime';
import {
  convert12FormatTo24Format,
  formatVideoTime,
  fromLocaleTimeString,
  getDayAndMonth,
  getISOStringDateOnly,
  getTimeOrDateIfNotToday,
  translateDate,
  translateDateTimeAMPM,
} from './formats';
import {
  getHoursFromNow,
  getLocaleTimeForFeed,
  getTimeFromNow,
  getTimeSinceMonth,
  updateRelativeTimeTexts,
} from './relativeTime';

// Jest gives each test a copy of the environment; only the real one moves the clock to another zone.
const { env }: typeof process = runInThisContext('process');
const ownZone = env.TZ;

/** The device's clock, in a zone and at a local time. */
function setClock(zone: string, localTime: string) {
  env.TZ = zone;
  jest.useFakeTimers({ now: new Date(localTime) });
}

afterAll(() => {
  if (ownZone === undefined) delete env.TZ;
  else env.TZ = ownZone;
});
afterEach(() => jest.useRealTimers());

const newYork = 'America/New_York';
const auckland = 'Pacific/Auckland';

test.each([
  [newYork, '2026-05-01T23:30:00', '-4', 'EDT'],
  [newYork, '2026-12-17T12:00:00', '-5', 'EST'],
  ['America/St_Johns', '2026-12-17T12:00:00', '-3:30', 'GMT-3:30'],
  ['Asia/Kathmandu', '2026-12-17T12:00:00', '+5:45', 'GMT+5:45'],
  ['UTC', '2026-12-17T12:00:00', '+0', 'UTC'],
])('%s at %s is %s, %s', (zone, time, offset, signature) => {
  setClock(zone, time);
  expect(getUTCOffset()).toBe(offset);
  expect(getTimezoneSignature()).toBe(signature);
});

test.each([
  ['04:59', 'evening'],
  ['05:00', 'morning'],
  ['12:00', 'afternoon'],
  ['17:00', 'evening'],
])('%s is %s', (time, greeting) => {
  setClock(auckland, `2026-12-17T${time}:00`);
  expect(getGreetingTime()).toBe(greeting);
});

describe.each([newYork, auckland])('in %s', zone => {
  beforeEach(() => setClock(zone, '2026-12-17T23:30:00'));

  test('a calendar day is the same day on the way to the server and back', () => {
    expect(getFlatISODate(new Date('2026-05-01T23:30:00'))).toBe('2026-05-01T00:00:00.000Z');
    expect(getFlatISODate(new Date('2026-05-01T00:30:00'))).toBe('2026-05-01T00:00:00.000Z');
    expect(getFlatISODate('1990-05-01')).toBe('1990-05-01T00:00:00.000Z');
    for (const text of ['1990-05-01', '1990-05-01T00:00:00.000Z']) {
      expect(getExplicitDate(text)).toEqual(new Date('1990-05-01T00:00:00'));
      expect(getFlatISODate(text)).toBe('1990-05-01T00:00:00.000Z');
    }
    expect(getExplicitDate('2020-05-01T10:20:00Z')).toBe('2020-05-01T10:20:00Z');
    expect(getExplicitDate(null)).toBeNull();
  });

  test('an age is reached on the birthday', () => {
    expect(ageValidation('2008-12-17T00:00:00.000Z', new Date(), 18)).toBe(true);
    expect(ageValidation('2008-12-18T00:00:00.000Z', new Date(), 18)).toBe(false);
    expect(ageValidation('nonsense', new Date(), 18)).toBe(false);
  });

  test('a time is shown alone unless its day is over', () => {
    expect(getTimeOrDateIfNotToday('2026-12-17T00:05:00')).toBe('12:05 AM');
    expect(getTimeOrDateIfNotToday('2026-12-18T09:00:00')).toBe('9:00 AM');
    expect(getTimeOrDateIfNotToday('2026-12-16T23:59:00')).toBe('Dec 16, 11:59 PM');
    expect([isDateToday('2026-12-17T00:05:00'), isDateToday('2026-12-18T00:05:00'), isDateToday(null)]).toEqual([
      true,
      false,
      false,
    ]);
  });

  test('dates are written in fixed patterns', () => {
    const date = new Date('2026-05-03T21:07:00');
    expect(translateDateTimeAMPM(date)).toBe('May 03, 2026 9:07PM');
    expect(getDayAndMonth(date)).toBe('May 3rd');
    expect(getISOStringDateOnly('2026-05-03T23:30:00Z')).toBe('2026-05-03');
    for (const nothing of [undefined, null, '', 'nonsense']) expect(translateDate(nothing)).toBe('');
  });

  test('the picker of birth dates counts back from today', () => {
    expect(getBirthdateMinMax()).toEqual({
      minDate: new Date('1906-12-17T23:30:00'),
      maxDate: new Date('2022-12-17T23:30:00'),
    });
    expect(getDaysDifference('2026-12-17T12:00:00', '2026-12-19T11:00:00')).toBe(1);
    expect(getDaysDifference('2026-12-19T12:00:00', '2026-12-17T11:00:00')).toBe(-2);
  });
});

test.each([
  ['12:15AM', '00:15'],
  ['12:15PM', '12:15'],
  ['7:05pm', '19:05'],
  ['9:30 AM', '09:30'],
  ['', ''],
  ['soon', ''],
])('the time %j is %j', (text, expected) => {
  expect(convert12FormatTo24Format(text)).toBe(expected);
  const today = fromLocaleTimeString(text);
  expect(today.getTime() ? today.toTimeString().slice(0, 5) : '').toBe(expected);
});

test.each([
  [65, '1:05'],
  [600, '10:00'],
  [59.7, '1:00'],
  [-3, '0:00'],
  [NaN, '0:00'],
])('a video of %d seconds lasts %s', (seconds, expected) => expect(formatVideoTime(seconds)).toBe(expected));

test('relative times speak the interface language, or the one that is asked for', () => {
  setClock(newYork, '2026-12-17T12:00:30');
  const french = {
    future: 'dans %s',
    past: 'il y a %s',
    s: 'quelques sec',
    ss: '%d sec',
    m: 'une min',
    mm: '%d min',
    h: 'une heure',
    hh: '%d heures',
    d: 'un jour',
    dd: '%d jours',
    M: 'un mois',
    MM: '%d mois',
    y: 'un an',
    yy: '%d ans',
  };
  updateRelativeTimeTexts(french);
  const threeDaysAgo = '2026-12-14T12:00:00';
  expect(getTimeFromNow(threeDaysAgo)).toBe('3 jours');
  expect(getLocaleTimeForFeed(threeDaysAgo)).toBe('il y a 3 jours');
  expect(getLocaleTimeForFeed(undefined)).toMatch('quelques sec');
  expect(getHoursFromNow('2026-12-17T11:58:59')).toBe('3 min');
  expect(getTimeSinceMonth('2024-12-31', { ...french, yy: '%d years' })).toBe('2 years');
  expect(getTimeFromNow('2024-12-01')).toBe('2 ans');
  expect([getTimeFromNow(null), getTimeFromNow('nonsense'), getTimeSinceMonth(undefined, french)]).toEqual([
    '',
    '',
    '',
  ]);
});
