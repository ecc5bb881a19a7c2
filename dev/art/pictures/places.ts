import { type Pictures, picture } from './picture';
import { shop } from '../drawing/objects';
import {
  blue,
  deepGreen,
  deepViolet,
  green,
  ink,
  paleBlue,
  paleGreen,
  red,
  violet,
  white,
  yellow,
} from '../drawing/palette';
import {
  airliner,
  building,
  cloud,
  globe,
  heart,
  paperPlane,
  pin,
  skyline,
  sparkle,
  star,
  tree,
} from '../drawing/scenery';
import { box, circle, dashes, line, put, shape } from '../drawing/svg';

/** A street at dusk, 375 wide, standing on its origin; light windows, trees and a path. */
const street = (walls: [string, string, string], ground: string) =>
  put(188, 0, skyline(walls, '#ffe9a8'), { scale: 1.35 }) +
  [24, 96, 176, 262, 344]
    .map((x, index) => put(x, 6, tree(green, deepGreen), { scale: index % 2 ? 0.72 : 0.92 }))
    .join('') +
  shape('M0 0Q188-14 375 0V120H0Z', ground);

const dusk: [string, string, string] = ['#2f7f86', '#286f7a', '#3a9092'];

/** Small picture of the own neighbourhood; a name in white stands over its lower part. */
const hoodCard = picture(
  100,
  110,
  box(0, 0, 100, 110, 0, '#3fa7a5'),
  circle(76, 26, 11, '#ffe08a'),
  put(24, 30, cloud(), { scale: 0.4, opacity: 0.6 }),
  put(18, 78, building({ width: 26, height: 36, wall: '#2f7f86', window: '#ffe9a8', roof: 'gable' })),
  put(48, 78, building({ width: 24, height: 50, wall: '#286f7a', window: '#ffe9a8' })),
  put(79, 78, building({ width: 28, height: 32, wall: '#35888c', window: '#ffe9a8', roof: 'gable' })),
  box(0, 76, 100, 34, 0, '#1f5c66'),
  put(48, 24, pin(red), { scale: 0.62 }),
);

export const places: Pictures = {
  'neighborhood/no_hood3x.png': hoodCard,
  'profile/hood.png': hoodCard,
  'profile/other.png': picture(
    100,
    110,
    box(0, 0, 100, 110, 0, '#8d95ee'),
    circle(84, 12, 34, white, { opacity: 0.14 }),
    circle(10, 96, 40, white, { opacity: 0.1 }),
    put(30, 36, star('#ffe08a'), { scale: 1.3, turn: -10 }),
    put(68, 34, heart('#ff8b98'), { scale: 1.25, turn: 10 }),
    put(50, 60, sparkle(white), { scale: 0.9 }),
    box(0, 76, 100, 34, 0, '#6b73d8'),
  ),
  // Fills the screen; white texts and buttons stand on its middle and its foot.
  'neighborhood/no_hood_view2x.png': picture(
    375,
    812,
    box(0, 0, 375, 812, 0, '#2b8f8a'),
    shape('M0 0H375V250Q188 330 0 250Z', '#2f9a94'),
    shape('M0 0H375V120Q188 190 0 120Z', '#36a59d'),
    circle(296, 104, 34, '#ffe08a'),
    put(70, 108, cloud(), { scale: 1.1, opacity: 0.5 }),
    put(230, 188, cloud(), { scale: 0.9, opacity: 0.35 }),
    put(188, 640, skyline(['#257d7c', '#257d7c', '#257d7c'], '#2f9a94'), { scale: 1.5, opacity: 0.75 }),
    put(0, 690, street(dusk, '#1f5c66')),
    box(0, 770, 375, 42, 0, '#1f5c66'),
  ),
  'neighborhood/hood_default2x.png': picture(
    375,
    290,
    box(0, 0, 375, 290, 0, '#3498a0'),
    shape('M0 0H375V110Q188 170 0 110Z', '#3fa7a5'),
    circle(318, 62, 24, '#ffe08a'),
    put(58, 74, cloud(), { scale: 0.9, opacity: 0.5 }),
    put(224, 52, cloud(), { scale: 0.7, opacity: 0.4 }),
    put(0, 258, street(dusk, '#1f5c66')),
    box(0, 0, 375, 290, 0, ink, { opacity: 0.14 }),
  ),
  'page/globePlaceholder.png': picture(
    375,
    280,
    box(0, 0, 375, 280, 0, paleBlue),
    put(58, 84, cloud(), { scale: 1.1 }),
    put(318, 120, cloud(), { scale: 0.9 }),
    put(188, 150, globe(), { scale: 1.6 }),
    dashes('M84 176C110 60 262 52 300 162', blue, 2.5, 0.1, 8),
    put(236, 82, airliner(violet, deepViolet), { scale: 0.85, turn: 112 }),
    put(162, 124, pin(red), { scale: 1.05 }),
    put(222, 172, pin(yellow), { scale: 0.9 }),
  ),
  'page/imagePlaceholder.png': picture(
    375,
    280,
    box(0, 0, 375, 280, 0, paleGreen),
    put(56, 78, cloud(), { scale: 1 }),
    put(322, 96, cloud(), { scale: 0.85 }),
    put(188, 196, skyline(['#bfeadd', '#c9eee3', '#b3e5d6'], paleGreen), { scale: 1.34 }),
    shape('M0 196H375V280H0Z', '#c3ecdf'),
    put(188, 146, shop('#3f4c8c'), { scale: 1.15 }),
    put(112, 197, tree(), { scale: 0.95 }),
    put(266, 197, tree(), { scale: 0.8 }),
  ),
  'profile/image_placeholder.jpg': picture(
    375,
    400,
    box(0, 0, 375, 400, 0, '#8fb6c9'),
    shape('M0 0H375V170Q188 236 0 170Z', '#9cc1d2'),
    put(70, 128, cloud(), { scale: 1.1, opacity: 0.6 }),
    put(300, 164, cloud(), { scale: 0.9, opacity: 0.5 }),
    put(188, 330, skyline(['#7ba5ba', '#7099af', '#86afc2'], '#a9cbd9'), { scale: 1.36 }),
    shape('M0 326Q188 308 375 330V400H0Z', '#5f879c'),
    line('M96 96C150 60 210 92 250 70', white, 2.5, { opacity: 0.6 }),
    put(272, 62, paperPlane(), { scale: 0.9, turn: -10 }),
  ),
  'profile/plane_route3x.png': picture(
    120,
    44,
    dashes('M8 36C34 6 86 6 112 36', '#a1acb3', 2, 0.1, 6),
    circle(8, 36, 4, blue),
    circle(112, 36, 4, green),
    put(60, 14, airliner(blue, '#0f7fd6'), { scale: 0.42, turn: 90 }),
  ),
};
