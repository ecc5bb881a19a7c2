import svgpath from 'svgpath';

type Point = [number, number];

/** A closed outline in the animation format: its corners, and the handles of its curves relative to them. */
type Outline = { c: boolean; v: Point[]; i: Point[]; o: Point[] };

const round = (value: number) => Math.round(value * 10) / 10;
const minus = ([x, y]: Point, [originX, originY]: Point): Point => [round(x - originX), round(y - originY)];

/** The outlines of an SVG path. */
export function toOutlines(path: string): Outline[] {
  const outlines: Outline[] = [];
  let current: Outline | undefined;

  const addCorner = (outline: Outline, corner: Point, leaving?: Point, arriving?: Point) => {
    const last = outline.v.at(-1) ?? corner;
    if (leaving) outline.o[outline.v.length - 1] = minus(leaving, last);
    outline.v.push([round(corner[0]), round(corner[1])]);
    outline.i.push(arriving ? minus(arriving, corner) : [0, 0]);
    outline.o.push([0, 0]);
  };

  svgpath(path)
    .abs()
    .unarc()
    .unshort()
    .iterate((segment, _index, x, y) => {
      const [command, ...numbers] = segment;
      const [a = x, b = y, c = 0, d = 0, e = 0, f = 0] = numbers;
      if (command === 'M') {
        current = { c: false, v: [], i: [], o: [] };
        outlines.push(current);
        addCorner(current, [a, b]);
      } else if (!current) return;
      else if (command === 'L') addCorner(current, [a, b]);
      else if (command === 'H') addCorner(current, [a, y]);
      else if (command === 'V') addCorner(current, [x, a]);
      else if (command === 'C') addCorner(current, [e, f], [a, b], [c, d]);
      else if (command === 'Z') current.c = true;
      else throw new Error(`No outline can hold the path command "${command}"`);
    });
  return outlines;
}

type Keyframe = { t: number; s: number[] };

/** A value that eases from one keyframe to the next. */
const moving = (keyframes: Keyframe[]) => ({
  a: 1,
  k: keyframes.map((keyframe, index) =>
    index === keyframes.length - 1 ? keyframe : { ...keyframe, i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } },
  ),
});

const fixed = (value: number | number[]) => ({ a: 0, k: value });

/** Of "#rrggbb" or "rgba(r, g, b, 1)". */
const toColor = (color: string) => {
  const channels = color.startsWith('#')
    ? [1, 3, 5].map(start => parseInt(color.slice(start, start + 2), 16))
    : (color.match(/\d+/g) ?? []).slice(0, 3).map(Number);
  return channels.map(channel => round2(channel / 255));
};
const round2 = (value: number) => Math.round(value * 1000) / 1000;

export type Layer = {
  outlines: Outline[];
  color: string;
  /** Draws the outlines as lines of this width. */
  lineWidth?: number;
  opacity?: Keyframe[];
  /** In percent, around the middle. */
  scale?: Keyframe[];
};

/** The part of the drawing that is shown, and the number of frames. */
export type Frames = { left: number; top: number; width: number; height: number; count: number };

/** The part that holds all corners of the outlines, with room around them. */
export function frameAround(outlines: Outline[], margin: number) {
  const corners = outlines.flatMap(({ v }) => v);
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs) - margin, Math.min(...ys) - margin];
  return { left, top, width: Math.max(...xs) + margin - left, height: Math.max(...ys) + margin - top };
}

const toLayer = ({ left, top, width, height, count }: Frames) =>
  function toShapeLayer({ outlines, color, lineWidth, opacity, scale }: Layer, index: number) {
    const middle = [width / 2, height / 2, 0];
    const anchor = [left + width / 2, top + height / 2, 0];
    const paint = lineWidth
      ? { ty: 'st', c: fixed(toColor(color)), o: fixed(100), w: fixed(lineWidth), lc: 2, lj: 2 }
      : { ty: 'fl', c: fixed(toColor(color)), o: fixed(100), r: 1 };
    return {
      ddd: 0,
      ind: index + 1,
      ty: 4,
      sr: 1,
      ks: {
        o: opacity ? moving(opacity) : fixed(100),
        r: fixed(0),
        p: fixed(middle),
        a: fixed(anchor),
        s: scale ? moving(scale) : fixed([100, 100, 100]),
      },
      ao: 0,
      shapes: [
        {
          ty: 'gr',
          it: [
            ...outlines.map(outline => ({ ty: 'sh', ks: { a: 0, k: outline } })),
            paint,
            { ty: 'tr', p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0), o: fixed(100) },
          ],
        },
      ],
      ip: 0,
      op: count,
      st: 0,
      bm: 0,
    };
  };

/** A vector animation at 30 frames a second; the first layer lies on top. */
export const toAnimation = (frames: Frames, layers: Layer[]) => ({
  v: '5.5.7',
  fr: 30,
  ip: 0,
  op: frames.count,
  w: frames.width,
  h: frames.height,
  ddd: 0,
  assets: [],
  layers: layers.map(toLayer(frames)),
});
