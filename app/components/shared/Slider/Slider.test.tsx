import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView, Text } from 'react-native';

import { Slider, type SlideInputs } from './Slider';

jest.useFakeTimers();

let slides: SlideInputs;
const draw = (props: Partial<ComponentProps<typeof Slider>> = {}) => (
  <Slider numberOfSlides={3} sliderWidth={300} {...props}>
    {inputs => {
      slides = inputs;
      return <Text>Slides</Text>;
    }}
  </Slider>
);

const line = () => screen.UNSAFE_getByType(ScrollView).props;
const at = (x: number) => ({ nativeEvent: { contentOffset: { x } } });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const swipeTo = (x: number) => {
  act(() => line().onScrollBeginDrag());
  act(() => line().onScrollEndDrag(at(x - 10)));
  act(() => line().onMomentumScrollEnd(at(x)));
};

it('goes on by itself, waits anew after a swipe, and stops at the last slide', () => {
  const onScrollToSlide = jest.fn();
  render(draw({ autoPlay: true, numberOfSlides: 4, onScrollToSlide }));
  wait(3500);
  expect(slides).toMatchObject({ currentSlide: 1, position: 300 });

  wait(3000);
  swipeTo(600);
  expect(slides).toMatchObject({ currentSlide: 2, isScrolling: false });
  wait(3499);
  expect(slides.currentSlide).toBe(2);
  wait(1);
  wait(20000);
  expect(slides.currentSlide).toBe(3);
  expect(onScrollToSlide.mock.calls).toEqual([[1], [3]]);
});

it('holds still under the finger, and is free again after a drag that leads nowhere', () => {
  render(draw({ autoPlay: true }));
  act(() => line().onScrollBeginDrag());
  wait(10000);
  expect(slides).toMatchObject({ currentSlide: 0, isScrolling: true });
  act(() => line().onScrollEndDrag(at(0)));
  wait(3500);
  expect(slides.currentSlide).toBe(1);
});

it('keeps the slide in front when its width changes', () => {
  const { rerender } = render(draw({ initialSlide: 2 }));
  expect(slides).toMatchObject({ position: 600, currentSlide: 2 });
  rerender(draw({ sliderWidth: 500 }));
  expect(slides).toMatchObject({ position: 1000, currentSlide: 2, width: 500 });
});

it('counts slides with gaps between them', () => {
  render(draw({ sliderWidth: 210, slidePadding: 15 }));
  expect(line().snapToInterval).toBe(225);
  swipeTo(225);
  expect(slides).toMatchObject({ currentSlide: 1, marginRight: 15 });
});
