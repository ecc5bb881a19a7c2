import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import { FirstPicture } from './FirstPicture';
import { Welcome } from './Welcome';
import { getClipWidth } from '../kit/WelcomeSlideVideo';

jest.useFakeTimers();

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const clickedJoin = jest.spyOn(analytics.actionEvents, 'onboardingClickedJoinNow');

type Navigation = ComponentProps<typeof Welcome>['navigation'];

let isCovered: boolean;
const focusListeners = new Set<() => void>();
const navigation: Navigation = Object.assign(Object.create(null), {
  isFocused: () => !isCovered,
  addListener: (_event: string, listener: () => void) => {
    focusListeners.add(listener);
    return () => focusListeners.delete(listener);
  },
});

function cover(isNowCovered: boolean) {
  isCovered = isNowCovered;
  act(() => focusListeners.forEach(listener => listener()));
}

const open = () =>
  render(
    <NavigationContext value={navigation}>
      <Welcome navigation={navigation} route={{ key: '', name: '', params: {} }} />
    </NavigationContext>,
  );

beforeEach(() => {
  navigate.mockClear();
  isCovered = false;
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const opened = () => navigate.mock.calls.map(([name]) => name);

it('takes whoever does nothing to the wizard, once', () => {
  open();
  wait(9_999);
  expect(opened()).toEqual([]);
  wait(30_000);
  expect(opened()).toEqual(['SignUpWizard']);
});

it('leaves the choice to whoever has made one', () => {
  open();
  wait(8_000);
  fireEvent.press(screen.getByTestId('signinBtn'));
  wait(30_000);
  expect(opened()).toEqual(['SignIn']);
});

it('holds the show while a link has opened another screen over it', () => {
  open();
  wait(3_500);
  cover(true);
  wait(30_000);
  cover(false);
  wait(6_499);
  expect(opened()).toEqual([]);
  wait(1);
  expect(opened()).toEqual(['SignUpWizard']);
});

it('tells on which slide a visitor joined', () => {
  open();
  wait(3_500);
  fireEvent.press(screen.getByTestId('signupBtn'));
  wait(30_000);
  expect(clickedJoin).toHaveBeenCalledWith({ origin: 'Welcome1' });
  expect(opened()).toEqual(['SignUpWizard']);
});

it('follows what was pressed before it was there, and the first press only', () => {
  const { unmount } = render(<FirstPicture isReplaced={false} />);
  fireEvent.press(screen.getByTestId('earlySigninBtn'));
  fireEvent.press(screen.getByTestId('earlySignupBtn'));
  unmount();
  open();
  expect(opened()).toEqual(['SignIn']);
  wait(30_000);
  open();
  expect(opened()).toEqual(['SignIn']);
});

it('keeps the first picture while a finger is on it', () => {
  const { rerender } = render(<FirstPicture isReplaced={false} />);
  fireEvent(screen.getByTestId('firstPicture'), 'touchStart');
  rerender(<FirstPicture isReplaced />);
  fireEvent(screen.getByTestId('firstPicture'), 'touchEnd');
  expect(screen.queryByTestId('firstPicture')).toBeNull();
});

it.each([
  [390, 844, 390],
  [360, 600, 310],
  [360, 480, 210],
  [600, 700, 450],
])('gives the clip of a slide %d wide in a window %d high %d points', (slideWidth, windowHeight, clipWidth) => {
  expect(getClipWidth(slideWidth, windowHeight)).toBe(clipWidth);
});
