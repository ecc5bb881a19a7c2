import { getOpenState, getPeriodTexts, getWeekFrom } from './openingHours';

const workday = [{ from: '09:00AM', to: '05:00PM' }];
const office = { monday: workday, tuesday: workday, wednesday: workday, thursday: workday, friday: workday };
const night = [{ from: '10:00PM', to: '2:00AM' }];
const allDay = [{ from: '12:00AM', to: '11:59PM' }];
const bar = { friday: night, saturday: night, sunday: [{}] };

/** The first of March 2026 is a Sunday. */
const at = (day: number, time: string) => new Date(`2026-03-0${day}T${time}`);

it.each([
  ['in the middle of the day', office, at(4, '10:00'), { isOpen: true, closesAt: '17:00' }],
  ['before it opens', office, at(4, '08:00'), { isOpen: false, opensAt: '09:00' }],
  ['the moment it opens', office, at(4, '09:00'), { isOpen: false, opensAt: '09:00' }],
  ['in the evening', office, at(4, '18:00'), { isOpen: false, opensOn: 'thursday' }],
  ['on Friday evening', office, at(6, '18:00'), { isOpen: false, opensOn: 'monday' }],
  ['on Saturday', office, at(7, '12:00'), { isOpen: false, opensOn: 'monday' }],
  ['at night', bar, at(6, '23:00'), { isOpen: true, closesAt: '02:00' }],
  ['past midnight, when the next day counts', bar, at(7, '01:00'), { isOpen: false, opensAt: '22:00' }],
  ['in the last minute of a whole day', { monday: allDay }, at(2, '23:59:30'), { isOpen: true, closesAt: '23:59' }],
  ['on its only day, afterwards', { monday: workday }, at(2, '18:00'), { isOpen: false }],
  ['without an end', { monday: [{ from: '9:00AM' }] }, at(2, '18:00'), { isOpen: false }],
  ['that never opens', { monday: [] }, at(2, '12:00'), { isOpen: false }],
])('knows a place %s', (_, hours, now, state) => {
  expect(getOpenState(hours, now)).toEqual(state);
});

it('lists the periods of a day, and the week from any day on', () => {
  const lunchBreak = { tuesday: [...workday, { from: '12:30PM', to: '12:00AM' }], friday: [{}] };
  expect(getPeriodTexts(lunchBreak, 'tuesday')).toEqual(['09:00-17:00', '12:30-00:00']);
  expect(getPeriodTexts(lunchBreak, 'friday')).toEqual([]);
  expect(getWeekFrom(5).slice(0, 3)).toEqual(['friday', 'saturday', 'sunday']);
});
