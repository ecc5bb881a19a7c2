import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AppState } from 'react-native';

import { i18n } from '@/i18n/i18n';

import { Details } from './Details';

beforeAll(() => i18n.init());
// The fourth of March 2026 is a Wednesday.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-04T16:58:30') }));
afterEach(() => jest.useRealTimers());

const office = [{ from: '09:00AM', to: '05:00PM' }];
const hours = { wednesday: office, thursday: [...office, { from: '7:00PM', to: '9:00PM' }] };

it('knows when a place closes, also while one looks on and after the phone has slept', () => {
  let wake = (_state: string) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    wake = listener as typeof wake;
    return { remove: () => {} };
  });
  render(<Details openingHours={hours} />);
  expect(screen.getByText('Open Until 17:00')).toBeTruthy();
  const passMinute = () => act(() => jest.advanceTimersByTime(60_000));
  passMinute();
  passMinute();
  expect(screen.getByText('Closed • Opens Thursday')).toBeTruthy();

  jest.setSystemTime(new Date('2026-03-05T10:00'));
  act(() => wake('active'));
  expect(screen.getByText('Open Until 17:00')).toBeTruthy();

  fireEvent.press(screen.getByTestId('openingHours'));
  expect(screen.getByText('Open Now')).toBeTruthy();
  const [firstDay] = screen.getAllByText(/day$/);
  expect(firstDay).toHaveTextContent('Thursday');
  expect(screen.getByText('19:00-21:00')).toBeTruthy();
});

it.each<[string, ComponentProps<typeof Details>, string[]]>([
  ['nothing to a visitor for followers alone', { followers: 8, spokenLanguages: ['de'] }, []],
  ['one follower as one', { website: 'a.example', followers: 1 }, ['a.example', '1 Followers']],
  [
    'an owner what is missing',
    { ownedByYou: true, spokenLanguages: ['en', 'fr', 'ru', 'xx'], followers: 1234 },
    [
      'Add an address',
      'Add opening hours',
      'Add a phone number',
      'Add a website',
      'English, Français + 2',
      '1,234 Followers',
    ],
  ],
])('shows %s', (_, details, lines) => {
  render(<Details {...details} withDashedBorder={false} />);
  const shown = screen.queryAllByText(/[a-z]/i).map(each => each.children.filter(child => typeof child === 'string'));
  expect(shown.map(texts => texts.join('').replace('\u202A', ''))).toEqual(lines);
});
