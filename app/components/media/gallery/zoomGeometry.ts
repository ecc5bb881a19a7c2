// Runs beside the script, with the gestures.

export type Size = { width: number; height: number };

export type Point = { x: number; y: number };

/** How large a picture stands in its frame, and where its middle lies, seen from the frame's middle. */
export type Place = Point & { zoom: number };

const limit = (value: number, reach: number) => {
  'worklet';
  return Math.min(Math.max(value, -reach), reach);
};

/** How far the middle may lie aside, so that no edge of an enlarged picture comes away from the frame's. */
export function getReach(zoom: number, ratio: number, frame: Size): Point {
  'worklet';
  const width = Math.min(frame.width, frame.height * ratio);
  return {
    x: Math.max(0, (width * zoom - frame.width) / 2),
    y: Math.max(0, ((width / ratio) * zoom - frame.height) / 2),
  };
}

export function keepInFrame({ zoom, x, y }: Place, ratio: number, frame: Size): Place {
  'worklet';
  const reach = getReach(zoom, ratio, frame);
  return { zoom, x: limit(x, reach.x), y: limit(y, reach.y) };
}

/** What lay under the fingers stays under them, while they spread and move. */
export function zoomUnderFingers(place: Place, zoom: number, before: Point, now: Point): Place {
  'worklet';
  const growth = zoom / place.zoom;
  return { zoom, x: now.x - growth * (before.x - place.x), y: now.y - growth * (before.y - place.y) };
}

/** Between all fingers, seen from the frame's middle. */
export function getMiddle(fingers: Point[], frame: Size): Point {
  'worklet';
  const sum = { x: 0, y: 0 };
  for (const { x, y } of fingers) {
    sum.x += x;
    sum.y += y;
  }
  return { x: sum.x / fingers.length - frame.width / 2, y: sum.y / fingers.length - frame.height / 2 };
}
