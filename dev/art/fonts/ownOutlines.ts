import { freeIcon, place } from './glyph';

/** On a grid of 100. Holes run against the outer line, as fonts want it. */
const pin = 'M50 4C27 4 9 22 9 45c0 22 20 40 38 54q3 2 6 0C71 85 91 67 91 45 91 22 73 4 50 4Z';
const heartHole =
  'M50 36c3-4 6.5-6 10.5-6C67 30 71 35 71 41.5 71 53 60 62 50 70 40 62 29 53 29 41.5 29 35 33 30 39.5 30c4 0 7.5 2 10.5 6Z';

/** The app's sign: a place with a heart. */
export const symbol = place(`${pin}${heartHole}`, 100, 0.96);

const checkHole = 'M44 66 72 38l-6-6-22 22-10-9-6 6Z';

export const speechBubbleWithCheck = freeIcon('chat-circle', 'fill') + place(checkHole, 100);
