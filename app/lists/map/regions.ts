import type { Coordinates } from '@/core/records/common';
import type { MapRegion } from '@/platform/map/types';

/** In degrees: nearer than this a map shows nothing of what is around. */
const SMALLEST = 0.002;

/** From the smallest to the largest, and the middle between them. */
function getRange(numbers: number[]) {
  const [smallest, largest] = [Math.min(...numbers), Math.max(...numbers)];
  return { span: largest - smallest, middle: (smallest + largest) / 2 };
}

/** The region that shows all the places, with some room around them. */
export function getMapLocationFromEntities(places: readonly Coordinates[]): MapRegion {
  const east = getRange(places.map(([longitude]) => longitude));
  const north = getRange(places.map(([, latitude]) => latitude));
  return {
    longitude: east.middle,
    latitude: north.middle,
    longitudeDelta: Math.max(1.2 * east.span, SMALLEST),
    latitudeDelta: Math.max(1.6 * north.span, SMALLEST),
  };
}

type Place = {
  coordinates: Coordinates;
  region: MapRegion;
  /** Shares of the region that don't count, at its sides and above and below. */
  horizontalMargin?: number;
  verticalMargin?: number;
};

/** Whether a place lies well within what a map shows. */
export function isCoordinatesInMapRegion({
  coordinates: [longitude, latitude],
  region,
  horizontalMargin = 0.1,
  verticalMargin = 0.2,
}: Place) {
  const isWithin = (distance: number, delta: number, margin: number) => Math.abs(distance) < (delta * (1 - margin)) / 2;
  return (
    isWithin(longitude - region.longitude, region.longitudeDelta, horizontalMargin) &&
    isWithin(latitude - region.latitude, region.latitudeDelta, verticalMargin)
  );
}
