import { clamp } from '@/core/collections';

/** The values that a slider's thumbs can take, by their place on the track: 0 to `last`. */
export function makeSliderScale({ min, max, options }: { min: number; max: number; options?: readonly number[] }) {
  const last = Math.max(options ? options.length - 1 : Math.floor(max - min), 0);
  const toPlace = (place: number) => clamp(Math.round(place), 0, last);
  return {
    last,
    valueAt: (place: number) => options?.[place] ?? min + place,
    placeOf: (value: number) => toPlace(options ? options.findLastIndex(option => option <= value) : value - min),
  };
}
