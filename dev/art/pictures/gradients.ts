import { vardumColors } from '@/core/tokens/colors';

import { type Picture, type Pictures, smooth } from './picture';
import { symbol } from '../drawing/logo';
import { green, ink, white } from '../drawing/palette';
import { box, circle, gradient, put } from '../drawing/svg';

type Stops = Parameters<typeof gradient>[0];

/** Gradients are stretched to their place, so one way they need no more than a few points. */
function fade(stops: Stops, direction: 'down' | 'right' | 'diagonal' = 'down', width = 2, height = 80): Picture {
  const { define, fill } = gradient(stops, direction);
  return smooth(width, height, define, box(0, 0, width, height, 0, fill));
}

const black = '#000000';

/** Dark at the foot, for white texts on a photo; it sets in gently, so that no edge shows. */
const darkFoot = (darkness: number): Stops => [
  [0, black, 0],
  [0.35, black, darkness * 0.15],
  [0.7, black, darkness * 0.6],
  [1, black, darkness],
];

const brandBackground = gradient(
  [
    [0, '#56d8b3'],
    [1, '#2da584'],
  ],
  'diagonal',
);

export const gradients: Pictures = {
  'gradients/gradient_down_top.png': fade(darkFoot(0.7)),
  'gradients/gradient_topdown3x.png': fade([
    [0, black, 0.6],
    [0.3, black, 0.36],
    [0.65, black, 0.09],
    [1, black, 0],
  ]),
  'gradients/gradient_blue_white_topdown.png': fade([
    [0, vardumColors.azure],
    [1, white],
  ]),
  'gradients/white_gradient3x.png': fade([
    [0, white, 0],
    [1, white, 1],
  ]),
  'gradients/gradient_white.png': fade([
    [0, white, 1],
    [1, white, 0],
  ]),
  'gradients/gradient_green.png': fade([
    [0, vardumColors.greenyBlue],
    [1, green],
  ]),
  // Over a map whose left half must vanish under the text beside it.
  'gradients/gradient_left_right.png': fade(
    [
      [0, white, 1],
      [0.55, white, 1],
      [1, white, 0],
    ],
    'right',
    120,
    2,
  ),
  'gradients/gradient_left_right_small.png': fade(
    [
      [0, white, 1],
      [1, white, 0],
    ],
    'right',
    40,
    2,
  ),
  'gradients/gradient_pale_grey_two.png': fade([
    [0, vardumColors.paleGreyTwo, 0],
    [1, vardumColors.paleGreyTwo, 1],
  ]),
  'gradients/gradient_dark_blue.png': fade([
    [0, ink, 0],
    [0.5, ink, 0.5],
    [1, ink, 0.85],
  ]),
  'stories/stories_background.png': fade(darkFoot(0.75)),
  'profile/image_gradient.png': fade(darkFoot(0.7)),
  'people/avatar_mask.png': fade(darkFoot(0.65)),
  'homeTab/homeTabGradient.png': fade([
    [0, green, 1],
    [1, green, 0],
  ]),
  'communityRoles/expertsGradiantBackground.png': fade(
    [
      [0, '#a868e6'],
      [1, '#7a35c0'],
    ],
    'diagonal',
    115,
    54,
  ),
  'communityRoles/insidersGradiantBackground.png': fade(
    [
      [0, '#ff8a5c'],
      [1, vardumColors.orange],
    ],
    'diagonal',
    115,
    54,
  ),
  'gradients/gradient_green_with_vardum_logo.png': smooth(
    375,
    170,
    brandBackground.define,
    box(0, 0, 375, 170, 0, brandBackground.fill),
    circle(40, 10, 90, white, { opacity: 0.07 }),
    circle(340, 160, 110, white, { opacity: 0.07 }),
    put(188, 84, symbol(white), { scale: 1.5, opacity: 0.28 }),
    put(62, 112, symbol(white), { scale: 0.7, turn: -14, opacity: 0.16 }),
    put(316, 52, symbol(white), { scale: 0.7, turn: 14, opacity: 0.16 }),
  ),
};
