import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { getMiddle, getReach, keepInFrame, zoomUnderFingers, type Place, type Point, type Size } from './zoomGeometry';

type Options = {
  min: number;
  max: number;
  /** Of the picture, until it has loaded and tells its own. */
  ratio: number;
};

const nowhere: Point = { x: 0, y: 0 };

/** Lets two fingers enlarge a picture, one finger move it then, and a double tap do either at once. */
export function useZoom({ min, max, ratio }: Options) {
  const [isEnlarged, setIsEnlarged] = useState(false);
  const frame = useSharedValue<Size>({ width: 0, height: 0 });
  const shape = useSharedValue(ratio);

  const zoom = useSharedValue(min);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const zoomAtStart = useSharedValue(min);
  const fingers = useSharedValue(nowhere);
  const lastFingers = useSharedValue(nowhere);

  const getPlace = (): Place => {
    'worklet';
    return { zoom: zoom.get(), x: x.get(), y: y.get() };
  };
  const put = (next: Place) => {
    'worklet';
    const place = keepInFrame(next, shape.get(), frame.get());
    zoom.set(place.zoom);
    x.set(place.x);
    y.set(place.y);
  };
  const glideTo = (next: Place) => {
    'worklet';
    const place = keepInFrame(next, shape.get(), frame.get());
    zoom.set(withTiming(place.zoom));
    x.set(withTiming(place.x));
    y.set(withTiming(place.y));
  };
  useAnimatedReaction(
    () => zoom.get() > min,
    (next, last) => {
      if (last !== null && next !== last) scheduleOnRN(setIsEnlarged, next);
    },
  );

  const pinch = Gesture.Pinch()
    .onTouchesMove(({ allTouches }) => {
      if (allTouches.length > 1) fingers.set(getMiddle(allTouches, frame.get()));
    })
    .onStart(() => {
      zoomAtStart.set(zoom.get());
      lastFingers.set(fingers.get());
    })
    .onUpdate(({ scale }) => {
      const next = Math.min(Math.max(zoomAtStart.get() * scale, min), max);
      put(zoomUnderFingers(getPlace(), next, lastFingers.get(), fingers.get()));
      lastFingers.set(fingers.get());
    })
    .onEnd(() => {
      // Hardly enlarged is not enlarged: else the next swipe would seem to do nothing.
      if (zoom.get() < 1.1 * min) glideTo({ ...nowhere, zoom: min });
    });

  const drag = Gesture.Pan()
    .enabled(isEnlarged)
    .maxPointers(1)
    .onBegin(() => {
      cancelAnimation(x);
      cancelAnimation(y);
    })
    .onChange(({ changeX, changeY }) => put({ zoom: zoom.get(), x: x.get() + changeX, y: y.get() + changeY }))
    .onEnd(({ velocityX, velocityY }) => {
      const reach = getReach(zoom.get(), shape.get(), frame.get());
      x.set(withDecay({ velocity: velocityX, clamp: [-reach.x, reach.x] }));
      y.set(withDecay({ velocity: velocityY, clamp: [-reach.y, reach.y] }));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(300)
    .onEnd(tap => {
      const finger = getMiddle([tap], frame.get());
      glideTo(zoom.get() > min ? { ...nowhere, zoom: min } : zoomUnderFingers(getPlace(), max, finger, finger));
    });

  return {
    isEnlarged,
    gesture: Gesture.Race(pinch, drag, doubleTap),
    style: useAnimatedStyle(() => ({
      transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: zoom.get() }],
    })),
    measureFrame: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      frame.set({ width, height });
      // A turned phone shows the whole picture again.
      zoom.set(min);
      x.set(0);
      y.set(0);
    },
    setRatio: (loadedRatio: number) => shape.set(loadedRatio),
  };
}
