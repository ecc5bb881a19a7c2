import { act, render, screen, userEvent } from '@testing-library/react-native';

import { navigationService } from '@/shell/navigation/navigationService';

import { EditProfileDate } from './EditProfileDate';
import { EditProfileGender } from './EditProfileGender';
import { EditProfileRelationship } from './EditProfileRelationship';

jest.useFakeTimers({ now: new Date(2026, 4, 20, 15) });

const saveAction = jest.fn();
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = (text: string) => user.press(screen.getAllByText(text).at(-1) ?? screen.getByText(text));

/** The editors read nothing of the navigation. */
const opened = <Params extends object>(params: Params) => ({
  route: { key: 'k', name: 'editor', params: { saveAction, ...params } },
  navigation: Object({}),
});

it.each([
  ['a new number', { numOfKids: 0 }, ['I have kids', 'OK'], 1],
  ['a tick that was meant otherwise', { numOfKids: 0 }, ['I have kids', 'Cancel'], 0],
  ['a number that stays', { numOfKids: 3 }, ['3', 'Cancel'], 3],
  ['no children any more', { numOfKids: 3 }, ['I have kids'], 0],
])('gives back the children: %s', async (_case, data, steps, numOfKids) => {
  render(<EditProfileRelationship {...opened({ data: { relationship: 7, showRelationship: true, ...data } })} />);
  for (const step of steps) await press(step);
  await press('Save');
  expect(saveAction.mock.calls).toEqual([[{ relationship: 7, showRelationship: true, numOfKids }]]);
  expect(goBack).toHaveBeenCalledWith({ key: 'k' });
});

it('gives back the gender, and whether it shows as it came', async () => {
  render(<EditProfileGender {...opened({ data: { gender: 0, showGender: false } })} />);
  await press('Other');
  await press('Save');
  expect(saveAction.mock.calls).toEqual([[{ gender: 2, showGender: false }]]);
});

const [minDate, maxDate] = [new Date(1906, 4, 20), new Date(2022, 4, 20)];

it.each<[string, object, Date]>([
  ['a day that the server sent', { date: '1990-03-05T00:00:00.000Z', minDate, maxDate }, new Date(1990, 2, 5)],
  ['a moment', { date: '2024-03-05T10:20:00.000Z' }, new Date('2024-03-05T10:20:00.000Z')],
  ['the nearest possible day', { minDate, maxDate }, maxDate],
  ['today', {}, new Date(2026, 4, 20, 15)],
])('begins with %s', async (_case, data, date) => {
  render(<EditProfileDate {...opened({ data, dataFields: ['journeyArrivedDate'] as const })} />);
  await press('Save');
  const [[given]] = saveAction.mock.calls;
  expect(given.journeyArrivedDate.toDateString()).toBe(date.toDateString());
});

it('tells whether others see the date', async () => {
  const date = new Date(1991, 6, 11);
  const data = { date, isVisibleInProfile: true };
  render(<EditProfileDate {...opened({ data, hasToggle: true, dataFields: ['birthday', 'showAge'] as const })} />);
  await user.press(screen.getByRole('switch'));
  act(() => jest.advanceTimersByTime(300));
  await press('Save');
  expect(saveAction.mock.calls).toEqual([[{ birthday: date, showAge: false }]]);
});

it('closes when a link has opened it, which nobody waits for', () => {
  render(<EditProfileDate {...opened({ saveAction: 'text' })} />);
  expect(goBack).toHaveBeenCalledWith({ key: 'k' });
});
