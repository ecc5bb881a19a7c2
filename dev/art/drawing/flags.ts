/*
 * Builds flags as SVG text, once, when the module loads.
 */
import { box, circle, line, put, shape } from './svg';

// Country flags, 60 by 40.

const stripesDown = (...colours: string[]) =>
  colours.map((colour, index) => box((index * 60) / colours.length, 0, 60 / colours.length, 40, 0, colour)).join('');

export const belgium = stripesDown('#1d1d1b', '#fdda24', '#ef3340');

export const france = stripesDown('#0a3a8a', '#ffffff', '#e1293d');

/**
 * Twenty-four spokes, 15 degrees apart, make the full 360.
 */
const wheel =
  circle(0, 0, 5, 'none', { stroke: '#0b2f8a', strokeWidth: 0.9 }) +
  circle(0, 0, 1.1, '#0b2f8a') +
  Array.from({ length: 24 }, (_, index) => put(0, 0, line('M0 0V-4.8', '#0b2f8a', 0.35), { turn: index * 15 })).join(
    '',
  );

/**
 * Each stripe is 13.4 high but they start 13.3 apart, so they overlap by 0.1 and no seam shows.
 */
export const india =
  box(0, 0, 60, 13.4, 0, '#ff9933') +
  box(0, 13.3, 60, 13.4, 0, '#ffffff') +
  box(0, 26.6, 60, 13.4, 0, '#138808') +
  put(30, 20, wheel);

/**
 * Its corners balance around the origin (-7.6 + 3.8 + 3.8 = 0), so the copy turned by 180 degrees
 * shares its middle.
 */
const triangle = 'M0-7.6L6.6 3.8H-6.6Z';

export const israel =
  box(0, 0, 60, 40, 0, '#ffffff') +
  box(0, 4, 60, 5.5, 0, '#0b47b8') +
  box(0, 30.5, 60, 5.5, 0, '#0b47b8') +
  put(
    30,
    20,
    shape(triangle, 'none', { stroke: '#0b47b8', strokeWidth: 1.4 }) +
      put(0, 0, shape(triangle, 'none', { stroke: '#0b47b8', strokeWidth: 1.4 }), { turn: 180 }),
  );
