import svgpath from 'svgpath';

import { freeIcon, place } from './glyph';
import { HEART, PIN } from '../drawing/logo';

// A hole must run against the line around it, or the font fills it: so the sign's heart is mirrored.
const hole = svgpath(HEART).scale(-1, 1).toString();

/** The app's sign: a place with a heart. */
export const symbol = place(
  svgpath(PIN + hole)
    .translate(50, 49)
    .toString(),
  100,
  0.96,
);

export const speechBubbleWithCheck = freeIcon('chat-circle', 'fill') + place('M44 66 72 38l-6-6-22 22-10-9-6 6Z', 100);
