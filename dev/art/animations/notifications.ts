import { vardumColors } from '@/core/tokens/colors';

import { toAnimation, toOutlines, type Layer } from './shapes';
import { EM, freeIcon } from '../fonts/glyph';

const ground: Layer = { outlines: toOutlines(`M0 0H${EM}V${EM}H0Z`), color: vardumColors.green };

/** Springs up, and nods once more. */
const member: Layer = {
  outlines: toOutlines(freeIcon('user-plus', 'fill')),
  color: vardumColors.white,
  scale: [
    { t: 0, s: [0, 0, 100] },
    { t: 14, s: [72, 72, 100] },
    { t: 22, s: [58, 58, 100] },
    { t: 40, s: [62, 62, 100] },
    { t: 48, s: [70, 70, 100] },
    { t: 60, s: [62, 62, 100] },
  ],
};

/** The animations among the notifications, by file name. */
export const notifications = {
  complete_your_profile_cta: toAnimation({ left: 0, top: 0, width: EM, height: EM, count: 61 }, [member, ground]),
};
