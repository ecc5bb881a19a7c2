import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import { TextInput } from './TextInput';

const MARK = '\u200F';
const hebrew = 'שלום';

const field = () => screen.getByTestId('field');
const type = (text: string) => fireEvent.changeText(field(), text);

describe('reports', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  const onChange = jest.fn();
  const onChangeDebounced = jest.fn();
  beforeEach(() => void jest.clearAllMocks());

  const input = (value: string, debounceTime?: number) => (
    <TextInput testID="field" {...{ value, debounceTime, onChange, onChangeDebounced }} />
  );
  const pause = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

  it.each([undefined, 0])('each change at once and one pause after 100 ms, with a debounce time of %p', time => {
    render(input('', time));
    ['a', 'ab', 'abc'].forEach(text => {
      pause(90);
      type(text);
    });
    expect(onChange.mock.calls).toEqual([['a'], ['ab'], ['abc']]);
    pause(99);
    expect(onChangeDebounced).not.toHaveBeenCalled();
    pause(1);
    expect(onChangeDebounced.mock.calls).toEqual([['abc']]);
  });

  it('an emptied field at once, and drops the pause', () => {
    render(input('a'));
    type('ab');
    type('');
    pause(200);
    expect(onChangeDebounced.mock.calls).toEqual([['']]);
  });

  it('null when the owner empties the value, once', () => {
    const { rerender } = render(input('abc'));
    type('abcd');
    rerender(input(''));
    rerender(input(''));
    pause(200);
    expect(onChange.mock.calls).toEqual([['abcd'], [null]]);
    expect(onChangeDebounced.mock.calls).toEqual([[null]]);
  });

  it('the pause to the receiver of the moment, and to none when the field is gone', () => {
    const { rerender, unmount } = render(input(''));
    const later = jest.fn();
    type('a');
    rerender(<TextInput testID="field" value="a" onChangeDebounced={later} />);
    pause(100);
    expect(later).toHaveBeenCalledWith('a');
    type('ab');
    unmount();
    pause(100);
    expect(later).toHaveBeenCalledTimes(1);
    expect(onChangeDebounced).not.toHaveBeenCalled();
  });

  it('texts without right-to-left marks, which it shows in front of a Hebrew text', () => {
    render(input(hebrew));
    expect(field().props.value).toBe(MARK + hebrew);
    type(`${MARK}של${MARK}וםא`);
    expect(onChange).toHaveBeenCalledWith('שלוםא');
  });
});

it('writes nothing before a Hebrew word where the keyboard would begin it anew', () => {
  const replaced = jest.replaceProperty(keyboard, 'letsWriteBefore', false);
  render(<TextInput testID="field" value={hebrew} />);
  replaced.restore();
  expect(field().props.value).toBe(hebrew);
});

const styleOf = (): TextStyle => StyleSheet.flatten(field().props.style);

it.each([
  ['a Hebrew placeholder', { placeholder: hebrew, value: '' }, 'right'],
  ['an English value over a Hebrew placeholder', { placeholder: hebrew, value: 'Dana' }, 'left'],
  ['a Hebrew text that is forced', { value: hebrew, forceLTR: true }, 'left'],
])('aligns %s', (_name, props, textAlign) => {
  render(<TextInput testID="field" {...props} />);
  expect(styleOf()).toMatchObject({ textAlign });
});

it.each([
  [{ paddingRight: 20 }, 'Dana', { paddingEnd: 21 }],
  [{ padding: 10 }, 'Dana', { paddingEnd: 1 }],
  [{ paddingLeft: 12, paddingRight: 30 }, hebrew, { paddingLeft: 13, paddingRight: 30 }],
])('keeps room at the end of the text while it is focused: %j', (inputStyle, value, expected) => {
  const onBlur = jest.fn();
  const focused = { borderWidth: 2 };
  render(<TextInput testID="field" {...{ value, inputStyle, onBlur }} containerFocusStyle={focused} />);
  const before = styleOf();
  fireEvent(field(), 'focus');
  expect(styleOf()).toMatchObject(expected);
  expect(screen.root).toHaveStyle(focused);
  fireEvent(field(), 'blur');
  expect(onBlur).toHaveBeenCalledTimes(1);
  expect(styleOf()).toEqual(before);
  expect(screen.root).not.toHaveStyle(focused);
});

test('an amount counts in the digits of any keyboard, a text keeps them', () => {
  const onChange = jest.fn();
  const { rerender } = render(<TextInput testID="field" keyboardType="numeric" onChange={onChange} />);
  fireEvent.changeText(screen.getByTestId('field'), '١٢٠٫٥');
  rerender(<TextInput testID="field" onChange={onChange} />);
  fireEvent.changeText(screen.getByTestId('field'), '١٢٠');
  expect(onChange.mock.calls).toEqual([['120.5'], ['١٢٠']]);
});
