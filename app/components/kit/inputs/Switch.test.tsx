import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Switch } from './Switch';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const tap = () => fireEvent.press(screen.getByRole('switch'));

it('tells the new state when the thumb has arrived, once for two quick taps', () => {
  const onChange = jest.fn();
  const onPress = jest.fn();
  render(<Switch onChange={onChange} onPress={onPress} />);
  tap();
  wait(100);
  tap();
  wait(150);
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(onChange).not.toHaveBeenCalled();
  wait(100);
  expect(onChange.mock.calls).toEqual([[true]]);
  tap();
  wait(300);
  expect(onChange.mock.calls).toEqual([[true], [false]]);
});

it('keeps its own state, and reports nothing once it is gone', () => {
  const onChange = jest.fn();
  const { rerender, unmount } = render(<Switch active onChange={onChange} />);
  rerender(<Switch active={false} onChange={onChange} />);
  expect(screen.getByRole('switch')).toBeChecked();
  tap();
  unmount();
  wait(300);
  expect(onChange).not.toHaveBeenCalled();
});

it('ignores taps while it is not enabled', () => {
  const onPress = jest.fn();
  render(<Switch enableSwitch={false} onChange={jest.fn()} onPress={onPress} />);
  tap();
  expect(onPress).not.toHaveBeenCalled();
});
