import { vardumColors } from '@/core/tokens/colors';

import { type Pictures, picture, smooth } from './picture';
import { clappingHands, openHand, thumbUp } from '../drawing/hands';
import { symbol, wordmark } from '../drawing/logo';
import { bell, briefcase, lightbulb } from '../drawing/objects';
import { blue, deepRed, green, red, slate, violet, white, yellow } from '../drawing/palette';
import { confetti, heart, sparkle, star } from '../drawing/scenery';
import { circle, line, put, shape } from '../drawing/svg';
import { brandOutlines } from '../fonts/brandOutlines';

const hand = '#ffc94d';
const handShade = '#f0a52b';

const smallHeart = (fill: string, stroke: string) =>
  `<g stroke="${stroke}" stroke-width="1.8" stroke-linejoin="round">${heart(fill)}</g>`;

/** Another service's sign on a grid of 24. */
const brand = (name: string, colour: string) => shape(brandOutlines[name] ?? '', colour);

const partyPopper =
  shape('M-40 40L-22-8L10 24Z', yellow, { stroke: yellow, strokeWidth: 4 }) +
  line('M-31 16L-14 33M-26 2L0 28', red, 6) +
  line('M-6-10C-12-24 2-28-4-42M10 8C22 2 28 14 42 6M6-6L20-22', violet, 5) +
  put(16, -34, star(yellow), { scale: 0.8 }) +
  put(34, -20, heart(red), { scale: 0.75 }) +
  circle(-20, -28, 4.5, blue) +
  circle(30, 28, 4.5, green) +
  circle(2, -28, 3.5, red);

export const icons: Pictures = {
  // Android cuts its icons to a shape of its own, and shows the middle two thirds.
  'launcher/foreground.png': smooth(144, 144, put(72, 71, symbol(white, red), { scale: 0.61 })),
  // Its shape stands for the app in Android's status bar, whatever its colour.
  'launcher/notification.png': picture(24, 24, put(12, 11.5, symbol(white), { scale: 0.23 })),
  'vardum3x.png': picture(
    220,
    60,
    put(27, 30, symbol(white), { scale: 0.54 }),
    put(133, 32, wordmark(white), { scale: 0.96 }),
  ),
  'vardum_logo.png': picture(
    140,
    120,
    put(70, 42, symbol(white), { scale: 0.8 }),
    put(70, 106, wordmark(white), { scale: 0.72 }),
  ),
  'clap3x.png': picture(40, 40, put(20, 23, clappingHands(hand, handShade), { scale: 0.4 })),
  'confetti3x.png': picture(40, 40, put(20, 20, partyPopper, { scale: 0.43 })),
  'thumb_up3x.png': picture(40, 40, put(20.5, 21.5, thumbUp(hand, handShade, blue), { scale: 0.5 })),
  'thanks.png': picture(
    20,
    18,
    put(10, 8, heart(red), { scale: 0.94 }),
    line('M3.6 6.2C3.6 4.7 4.6 3.8 5.8 3.6', white, 1.4),
  ),
  'chat/meet3x.png': picture(
    40,
    40,
    put(19, 24, openHand(white), { scale: 0.38, turn: 14 }),
    line('M6 16C4 12 5 8 8 6M35 26C37 24 38 21 37.5 18', white, 2),
  ),
  'invite/whatsapp3x.png': picture(34, 34, put(1, 1, brand('whatsapp', '#25d366'), { scale: 32 / 24 })),
  'invite/messenger3x.png': picture(34, 34, put(1, 1, brand('facebook-messenger', '#0a7cff'), { scale: 32 / 24 })),
  'suggestedItems/Mini-like.png': picture(24, 22, put(12, 10, smallHeart('none', slate))),
  'suggestedItems/Mini-Like-fill.png': picture(24, 22, put(12, 10, smallHeart(red, red))),
  'list/comment.png': picture(
    24,
    24,
    shape('M6 4H18A3 3 0 0 1 21 7V14A3 3 0 0 1 18 17H11L6 21V17A3 3 0 0 1 3 14V7A3 3 0 0 1 6 4Z', 'none', {
      stroke: slate,
      strokeWidth: 1.8,
    }),
    line('M8 9H16M8 12.5H13', slate, 1.8),
  ),
  'tabsFooter/lightbulb_icon.png': picture(
    30,
    30,
    put(15, 15.5, lightbulb('#c5ced6', vardumColors.b70), { scale: 0.31 }),
  ),
  'tabsFooter/lightbulb_icon_active.png': picture(30, 30, put(15, 15.5, lightbulb(yellow, slate), { scale: 0.31 })),
  'tabsFooter/notification.png': picture(30, 30, put(15, 15, bell('#c5ced6', vardumColors.b70), { scale: 0.3 })),
  'alert/badge.png': picture(
    44,
    44,
    circle(22, 22, 20, deepRed),
    circle(22, 21, 20, red),
    put(20, 22, sparkle(white), { scale: 1.35 }),
    put(31, 12, sparkle(white), { scale: 0.55 }),
  ),
  'alert/job.png': picture(
    180,
    130,
    put(5, 4, confetti(170, 116, 26)),
    circle(90, 68, 52, vardumColors.azureTwo10),
    put(82, 72, briefcase, { scale: 0.78 }),
    put(122, 42, bell(), { scale: 0.44, turn: 14 }),
  ),
};
