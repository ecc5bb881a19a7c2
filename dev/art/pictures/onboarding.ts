import { type Pictures, picture } from './picture';
import { belgium, france, india, israel } from '../drawing/flags';
import { openHand } from '../drawing/hands';
import { blue, deepGreen, green, ink, paleBlue, paleGreen, red, violet, white, yellow } from '../drawing/palette';
import { neighbours, person } from '../drawing/people';
import { airliner, bubble, globe, heart, patch, pin, plant, shadow, skyline, sparkle } from '../drawing/scenery';
import { box, circle, dashes, ellipse, line, put, shape } from '../drawing/svg';

const fur = '#9a6342';
const muzzle = '#f0c9a4';

/** A monkey that keeps its mouth shut. */
const silentMonkey =
  circle(-41, -2, 14, fur) +
  circle(41, -2, 14, fur) +
  circle(-41, -2, 8, muzzle) +
  circle(41, -2, 8, muzzle) +
  circle(0, 0, 41, fur) +
  shape(
    'M-30-6C-30-26-8-28 0-17C8-28 30-26 30-6C30 2 33 6 33 14C33 30 17 38 0 38C-17 38-33 30-33 14C-33 6-30 2-30-6Z',
    muzzle,
  ) +
  ellipse(-13, -7, 4.5, 5.5, ink) +
  ellipse(13, -7, 4.5, 5.5, ink) +
  circle(-11.5, -9, 1.5, white) +
  circle(14.5, -9, 1.5, white) +
  line('M-19-19L-9-21M9-21L19-19', '#7a4a2e', 3) +
  line('M-3 4H3', '#7a4a2e', 3.5) +
  put(
    -18,
    23,
    line('M-16 26L0 2', fur, 17) +
      line('M0-4L19-7M2 3L22 1M2 10L20 9', fur, 8.5) +
      line('M5-0.5L17-2.5M6 6.5L17 5.5', '#7a4a2e', 1.6),
  ) +
  put(
    18,
    25,
    line('M-16 26L0 2', fur, 17) +
      line('M0-4L17-7M2 3L20 1M2 10L18 9', fur, 8.5) +
      line('M5-0.5L15-2.5M6 6.5L15 5.5', '#7a4a2e', 1.6),
    { flip: true },
  );

const land = (outline: string) => shape(outline, white, { opacity: 0.16 });

const route = (course: string) => dashes(course, white, 2.5, 0.1, 7);

export const onboarding: Pictures = {
  'onboarding/men_points_on_globe.png': picture(
    285,
    230,
    put(146, 116, patch(paleBlue), { scale: 1.36 }),
    put(144, 220, shadow(230)),
    put(178, 118, globe(blue, green), { scale: 1.52 }),
    dashes('M140 96C152 62 198 56 216 84', white, 3, 0.1, 7.5),
    put(140, 98, pin(yellow), { scale: 0.95 }),
    put(217, 92, pin(red), { scale: 1.2 }),
    put(
      62,
      64,
      person(neighbours.tom, {
        right: [
          [40, 50],
          [62, 30],
        ],
        left: [
          [-31, 58],
          [-17, 74],
        ],
      }),
      { scale: 0.9 },
    ),
    put(262, 218, plant(), { scale: 0.8 }),
    put(26, 216, plant(), { scale: 0.62 }),
  ),
  'onboarding/green_map_with_planes.png': picture(
    375,
    260,
    box(0, 0, 375, 260, 0, green),
    land('M-10 40C30 20 70 26 96 44C104 58 84 66 86 82C88 98 70 100 60 116C52 130 40 118 34 104C20 92 0 92-10 80Z'),
    land(
      'M70 138C92 132 110 148 108 166C104 190 92 200 86 224C80 236 70 224 70 208C66 188 54 168 56 152C58 144 62 140 70 138Z',
    ),
    land('M160 52C180 34 212 30 226 44C222 58 206 62 196 74C182 80 164 76 158 66Z'),
    land('M166 98C190 88 222 94 236 112C240 134 222 148 216 172C206 196 192 190 188 168C184 148 166 140 162 122Z'),
    land(
      'M240 40C280 18 340 24 390 40V110C366 122 352 104 336 118C326 140 310 136 304 118C286 110 262 112 250 92C240 78 232 54 240 40Z',
    ),
    land('M316 168C338 156 366 162 374 180C376 200 350 206 334 200C318 196 308 182 316 168Z'),
    route('M56 84C96 30 164 32 200 66'),
    route('M200 66C250 42 300 92 342 182'),
    route('M92 168C132 226 220 220 300 112'),
    put(128, 41, airliner(white, '#c9efe2'), { scale: 0.6, turn: 92 }),
    put(286, 96, airliner(white, '#c9efe2'), { scale: 0.6, turn: 140 }),
    put(198, 206, airliner(white, '#c9efe2'), { scale: 0.6, turn: 82 }),
    put(56, 86, pin(red), { scale: 0.75 }),
    put(342, 184, pin(yellow), { scale: 0.75 }),
    put(92, 170, pin(white, heart(red)), { scale: 0.75 }),
  ),
  'onboarding/israel.png': picture(60, 40, israel),
  'onboarding/belgium.png': picture(60, 40, belgium),
  'onboarding/france.png': picture(60, 40, france),
  'onboarding/india.png': picture(60, 40, india),
  'onboarding/silent_monkey.png': picture(120, 110, put(60, 56, silentMonkey)),
  'onboarding/hi.png': picture(
    240,
    190,
    put(120, 98, patch(paleGreen), { scale: 1.1 }),
    put(120, 180, shadow(150)),
    put(
      96,
      44,
      person(neighbours.ada, {
        right: [
          [42, 50],
          [36, 12],
        ],
      }),
      { scale: 0.79 },
    ),
    put(176, 54, bubble(violet, put(0, 3, openHand('#ffc94d'), { scale: 0.34, turn: 14 })), { scale: 1.12 }),
    put(38, 64, heart(red), { scale: 0.8 }),
    put(210, 118, sparkle(yellow)),
    put(44, 178, plant(), { scale: 0.8 }),
  ),
  // White below a wave: it gives the photo above it a soft lower edge.
  'onboarding/profile_photo_line.png': picture(
    375,
    42,
    shape('M0 8C70 40 150 40 220 24C280 10 330 8 375 22V42H0Z', white),
  ),
  'onboarding/skyline.png': picture(
    150,
    70,
    put(76, 68, skyline(['#bfeadd', '#d4f2e9', '#a9e2d1'], white), { scale: 0.48 }),
    line('M4 68H146', deepGreen, 1.5, { opacity: 0.35 }),
  ),
};
