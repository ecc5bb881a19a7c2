import { getEnd } from './events';

it('ends an event at its end, and without one when its day is over', () => {
  const startTime = new Date(2027, 2, 5, 18).toISOString();
  const endTime = new Date(2027, 2, 6, 2).toISOString();
  expect(new Date(getEnd({ startTime, endTime }))).toEqual(new Date(2027, 2, 6, 2));
  expect(new Date(getEnd({ startTime, endTime: null }))).toEqual(new Date(2027, 2, 5, 23, 59, 59, 999));
});
