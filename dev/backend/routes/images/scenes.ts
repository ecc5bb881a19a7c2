import {
  armchair,
  artistPalette,
  bowl,
  briefcase,
  coins,
  foldedMap,
  giftBox,
  home,
  medicalHeart,
  members,
  mug,
  planeOverCloud,
  pram,
  scales,
  shop,
  stackOfBooks,
  toolbox,
  wineGlass,
} from '../../../art/drawing/objects';
import { cloud, confetti, heart, pottedPlant, shadow, skyline, tree } from '../../../art/drawing/scenery';
import { box, circle, put, shape } from '../../../art/drawing/svg';
import { shapes, type Scene } from '../../world/pictures';

const park = put(-34, 40, tree()) + put(0, 42, tree(), { scale: 1.3 }) + put(36, 40, tree(), { scale: 0.9 });

const things: Record<Scene, string> = {
  city: foldedMap,
  park,
  coffee: mug(),
  meal: bowl,
  wine: wineGlass(),
  work: briefcase,
  home,
  furniture: armchair,
  books: stackOfBooks,
  travel: planeOverCloud,
  tools: toolbox,
  party: put(-50, -50, confetti(100, 60, 30)) + put(0, 10, heart(), { scale: 2.6 }),
  gift: giftBox(),
  health: medicalHeart,
  law: scales,
  art: artistPalette,
  money: coins,
  children: pram,
  people: members,
  shop: shop(),
};

/** Where a thing stands; all others stand in the city. */
const surroundings: Partial<Record<Scene, typeof drawCity>> = {
  coffee: drawRoom,
  meal: drawRoom,
  wine: drawRoom,
  furniture: drawRoom,
  books: drawRoom,
  art: drawRoom,
  gift: drawRoom,
  health: drawRoom,
  money: drawRoom,
  park: drawHills,
  home: drawHills,
  children: drawHills,
  travel: drawHills,
};

type Weather = { sky: string; sun: string; houses: [string, string, string]; ground: string };

const weathers: Weather[] = [
  { sky: '#d8efff', sun: '#ffe08a', houses: ['#b9dcf5', '#c9e6fa', '#a9d2ef'], ground: '#8fdcc2' },
  { sky: '#ffe3d1', sun: '#ff9d7a', houses: ['#f5c3ab', '#fbd2bf', '#efb398'], ground: '#e59c7f' },
  { sky: '#e6e4fb', sun: '#ffffff', houses: ['#c6c2f0', '#d4d1f6', '#b6b1e8'], ground: '#9d97db' },
  { sky: '#d9f4ec', sun: '#ffd94d', houses: ['#b2e4d3', '#c4eedf', '#9fd9c6'], ground: '#5fc3a0' },
  { sky: '#fff3cc', sun: '#ffc800', houses: ['#f3dd97', '#f8e7b2', '#ecd07e'], ground: '#e0b94f' },
  { sky: '#32456b', sun: '#f5f0d0', houses: ['#42597f', '#4d668e', '#3a4f74'], ground: '#26375a' },
];

type Size = readonly [width: number, height: number];

type Frame = {
  width: number;
  height: number;
  /** Where the ground begins. */
  horizon: number;
  /** On which side the light stands, 1 or -1. */
  side: number;
};

const drawSky = ({ sky, sun }: Weather, { width, height, side }: Frame) =>
  box(0, 0, width, height, 0, sky) +
  circle(width * (0.5 + 0.32 * side), height * 0.21, 42, sun) +
  put(width * (0.5 - 0.3 * side), height * 0.27, cloud(), { scale: 1.7, opacity: 0.85 }) +
  put(width * (0.5 + 0.12 * side), height * 0.19, cloud(), { scale: 1.1, opacity: 0.7 });

const drawGround = ({ ground }: Weather, { width, height, horizon }: Frame, rise = 40) =>
  shape(`M0 ${horizon}Q${width / 2} ${horizon - rise} ${width} ${horizon}V${height}H0Z`, ground);

function drawCity(weather: Weather, frame: Frame) {
  const { width, horizon } = frame;
  const blocks = [-1, 1, 0].map(place =>
    put(width / 2 + place * 560, horizon + 10, skyline(weather.houses, weather.sky), { scale: 2.15 }),
  );
  return drawSky(weather, frame) + blocks.join('') + drawGround(weather, frame);
}

function drawHills(weather: Weather, frame: Frame) {
  const { width, height, horizon, side } = frame;
  const [near, , far] = weather.houses;
  const hill = (middle: number, top: number, fill: string) =>
    shape(`M${middle - width * 0.6} ${height}Q${middle} ${top} ${middle + width * 0.6} ${height}Z`, fill);
  return [
    drawSky(weather, frame),
    hill(width * (0.5 + 0.3 * side), height * 0.02, far),
    hill(width * (0.5 - 0.35 * side), height * 0.16, near),
    drawGround(weather, frame, -30),
    put(width * (0.5 - 0.38 * side), horizon + 18, tree(weather.ground), { scale: 1.5, opacity: 0.8 }),
    put(width * (0.5 + 0.42 * side), horizon + 8, tree(weather.ground), { scale: 1.1, opacity: 0.8 }),
  ].join('');
}

/** A table under a window. */
function drawRoom(weather: Weather, frame: Frame) {
  const { width, height, horizon, side } = frame;
  const [wall, light] = weather.houses;
  const [paneWidth, paneHeight] = [190, 200];
  const left = width * (0.5 - 0.27 * side) - paneWidth / 2;
  const top = horizon - paneHeight - 50;
  const bar = 8;
  return [
    box(0, 0, width, height, 0, wall),
    box(left - bar, top - bar, paneWidth + 2 * bar, paneHeight + 2 * bar, 6, '#ffffff'),
    box(left, top, paneWidth, paneHeight, 2, weather.sky),
    circle(left + paneWidth * 0.7, top + paneHeight * 0.3, 20, weather.sun),
    put(left + paneWidth * 0.32, top + paneHeight * 0.62, cloud(), { scale: 0.9, opacity: 0.85 }),
    box(left + paneWidth / 2 - bar / 2, top, bar, paneHeight, 0, '#ffffff'),
    box(width * (0.5 + 0.3 * side) - 46, top + 10, 92, 70, 5, light),
    put(width * (0.5 + 0.3 * side), top + 47, heart('#ffffff'), { scale: 1.6, opacity: 0.8 }),
    put(width * (0.5 + 0.39 * side), horizon + 6, pottedPlant('#ffffff'), { scale: 1.5 }),
    box(0, horizon, width, height - horizon, 0, weather.ground),
    box(0, horizon, width, 10, 0, '#ffffff', { opacity: 0.25 }),
  ].join('');
}

/** A thing in its surroundings, in the light that the variant gives. */
export function drawScene(scene: Scene, variant: number, [width, height]: Size = shapes.landscape) {
  const weather = weathers[variant % weathers.length] ?? weathers[0];
  if (!weather) return '';
  // The thing grows with the picture; the ground begins a quarter above the lower edge.
  const size = Math.sqrt((width * height) / 240_000);
  const frame = { width, height, horizon: height * 0.73, side: variant % 2 === 0 ? 1 : -1 };
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    (surroundings[scene] ?? drawCity)(weather, frame),
    put(width / 2, frame.horizon + 66 * size, shadow(260 * size)),
    put(width / 2, frame.horizon - 52 * size, things[scene], { scale: 2.5 * size }),
    '</svg>',
  ].join('');
}
