import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Options = { count: number; initial: number; width: number; isLocked: boolean };

const TURNING = 250;

/** Points a second: faster, a finger turns the page however short its way. */
const FLICK = 200;

/**
 * Pages side by side, turned by one finger. Strips of cards scroll by themselves (`Slider`); here the gesture is the
 * page's own, so that it can leave the touches to a picture that is being enlarged.
 */
export function usePages({ count, initial, width, isLocked }: Options) {
  const [current, setCurrent] = useState(initial);
  /** Counted in pages, so that a turn of the phone changes nothing. */
  const position = useSharedValue(initial);
  const last = count - 1;

  const swipe = Gesture.Pan()
    .enabled(!isLocked)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-20, 20])
    .onChange(({ changeX }) => {
      position.set(Math.min(Math.max(position.get() - changeX / width, 0), last));
    })
    .onEnd(({ velocityX }) => {
      const place = position.get();
      const isFlick = Math.abs(velocityX) > FLICK;
      const next = isFlick ? (velocityX < 0 ? Math.ceil(place) : Math.floor(place)) : Math.round(place);
      position.set(withTiming(next, { duration: TURNING }));
      scheduleOnRN(setCurrent, next);
    });

  return {
    current,
    swipe,
    lineStyle: useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] })),
  };
}
