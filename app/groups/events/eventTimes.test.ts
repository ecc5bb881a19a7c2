import { beginTimes, changeTime, getMinimumDate, openField, toTexts } from './eventTimes';

const at = (time: string) => new Date(`2027-03-05T${time}:00.000Z`);
const now = at('08:00');

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['nothing chosen yet', {}, now, undefined],
  ['a start alone', { startTime: '2027-03-05T18:00:00.000Z', endTime: '' }, at('18:00'), undefined],
  ['an end to be set', { startTime: '2027-03-05T18:00:00.000Z', focusOn: 'endTime' }, at('18:00'), at('19:00')],
  ['words that are no time', { startTime: 'soon', endTime: 'late' }, now, undefined],
] as const)('opens with %s', (_, params, startTime, endTime) => {
  expect(beginTimes(params)).toEqual({ startTime, endTime });
});

test.each([
  ['the start moved past the end', 'startTime', '21:00', '21:00', '22:00'],
  ['the start moved ahead', 'startTime', '12:00', '12:00', '20:00'],
  ['the end moved before the start', 'endTime', '17:00', '18:00', '19:00'],
  ['the end moved to the start', 'endTime', '18:00', '18:00', '19:00'],
  ['a later end', 'endTime', '23:00', '18:00', '23:00'],
] as const)('an event ends after it has begun: %s', (_, field, chosen, startTime, endTime) => {
  const times = changeTime(field, at(chosen), { startTime: at('18:00'), endTime: at('20:00') });
  expect(times).toEqual({ startTime: at(startTime), endTime: at(endTime) });
});

it('leaves the end open until its field is opened', () => {
  const times = changeTime('startTime', at('18:00'), { startTime: now });
  expect(toTexts(times)).toEqual({ startTime: '2027-03-05T18:00:00.000Z', endTime: null });
  expect(toTexts(openField('startTime', times)).endTime).toBeNull();
  expect(toTexts(openField('endTime', times)).endTime).toBe('2027-03-05T19:00:00.000Z');
  expect(getMinimumDate('startTime', times)).toEqual(now);
  expect(getMinimumDate('endTime', times)).toEqual(at('18:00'));
});
