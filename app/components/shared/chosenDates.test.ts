import { dayjs } from '@/core/dates/formatter';

import { beginDates, changeDate, getLimits, openField, type Limits } from './chosenDates';

const day = (text: string) => dayjs(`2027-${text}T10:00`).toDate();

it.each([
  ['keeps the end', '03-05', {}, '03-10'],
  ['pushes an end that would lie before it', '03-12', {}, '03-13'],
  [
    'takes along an end that would lie too far away',
    '02-25',
    {
      getMaxDate: ({ startDate, selectorMode }) =>
        selectorMode === 'endDate' ? dayjs(startDate).add(5, 'day').toDate() : undefined,
    },
    '03-02',
  ],
] as [string, string, Limits, string][])('a new start %s', (_, start, limits, end) => {
  const chosen = { startDate: day('03-01'), endDate: day('03-10') };
  expect(changeDate('startDate', day(start), chosen, limits)).toEqual({ startDate: day(start), endDate: day(end) });
});

it('begins with a day, and fills a cleared end again when it is opened', () => {
  const chosen = beginDates({ startDate: day('06-10').toISOString(), endDate: '' });
  expect(chosen).toEqual({ startDate: day('06-10'), endDate: day('06-11') });
  expect(openField('endDate', { startDate: chosen.startDate })).toEqual(chosen);
  expect(beginDates({ startDate: day('06-10'), startDateOnly: true }).endDate).toBeUndefined();
});

it('lets nobody choose the past, nor an end before the day after the start', () => {
  const chosen = { startDate: day('06-10') };
  expect(getLimits('endDate', chosen, {})).toEqual({ minDate: day('06-11') });
  expect(Number(getLimits('startDate', chosen, {}).minDate)).toBeGreaterThan(Date.now() - 1000);
});
