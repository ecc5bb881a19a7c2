import { vardumColors } from '@/core/tokens/colors';

import { toAnimation, toOutlines, type Layer } from './shapes';
import { EM, freeIcon } from '../fonts/glyph';

const LAST_FRAME = 30;

const heart = (weight: 'regular' | 'fill', color: string, motion: Pick<Layer, 'opacity' | 'scale'>): Layer => ({
  outlines: toOutlines(freeIcon('heart', weight)),
  color,
  ...motion,
});

/** The animations of buttons, by file name. They stand in for a glyph, so they are drawn on the same square. */
export const actions = {
  /** An empty heart shrinks away, and a full one springs up in its place. */
  thanks: toAnimation({ left: 0, top: 0, width: EM, height: EM, count: LAST_FRAME + 1 }, [
    heart('fill', vardumColors.heart, {
      opacity: [
        { t: 8, s: [0] },
        { t: 10, s: [100] },
      ],
      scale: [
        { t: 8, s: [20, 20, 100] },
        { t: 19, s: [108, 108, 100] },
        { t: 25, s: [94, 94, 100] },
        { t: LAST_FRAME, s: [100, 100, 100] },
      ],
    }),
    heart('regular', vardumColors.b30, {
      opacity: [
        { t: 10, s: [100] },
        { t: 14, s: [0] },
      ],
      scale: [
        { t: 4, s: [100, 100, 100] },
        { t: 12, s: [70, 70, 100] },
      ],
    }),
  ]),
};
