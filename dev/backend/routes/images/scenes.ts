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
import { cloud, confetti, heart, shadow, skyline, tree } from '../../../art/drawing/scenery';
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

type Size = readonly [width: number, height: number];

type Weather = { sky: string; sun: string; houses: [string, string, string]; ground: string };

const weathers: Weather[] = [
  { sky: '#d8efff', sun: '#ffe08a', houses: ['#b9dcf5', '#c9e6fa', '#a9d2ef'], ground: '#8fdcc2' },
  { sky: '#ffe3d1', sun: '#ff9d7a', houses: ['#f5c3ab', '#fbd2bf', '#efb398'], ground: '#e59c7f' },
  { sky: '#e6e4fb', sun: '#ffffff', houses: ['#c6c2f0', '#d4d1f6', '#b6b1e8'], ground: '#9d97db' },
  { sky: '#d9f4ec', sun: '#ffd94d', houses: ['#b2e4d3', '#c4eedf', '#9fd9c6'], ground: '#5fc3a0' },
  { sky: '#fff3cc', sun: '#ffc800', houses: ['#f3dd97', '#f8e7b2', '#ecd07e'], ground: '#e0b94f' },
  { sky: '#32456b', sun: '#f5f0d0', houses: ['#42597f', '#4d668e', '#3a4f74'], ground: '#26375a' },
];

/** A thing before a city, in the light that the variant gives. */
export function drawScene(scene: Scene, variant: number, [width, height]: Size = shapes.landscape) {
  const weather = weathers[variant % weathers.length] ?? weathers[0];
  if (!weather) return '';
  const { sky, sun, houses, ground } = weather;
  const side = variant % 2 === 0 ? 1 : -1;
  const middle = width / 2;
  // The thing grows with the picture; the horizon stays a quarter above the lower edge.
  const size = Math.sqrt((width * height) / 240_000);
  const horizon = height * 0.73;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    box(0, 0, width, height, 0, sky),
    circle(middle + width * 0.32 * side, height * 0.21, 42 * size, sun),
    put(middle - width * 0.3 * side, height * 0.27, cloud(), { scale: 1.7 * size, opacity: 0.85 }),
    put(middle + width * 0.12 * side, height * 0.19, cloud(), { scale: 1.1 * size, opacity: 0.7 }),
    ...[-1, 1, 0].map(place => put(middle + place * 560, horizon + 10, skyline(houses, sky), { scale: 2.15 })),
    shape(`M0 ${horizon}Q${middle} ${horizon - 40} ${width} ${horizon}V${height}H0Z`, ground),
    put(middle, horizon + 66 * size, shadow(260 * size)),
    put(middle, horizon - 52 * size, things[scene], { scale: 2.5 * size }),
    '</svg>',
  ].join('');
}
