import { vardumColors } from '@/core/tokens/colors';

import { toAnimation, toOutlines, type Layer } from './shapes';
import { freeIcon } from '../fonts/glyph';

const FRAMES = 75;

/** Icons are drawn on a square of 1000; the canvas reaches beyond it on both sides. */
const MIDDLE = 500;
export const canvas = { left: -250, top: 0, width: 1500, height: 1000 };

const dot = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}A${radius} ${radius} 0 1 1 ${x + radius} ${y}A${radius} ${radius} 0 1 1 ${x - radius} ${y}Z`;

const confettiColors = [vardumColors.green, vardumColors.azure, vardumColors.supernova, vardumColors.pinkishRed];

/** Dots of one colour, in a ring around the middle, that fly apart. */
export const confetti = confettiColors.map((color, ring): Layer => {
  const dots = Array.from({ length: 7 }, (_, index) => {
    const angle = ((index * confettiColors.length + ring) / (7 * confettiColors.length)) * 2 * Math.PI;
    const distance = 350 + 35 * ((index * 3 + ring * 2) % 4);
    return dot(MIDDLE + 1.4 * distance * Math.cos(angle), MIDDLE + distance * Math.sin(angle), 12 + 4 * (index % 3));
  });
  const start = 10 + 2 * ring;
  return {
    outlines: toOutlines(dots.join('')),
    color,
    scale: [
      { t: start, s: [25, 25, 100] },
      { t: start + 22, s: [100, 100, 100] },
    ],
    opacity: [
      { t: start, s: [0] },
      { t: start + 4, s: [100] },
      { t: start + 30, s: [100] },
      { t: start + 45, s: [0] },
    ],
  };
});

const seal: Layer = {
  outlines: toOutlines(freeIcon('seal-percent', 'fill')),
  color: vardumColors.lightIndigo,
  scale: [
    { t: 0, s: [0, 0, 100] },
    { t: 14, s: [66, 66, 100] },
    { t: 22, s: [52, 52, 100] },
    { t: 30, s: [56, 56, 100] },
  ],
};

/** The animations of dialogs, by file name. */
export const modals = {
  deal_posted: toAnimation({ ...canvas, count: FRAMES }, [seal, ...confetti]),
};
