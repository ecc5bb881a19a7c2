import { dayjs } from '@/core/dates/formatter';
import { dealDurationTypes } from '@/core/vocabulary/deals';

import { getLatestEnd, getPresetPeriod, getPublication, readPickedPeriod } from './dealPeriod';

const local = (text: string) => dayjs(text).toISOString();

// The app has been open since then, or for weeks.
beforeEach(() => jest.useFakeTimers({ now: dayjs('2027-01-31T15:00').toDate() }));
afterEach(() => jest.useRealTimers());

it('counts the months of a preset from the day on which it is chosen', () => {
  jest.setSystemTime(dayjs('2027-02-20T15:00').toDate());
  expect(getPresetPeriod(dealDurationTypes.ONE_MONTH)).toEqual({
    startTime: local('2027-02-20T15:00'),
    endTime: local('2027-03-20T00:00'),
  });
  expect(getPresetPeriod(dealDurationTypes.TWO_MONTHS).endTime).toBe(local('2027-04-20T00:00'));
});

it('lets a deal hold until the end of the day that was picked, but leaves the end that it had already', () => {
  const startDate = local('2027-02-01T09:30');
  const endTime = local('2027-03-20T00:00');
  expect(readPickedPeriod({ startDate, endDate: endTime })).toEqual({
    startTime: startDate,
    endTime: local('2027-03-20T23:59:59'),
  });
  expect(readPickedPeriod({ startDate, endDate: endTime }, { endTime }).endTime).toBe(endTime);
});

it.each([
  ['a later day', '2027-02-01T00:10', local('2027-02-01T00:10')],
  ['later today', '2027-01-31T23:00', undefined],
])('schedules a deal that begins on %s', (_, start, scheduledDate) => {
  const period = { startTime: local(start), endTime: local('2027-03-01') };
  expect(getPublication(period)).toEqual({ scheduledDate, active: true });
});

it('opens no deal again that ends today', () => {
  expect(getPublication({ startTime: local('2027-01-01'), endTime: local('2027-01-31T23:59:59') })).toEqual({});
});

it('ends after three months at the latest', () => {
  expect(getLatestEnd(dayjs('2027-05-10').toDate())).toEqual(dayjs('2027-08-10').toDate());
  expect(getLatestEnd()).toEqual(dayjs('2027-04-30T15:00').toDate());
});
