import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';

import { clamp } from '@/core/collections';
import { castShadow, vardumColors } from '@/core/tokens';

import { makeSliderScale } from './sliderScale';

type Props = {
  /** What each thumb sets, for whoever hears it. */
  names: readonly string[];
  min?: number;
  max?: number;
  /** The only values that the thumbs can take, in rising order. */
  optionsArray?: readonly number[];
  currentMin?: number;
  currentMax?: number;
  /** Two thumbs, for a range. */
  enabledTwo?: boolean;
  /** Told at every step of a thumb; the thumb follows when the owner passes the value back. */
  onValuesChange: (values: number[]) => void;
  color?: string;
  /** How far the slider's surroundings stand off the sides of the screen. */
  screenPadding?: number;
};

/** Chooses a number, or a range, on a track. */
export function MultiSlider({
  names,
  min = 0,
  max = 0,
  optionsArray,
  currentMin = min,
  currentMax = max,
  enabledTwo = false,
  onValuesChange,
  color = vardumColors.green,
  screenPadding = 0,
}: Props) {
  const length = useWindowDimensions().width - 2 * (15 + screenPadding);
  const { last, valueAt, placeOf } = makeSliderScale({ min, max, options: optionsArray });
  const stepLength = length / Math.max(last, 1);

  const places = (enabledTwo ? [currentMin, currentMax] : [currentMin]).map(placeOf);
  const [firstPlace = 0, secondPlace = last] = places;

  const thumbs = places.map((place, index) => {
    // Thumbs keep a step apart, so that each can be taken hold of.
    const lowest = index === 0 ? 0 : Math.min(firstPlace + 1, last);
    const highest = enabledTwo && index === 0 ? Math.max(secondPlace - 1, 0) : last;
    const moveTo = (next: number) => {
      const reached = clamp(next, lowest, highest);
      if (reached !== place) onValuesChange(places.map((other, at) => valueAt(at === index ? reached : other)));
    };
    // The second lies over the first, except at the far end, where only the first has room to move.
    const isOnTop = index === 0 && secondPlace === last;
    return (
      <Thumb
        key={index}
        name={names[index]}
        place={place}
        stepLength={stepLength}
        color={color}
        isOnTop={isOnTop}
        value={valueAt(place)}
        min={valueAt(lowest)}
        max={valueAt(highest)}
        onMove={moveTo}
      />
    );
  });

  const selected = enabledTwo
    ? { left: firstPlace * stepLength, width: (secondPlace - firstPlace) * stepLength }
    : { left: 0, width: firstPlace * stepLength };
  return (
    <GestureHandlerRootView style={[styles.slider, { width: length }]}>
      <View style={styles.track}>
        <View style={[styles.selected, selected, { backgroundColor: color }]} />
      </View>
      {thumbs}
    </GestureHandlerRootView>
  );
}

type ThumbProps = {
  name?: string;
  place: number;
  stepLength: number;
  color: string;
  isOnTop: boolean;
  value: number;
  min: number;
  max: number;
  onMove: (place: number) => void;
};

type KeyPress = { key?: string; preventDefault?: () => void };

const keySteps = new Map([
  ['ArrowRight', 1],
  ['ArrowUp', 1],
  ['ArrowLeft', -1],
  ['ArrowDown', -1],
  ['PageUp', 10],
  ['PageDown', -10],
  ['Home', -Infinity],
  ['End', Infinity],
]);

function Thumb({ name, place, stepLength, color, isOnTop, value, min, max, onMove }: ThumbProps) {
  const [grabbedAt, setGrabbedAt] = useState<number>();
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-3, 3])
    .hitSlop(10)
    .onStart(() => setGrabbedAt(place))
    .onUpdate(({ translationX }) => {
      if (grabbedAt !== undefined) onMove(grabbedAt + Math.round(translationX / stepLength));
    })
    .onFinalize(() => setGrabbedAt(undefined));

  const keys = {
    onKeyDown: (event: KeyPress) => {
      const steps = keySteps.get(event.key ?? '');
      if (steps === undefined) return;
      event.preventDefault?.();
      onMove(place + steps);
    },
  };
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View
        {...keys}
        accessible
        role="slider"
        aria-label={name}
        tabIndex={0}
        aria-valuenow={value}
        aria-valuemin={min}
        aria-valuemax={max}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => onMove(place + (nativeEvent.actionName === 'increment' ? 1 : -1))}
        style={[
          styles.thumb,
          { left: place * stepLength - THUMB / 2, backgroundColor: color, zIndex: isOnTop ? 1 : 0 },
        ]}
      />
    </GestureDetector>
  );
}

const THUMB = 30;
const TRACK = 5;
const HEIGHT = 50;

const styles = StyleSheet.create({
  slider: { height: HEIGHT, justifyContent: 'center' },
  track: { height: TRACK, backgroundColor: vardumColors.b90 },
  selected: { position: 'absolute', height: TRACK },
  thumb: {
    position: 'absolute',
    top: (HEIGHT - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    ...castShadow(vardumColors.boxShadow, 5, 10),
  },
});
