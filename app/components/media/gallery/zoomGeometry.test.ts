import { keepInFrame, zoomUnderFingers } from './zoomGeometry';

const frame = { width: 360, height: 640 };

it.each([
  ['a whole picture stays where it is', { zoom: 1, x: 80, y: 90 }, 1, { zoom: 1, x: 0, y: 0 }],
  ['an enlarged one moves up to its edges', { zoom: 2, x: 500, y: -500 }, 1, { zoom: 2, x: 180, y: -40 }],
  ['a wide one moves aside only', { zoom: 2, x: -500, y: 500 }, 3, { zoom: 2, x: -180, y: 0 }],
])('%s', (_, place, ratio, expected) => {
  expect(keepInFrame(place, ratio, frame)).toEqual(expected);
});

it('keeps under the fingers what lay there', () => {
  const place = { zoom: 1.2, x: 30, y: -20 };
  const before = { x: 70, y: 40 };
  const now = { x: 50, y: 60 };
  const next = zoomUnderFingers(place, 2, before, now);
  const partUnder = (at: typeof before, { zoom, x, y }: typeof place) => [(at.x - x) / zoom, (at.y - y) / zoom];
  partUnder(now, next).forEach((part, axis) => expect(part).toBeCloseTo(partUnder(before, place)[axis] ?? NaN));
});
