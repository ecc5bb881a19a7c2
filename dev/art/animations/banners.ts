import { vardumColors } from '@/core/tokens/colors';

import { canvas, confetti } from './modals';
import { toAnimation, toOutlines, type Layer } from './shapes';
import { freeIcon } from '../fonts/glyph';

const gift: Layer = {
  outlines: toOutlines(freeIcon('gift', 'fill')),
  color: vardumColors.supernova,
  scale: [
    { t: 0, s: [56, 56, 100] },
    { t: 8, s: [62, 48, 100] },
    { t: 16, s: [52, 64, 100] },
    { t: 26, s: [56, 56, 100] },
  ],
};

/** The animations of banners, by file name. */
export const banners = {
  invite_banner: toAnimation({ ...canvas, count: 90 }, [gift, ...confetti]),
};
