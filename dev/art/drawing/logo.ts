import { circle, line, put, shape } from './svg';

// The sign: a place with a heart. Its middle is the origin; it is 82 wide and 96 high.
export const PIN = 'M0-46C-23-46-41-28-41-5C-41 17-21 35-3 49Q0 51 3 49C21 35 41 17 41-5C41-28 23-46 0-46Z';
export const HEART =
  'M0-14C-3-18-6.5-20-10.5-20C-17-20-21-15-21-8.5C-21 3-10 12 0 20C10 12 21 3 21-8.5C21-15 17-20 10.5-20C6.5-20 3-18 0-14Z';

/** With a heart of its own colour, or a hole through which the background shows. */
export const symbol = (colour: string, heart?: string) =>
  heart === undefined
    ? `<path d="${PIN}${HEART}" fill="${colour}" fill-rule="evenodd"/>`
    : shape(PIN, colour) + shape(HEART, heart);

/** The name in letters of one stroke, 168 wide; its small letters are 28 high and centred on the origin. */
export function wordmark(colour: string): string {
  const stroke = (course: string) => line(course, colour, 6.5);
  const ring = (x: number) => circle(x, 0, 12, 'none', { stroke: colour, strokeWidth: 6.5 });
  return put(
    -81,
    0,
    [
      stroke('M0-12L10 12L20-12'),
      ring(40) + stroke('M52-12V12'),
      stroke('M65 12V-12M65-2C66-9 71-12.5 77-12'),
      ring(96) + stroke('M108-27V12'),
      stroke('M121-12V2A10 10 0 0 0 141 2V-12M141 0V12'),
      stroke('M154 12V-12M154-3A9 9 0 0 1 172-3V12M172-3A9 9 0 0 1 190-3V12'),
    ].join(''),
    { scale: 0.85 },
  );
}
