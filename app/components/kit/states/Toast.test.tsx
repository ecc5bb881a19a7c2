import { act, render } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { Toast } from './Toast';

let slides: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  slides = jest.spyOn(Animated, 'timing');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const targets = () => slides.mock.calls.map(([, { toValue }]) => toValue);

it('comes down for three seconds after an update, and tells when it is gone', () => {
  const onComplete = jest.fn();
  const toast = (showToast: boolean) => (
    <Toast showToast={showToast} toastBottomPosition={50} onComplete={onComplete} />
  );
  const { rerender } = render(toast(false));
  rerender(toast(true));
  wait(2900);
  expect(targets()).toEqual([50]);
  wait(500);
  expect(targets()).toEqual([50, 0]);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

it('stays out of sight when it is drawn as shown at first', () => {
  render(<Toast showToast />);
  wait(400);
  expect(targets()).toEqual([]);
});
