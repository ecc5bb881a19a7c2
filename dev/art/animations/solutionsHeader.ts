import sharp from 'sharp';

import { vardumColors } from '@/core/tokens/colors';

import { toOutlines } from './shapes';
import { white } from '../drawing/palette';
import { skyline } from '../drawing/scenery';
import { box, gradient, put } from '../drawing/svg';

type Point = [x: number, y: number];

const FRAMES = 200;
const canvas = { width: 375, height: 223 };
const picture = { width: 540, height: 304 };
/** The wave and the bubbles are drawn on a stage of their own. */
const stage = { w: 1920, h: 1080 };

/** [red, green, blue], from 0 to 1 */
const waterColor = [0.173, 0.38, 0.694];

const fixed = (k: unknown) => ({ a: 0, k });

const moving = (keyframes: { t: number; s: unknown[] }[]) => ({
  a: 1,
  k: keyframes.map((keyframe, index) =>
    index < keyframes.length - 1 ? { ...keyframe, i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } } : keyframe,
  ),
});

type Placement = { p?: object; a?: object; s?: object; r?: object; o?: object };

const place = ({ p, a, s, r, o }: Placement) => ({
  o: o ?? fixed(100),
  r: r ?? fixed(0),
  p: p ?? fixed([0, 0, 0]),
  a: a ?? fixed([0, 0, 0]),
  s: s ?? fixed([100, 100, 100]),
});

const paintedWith = (path: object) => [
  {
    ty: 'gr',
    it: [
      { ty: 'sh', ks: path },
      { ty: 'fl', c: fixed([...waterColor, 1]), o: fixed(100), r: 1 },
      { ty: 'tr', ...place({ p: fixed([0, 0]), a: fixed([0, 0]), s: fixed([100, 100]) }) },
    ],
  },
];

const timing = { ip: 0, op: FRAMES + 10, st: 0, sr: 1, ddd: 0, ao: 0, bm: 0 };

const STEP = 420;

/** Water from a wavy top, which begins at the given part of a turn, down to the foot of the stage. */
function wave(turn: number) {
  const tops = Array.from({ length: 8 }, (_, index): Point => {
    const height = 90 * Math.sin(index * 1.7 + turn * 2 * Math.PI);
    return [(index - 1) * STEP - 500, Math.round(stage.h / 2 + height)];
  });
  const corners: Point[] = [...tops, [2100, 1700], [-1000, 1700]];
  const handle = (index: number, side: number): Point => (index < tops.length ? [(side * STEP) / 2, 0] : [0, 0]);
  return {
    c: true,
    v: corners,
    i: corners.map((_, index) => handle(index, -1)),
    o: corners.map((_, index) => handle(index, 1)),
  };
}

const drops = [
  { x: 260, start: 0, rise: 710, radius: 56 },
  { x: 640, start: 22, rise: 520, radius: 38 },
  { x: 980, start: 8, rise: 640, radius: 46 },
  { x: 1330, start: 44, rise: 390, radius: 32 },
  { x: 1660, start: 30, rise: 580, radius: 50 },
];

const drop = ({ x, start, rise, radius }: (typeof drops)[number], index: number) => {
  const end = 207.7 - (44 - start);
  const [outline] = toOutlines(
    `M${-radius} 0A${radius} ${radius} 0 1 1 ${radius} 0A${radius} ${radius} 0 1 1 ${-radius} 0Z`,
  );
  return {
    ...timing,
    ind: index + 1,
    ty: 4,
    nm: `Drop_${index + 1}`,
    ks: place({
      p: moving([
        { t: start, s: [x, 760, 0] },
        { t: end, s: [x + 60, 760 - rise, 0] },
      ]),
      s: moving([
        { t: start, s: [100, 100, 100] },
        { t: end, s: [0, 0, 100] },
      ]),
    }),
    shapes: paintedWith(fixed(outline)),
  };
};

const middle = fixed([stage.w / 2, stage.h / 2, 0]);

/** Bubbles that set in later, seen in a mirror. */
const mirroredDrops = (ind: number, start: number, scale: number) => ({
  ...timing,
  ind,
  ty: 0,
  nm: 'Drops_2',
  refId: 'comp_1',
  ...stage,
  ks: place({ p: middle, a: middle, s: fixed([-scale, scale, 100]) }),
  ip: start,
  op: start + 208,
  st: start,
});

const water = {
  ...timing,
  ind: 3,
  ty: 4,
  nm: 'Main',
  ks: place({ p: middle, a: middle, r: fixed(-11.058), s: fixed([145, 145, 100]) }),
  shapes: paintedWith(moving([0, 50.05, 100.1, 150.15, 192.69].map((t, index) => ({ t, s: [wave(index / 4)] })))),
};

async function drawPicture() {
  const { width, height } = picture;
  const sky = gradient(
    [
      [0, vardumColors.blueberry, 1],
      [1, vardumColors.waterBlue, 1],
    ],
    'down',
  );
  const drawing =
    sky.define +
    box(0, 0, width, height, 0, sky.fill) +
    put(width / 2, 278, skyline([white, white, white], vardumColors.waterBlue), { scale: 1.5, opacity: 0.12 });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * width}" height="${2 * height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  const file = await sharp(Buffer.from(svg)).png({ palette: true, effort: 10, compressionLevel: 9 }).toBuffer();
  return `data:image/png;base64,${file.toString('base64')}`;
}

/** A town in the morning, over which a wave moves and bubbles rise. */
export async function drawSolutionsHeader() {
  const size = { w: 2 * picture.width, h: 2 * picture.height };
  return {
    v: '5.5.7',
    nm: '08-morning',
    fr: 25,
    ip: 0,
    op: FRAMES,
    w: canvas.width,
    h: canvas.height,
    ddd: 0,
    assets: [
      { id: 'image_0', ...size, u: '', p: await drawPicture(), e: 1 },
      { id: 'comp_0', layers: [mirroredDrops(1, -6.67, 103), mirroredDrops(2, 106.77, 117), water] },
      { id: 'comp_1', layers: drops.map(drop) },
    ],
    layers: [
      {
        ...timing,
        ind: 1,
        ty: 0,
        nm: 'Clouds 6',
        refId: 'comp_0',
        ...stage,
        ks: place({ p: fixed([100.5, 96.5, 0]), a: middle, s: fixed([29.083, 29.083, 100]), o: fixed(40) }),
        op: FRAMES + 1,
        bm: 2,
      },
      {
        ...timing,
        ind: 2,
        ty: 2,
        nm: 'bg.png',
        refId: 'image_0',
        ks: place({
          p: fixed([canvas.width / 2, canvas.height / 2, 0]),
          a: fixed([size.w / 2, size.h / 2, 0]),
          s: fixed([50, 50, 100]),
        }),
        op: FRAMES,
      },
    ],
    markers: [],
  };
}
