import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

type Measured = (left: number, top: number, width: number, height: number) => void;
const measuredAs = (top: number, height: number) => (done: Measured) => done(0, top, 300, height);

it('ends where the keyboard begins, and shows the focused field above it', () => {
  const onShown = jest.spyOn(keyboard, 'onShown');
  render(<KeyboardAwareScrollView extraHeight={15} />);
  const page = screen.UNSAFE_getAllByType(View)[0];
  const scroller = screen.UNSAFE_getByType(ScrollView);

  // A screen of 700 points with a header of 80, and a keyboard from 400 on.
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenX: 0, screenY: 400, width: 300, height: 300 });
  page?.instance.measureInWindow.mockImplementation(measuredAs(80, 620));
  act(() => onShown.mock.lastCall?.[0]({ height: 300 }));
  const getRoomBelow = () => StyleSheet.flatten(page?.props.style).paddingBottom;
  expect(getRoomBelow()).toBe(300);

  // The screen itself may leave room for the keyboard, but only then.
  page?.instance.measureInWindow.mockImplementation(measuredAs(80, 320));
  if (page) fireEvent(page, 'layout');
  expect(getRoomBelow()).toBe(0);

  let field = measuredAs(500, 40);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockImplementation(() => ({ measureInWindow: field }) as never);
  const layOut = (height: number) => fireEvent(scroller, 'layout', { nativeEvent: { layout: { height } } });
  scroller.instance.getNativeScrollRef = () => ({ measureInWindow: measuredAs(80, 320) });
  scroller.instance.scrollTo = jest.fn();
  fireEvent.scroll(scroller, { nativeEvent: { contentOffset: { y: 100 } } });
  layOut(320);
  field = measuredAs(200, 40);
  layOut(320);
  expect(scroller.instance.scrollTo.mock.calls).toEqual([[{ y: 255, animated: true }]]);

  // A text whose end was in sight and grows by a line, and one that is written in its middle.
  const grow = (height: number) => fireEvent(scroller, 'contentSizeChange', 300, height);
  grow(900);
  scroller.instance.scrollTo.mockClear();
  field = measuredAs(100, 300);
  grow(920);
  field = measuredAs(100, 700);
  grow(940);
  expect(scroller.instance.scrollTo.mock.calls).toEqual([[{ y: 115, animated: true }]]);
});
