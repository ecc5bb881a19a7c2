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
import type { Scene } from '../../world/pictures';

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

type Weather = { sky: string; sun: string; houses: [string, string, string]; ground: string };

const weathers: Weather[] = [
  { sky: '#d8efff', sun: '#ffe08a', houses: ['#b9dcf5', '#c9e6fa', '#a9d2ef'], ground: '#8fdcc2' },
  { sky: '#ffe3d1', sun: '#ff9d7a', houses: ['#f5c3ab', '#fbd2bf', '#efb398'], ground: '#e59c7f' },
  { sky: '#e6e4fb', sun: '#ffffff', houses: ['#c6c2f0', '#d4d1f6', '#b6b1e8'], ground: '#9d97db' },
  { sky: '#d9f4ec', sun: '#ffd94d', houses: ['#b2e4d3', '#c4eedf', '#9fd9c6'], ground: '#5fc3a0' },
  { sky: '#fff3cc', sun: '#ffc800', houses: ['#f3dd97', '#f8e7b2', '#ecd07e'], ground: '#e0b94f' },
  { sky: '#32456b', sun: '#f5f0d0', houses: ['#42597f', '#4d668e', '#3a4f74'], ground: '#26375a' },
];

/** A thing before a city, 600 by 400, in the light that the variant gives. */
export function drawScene(scene: Scene, variant: number) {
  const weather = weathers[variant % weathers.length] ?? weathers[0];
  if (!weather) return '';
  const { sky, sun, houses, ground } = weather;
  const side = variant % 2 === 0 ? 1 : -1;
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400" viewBox="0 0 600 400">',
    box(0, 0, 600, 400, 0, sky),
    circle(300 + 190 * side, 84, 42, sun),
    put(300 - 180 * side, 110, cloud(), { scale: 1.7, opacity: 0.85 }),
    put(300 + 70 * side, 76, cloud(), { scale: 1.1, opacity: 0.7 }),
    put(300, 300, skyline(houses, sky), { scale: 2.15 }),
    shape('M0 290Q300 250 600 290V400H0Z', ground),
    put(300, 356, shadow(260)),
    put(300, 238, things[scene], { scale: 2.5 }),
    '</svg>',
  ].join('');
}
