import { readWeek, writeWeek } from './weekDraft';

const office = [{ from: '09:00AM', to: '05:00PM' }];

it.each([null, undefined, {}])('begins with a working week where there are no hours (%j)', hours => {
  const { saturday, monday, sunday } = writeWeek(readWeek(hours));
  expect([sunday, monday, saturday]).toEqual([[{}], office, [{}]]);
});

it('takes over one period a day, and closes what is unticked or half filled in', () => {
  const week = readWeek({ monday: [...office, { from: '7:00PM', to: '9:00PM' }], tuesday: office, friday: [{}] });
  const changed = week.map(draft => ({
    ...draft,
    ...(draft.day === 'tuesday' && { isOpen: false }),
    ...(draft.day === 'sunday' && { isOpen: true, from: '9:00AM' }),
  }));
  const { monday, ...others } = writeWeek(changed);
  expect(monday).toEqual(office);
  expect(Object.values(others)).toEqual(Array(6).fill([{}]));
});
