import { vardumColors } from '@/core/tokens/colors';

import { type Pictures, picture, smooth } from './picture';
import { symbol } from '../drawing/logo';
import { blue, cloudGrey, green, mist, paleGreen, red, slate, violet, white, yellow } from '../drawing/palette';
import { box, boxOutline, circle, circleOutline, dashes, ellipse, gradient, put, shape } from '../drawing/svg';

/** White all around a round hole. */
const aroundCircle = (side: number, radius: number) =>
  `<path d="${boxOutline(0, 0, side, side, 0)}${circleOutline(side / 2, side / 2, radius)}" fill="${white}" fill-rule="evenodd"/>`;

const ring = (side: number, colour: string, width: number) =>
  circle(side / 2, side / 2, (side - width) / 2, 'none', { stroke: colour, strokeWidth: width });

const rainbow = gradient(
  [
    [0, yellow],
    [0.35, red],
    [0.7, violet],
    [1, blue],
  ],
  'diagonal',
);

const silhouette = (fill: string) => circle(50, 40, 17, fill) + ellipse(50, 94, 34, 32, fill);

const avatarPlaceholder = picture(100, 100, box(0, 0, 100, 100, 0, mist), silhouette(cloudGrey));

export const frames: Pictures = {
  'mask2x.png': picture(100, 100, aroundCircle(100, 50)),
  'user_border.png': smooth(100, 100, rainbow.define, ring(100, rainbow.fill, 5)),
  'dotted_border.png': picture(375, 1, dashes('M1 0.5H375', vardumColors.b80, 1, 3, 5)),
  'dotted_border_vertical.png': picture(1, 90, dashes('M0.5 1V90', vardumColors.b80, 1, 3, 5)),
  'bottom_rounded_border.png': picture(375, 210, shape('M0 182Q187.5 236 375 182V210H0Z', white)),
  'tabsFooter/profile_mask.png': picture(30, 30, aroundCircle(30, 14), ring(30, vardumColors.b80, 1.5)),
  'tabsFooter/profile_mask_focused.png': picture(30, 30, aroundCircle(30, 13), ring(30, green, 2.5)),
  'feed/avatar_placeholder.png': avatarPlaceholder,
  'userEntity/avatar_placeholder.png': avatarPlaceholder,
  'empty_notification.png': picture(
    100,
    100,
    box(0, 0, 100, 100, 0, paleGreen),
    put(50, 50, symbol(green, white), { scale: 0.62 }),
  ),
  'empty_page_grey.jpg': picture(
    375,
    210,
    box(0, 0, 375, 210, 0, '#c3ced6'),
    circle(60, 20, 120, white, { opacity: 0.12 }),
    circle(340, 200, 130, white, { opacity: 0.12 }),
    put(188, 84, symbol(slate), { scale: 0.9, opacity: 0.45 }),
  ),
};
