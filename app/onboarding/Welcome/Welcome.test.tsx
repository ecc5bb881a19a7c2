import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import { Welcome } from './Welcome';
import { getClipWidth } from '../kit/WelcomeSlideVideo';

jest.useFakeTimers();

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const clickedJoin = jest.spyOn(analytics.actionEvents, 'onboardingClickedJoinNow');

const isFocused = jest.fn(() => true);
const navigation: Partial<ComponentProps<typeof Welcome>['navigation']> = { isFocused };

beforeEach(() => {
  navigate.mockClear();
  render(
    <Welcome navigation={Object.assign(Object.create(null), navigation)} route={{ key: '', name: '', params: {} }} />,
  );
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const opened = () => navigate.mock.calls.map(([name]) => name);

it('takes whoever does nothing to the wizard, once', () => {
  wait(9_999);
  expect(opened()).toEqual([]);
  wait(30_000);
  expect(opened()).toEqual(['SignUpWizard']);
});

it('leaves the choice to whoever has made one', () => {
  wait(8_000);
  fireEvent.press(screen.getByTestId('signinBtn'));
  wait(30_000);
  expect(opened()).toEqual(['SignIn']);
});

it('stays beneath a screen that a link has opened over it', () => {
  isFocused.mockReturnValueOnce(false);
  wait(30_000);
  expect(opened()).toEqual([]);
});

it('tells on which slide a visitor joined', () => {
  wait(3_500);
  fireEvent.press(screen.getByTestId('signupBtn'));
  wait(30_000);
  expect(clickedJoin).toHaveBeenCalledWith({ origin: 'Welcome1' });
  expect(opened()).toEqual(['SignUpWizard']);
});

it.each([
  [390, 844, 390],
  [360, 600, 310],
  [360, 480, 210],
  [600, 700, 450],
])('gives the clip of a slide %d wide in a window %d high %d points', (slideWidth, windowHeight, clipWidth) => {
  expect(getClipWidth(slideWidth, windowHeight)).toBe(clipWidth);
});
