import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, View } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import { enhanceWithLayoutAnimations, type LayoutAnimationsProps } from './enhanceWithLayoutAnimations';

jest.useFakeTimers();
// A driver beside the script would leave the values here as they were.
jest.mock('@/components/kit/nativeDriver', () => ({ hasNativeDriver: false }));

let show: (keyboard: { height: number }) => void;
let hide: () => void;
jest.spyOn(keyboard, 'onShown').mockImplementation(listener => {
  show = listener;
  return () => {};
});
jest.spyOn(keyboard, 'onHidden').mockImplementation(listener => {
  hide = listener;
  return () => {};
});

const Form = enhanceWithLayoutAnimations({ initialMediaOpacity: 0 })(({ animationUtils }: LayoutAnimationsProps) => {
  const { messureMediaComponent, mediaOpacity, contentY, btnY } = animationUtils;
  const transform = [{ translateY: contentY }, { translateY: btnY }];
  return (
    <Animated.View testID="form" style={{ opacity: mediaOpacity, transform }}>
      <View testID="media" onLayout={messureMediaComponent} />
    </Animated.View>
  );
});

const read = () => {
  const { opacity, transform } = screen.getByTestId('form').props.style;
  return [opacity, ...transform.map(({ translateY }: { translateY: number }) => translateY)];
};

it('gives the place of the media to the content while the keyboard is up', () => {
  const settle = (change: () => void) => {
    act(change);
    act(() => jest.advanceTimersByTime(1000));
    return read();
  };
  render(<Form />);
  expect(settle(() => {})).toEqual([1, 0, 0]);
  // A screen without media has no place to give.
  expect(settle(() => show({ height: 300 }))).toEqual([0, 0, -300]);
  expect(settle(hide)).toEqual([1, 0, 0]);

  fireEvent(screen.getByTestId('media'), 'layout', { nativeEvent: { layout: { height: 208 } } });
  expect(settle(() => show({ height: 300 }))).toEqual([0, -200, -300]);
  expect(settle(() => show({ height: 340 }))).toEqual([0, -200, -340]);
});
