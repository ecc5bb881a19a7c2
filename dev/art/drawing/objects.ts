/*
 * Holds small pictures as SVG text, ready to be placed, scaled and turned with `put`. Those with
 * fixed colours are strings made once when the module loads; those whose colours or contents can
 * change are functions and have to be called. Within a picture the parts are joined from back to
 * front, so their order decides what hides what. Pictures can hold others, since all are drawn
 * around an origin of their own.
 */
import { vardumColors } from '@/core/tokens/colors';

import {
  blue,
  cloudGrey,
  deepBlue,
  deepGreen,
  deepRed,
  deepViolet,
  deepYellow,
  green,
  ink,
  mist,
  paleBlue,
  paleYellow,
  red,
  slate,
  violet,
  white,
  yellow,
} from './palette';
import { neighbours, bust } from './people';
import { airliner, heart, pin, questionMark, star } from './scenery';
import { box, circle, ellipse, line, put, shape } from './svg';

// Things of the members' lives, each drawn about 90 by 90 around the origin and plain enough to be read at 25 points.

const aqua = vardumColors.aquaBlue;
/**
 * The deep shades are written out here while `aqua` and `rose` come from the tokens, so a change
 * of the token does not reach the shade that goes with it.
 */
const deepAqua = '#0099b0';
const rose = vardumColors.rose;
const deepRose = '#c9004e';
const indigo = '#8b49cc';
const deepIndigo = '#6b33a6';
const wood = '#c98b5a';
const deepWood = '#a86f43';

/**
 * The handle comes first, so that the case covers its ends.
 */
export const briefcase =
  line('M-15-22V-30A6 6 0 0 1-9-36H9A6 6 0 0 1 15-30V-22', deepBlue, 7) +
  box(-43, -24, 86, 62, 11, blue) +
  shape('M-43-13A11 11 0 0 1-32-24H32A11 11 0 0 1 43-13V0C28 10 14 13 0 13C-14 13-28 10-43 0Z', deepBlue) +
  box(-8, 5, 16, 15, 4.5, yellow);

/**
 * The roof is an open angle, not a filled triangle: between it and the walls the background shows.
 * The walls end at 40, which scenes count on to stand the house on the ground.
 */
export const home =
  box(18, -38, 11, 24, 3, deepRose) +
  box(-32, -12, 64, 52, 6, '#ffb9c9') +
  shape('M0-43L45-6C48-3 45 2 41 1L0-30L-41 1C-45 2-48-3-45-6Z', rose, { stroke: rose, strokeWidth: 3 }) +
  shape('M-8 40V18A8 8 0 0 1 8 18V40Z', deepRose) +
  box(-25, 6, 12, 12, 3, white) +
  box(13, 6, 12, 12, 3, white);

/** A chair with a price tag: things that members give and take. */
export const armchair =
  box(-29, 28, 7, 13, 3, deepWood) +
  box(22, 28, 7, 13, 3, deepWood) +
  box(-30, -38, 60, 62, 18, aqua) +
  box(-28, 2, 56, 20, 7, '#7fe0ee') +
  box(-44, -8, 20, 42, 10, deepAqua) +
  box(24, -8, 20, 42, 10, deepAqua) +
  box(-30, 18, 60, 16, 5, deepAqua);

/**
 * Whatever is given as `inside` replaces the star and is not moved, so it has to bring its own
 * place. The dark strip ends at -12 and the page at 40, which is why the star sits at 12, near the
 * middle of what is left.
 */
export const calendarPage = (inside = put(0, 12, star(white), { scale: 1.5 }), colour = yellow, dark = deepYellow) =>
  box(-38, -32, 76, 72, 12, colour) +
  shape('M-38-20A12 12 0 0 1-26-32H26A12 12 0 0 1 38-20V-12H-38Z', dark) +
  line('M-18-39V-25M18-39V-25', ink, 6.5) +
  inside;

/**
 * Drawn lying flat with its hole to the left, then turned as a whole. The hole is a white dot, so
 * it stays white on any background.
 */
export const priceTag = (colour = indigo, dark = deepIndigo) =>
  put(
    -4,
    -3,
    shape(
      'M-40-14A10 10 0 0 1-37-21L-19-37A10 10 0 0 1-12-40H34A9 9 0 0 1 43-31V31A9 9 0 0 1 34 40H-12A10 10 0 0 1-19 37L-37 21A10 10 0 0 1-40 14Z',
      colour,
    ) +
      circle(-24, 0, 6.5, white) +
      line('M6 17L24-17', white, 6) +
      circle(4, -11, 6.5, 'none', { stroke: white, strokeWidth: 5 }) +
      circle(26, 11, 6.5, 'none', { stroke: white, strokeWidth: 5 }) +
      shape('M34-40A9 9 0 0 1 43-31V31A9 9 0 0 1 34 40Z', dark, { opacity: 0.25 }),
    { turn: 35, scale: 0.9 },
  );

/** A question among neighbours. */
export const question =
  shape('M8-2H34A10 10 0 0 1 44 8V24A10 10 0 0 1 38 33V44L26 34H8A10 10 0 0 1-2 24V8Z', yellow) +
  shape(
    'M-34-40H18A10 10 0 0 1 28-30V8A10 10 0 0 1 18 18H-16L-30 32V18H-34A10 10 0 0 1-44 8V-30A10 10 0 0 1-34-40Z',
    green,
  ) +
  put(-8, -15, questionMark(white), { scale: 1.15 });

/** A ribbon with a star: what members recommend. */
export const award =
  shape('M-22 8L-30 42L-14 36L-4 46L2 14Z', deepRed) +
  shape('M22 8L30 42L14 36L4 46L-2 14Z', deepRed) +
  circle(0, -10, 33, red) +
  circle(0, -10, 24, white) +
  put(0, -10, star(yellow), { scale: 1.65 });

/**
 * The first shape is the whole outline; the left side and the lid are painted over it, and what
 * stays visible is the right side. The three meet at (0, 6).
 */
export const parcel =
  shape('M-40-12L0-30L40-12V26L0 44L-40 26Z', deepYellow) +
  shape('M-40-12L0 6V44L-40 26Z', yellow) +
  shape('M-40-12L0-30L40-12L0 6Z', '#ffdf66') +
  shape('M-25-19L15-1V16L22 13V-4L-17-22Z', red);

export const megaphone = put(
  0,
  0,
  shape('M-18 12H-2L6 36A6 6 0 0 1 0 40H-6A6 6 0 0 1-12 36Z', '#41606c') +
    shape('M-4-18L28-36V30L-4 12Z', '#7fa3b0') +
    box(-40, -18, 40, 30, 10, vardumColors.blueGrey) +
    ellipse(28, -3, 9, 33, white) +
    ellipse(28, -3, 4.5, 14, yellow),
  { turn: -14 },
);

/**
 * The loops of the bow come first, so that the lid hides where they meet. The ribbon starts at the
 * lid's top, -24, and is 66 high, so it ends at 42 with the box.
 */
export const giftBox = (paper = red, dark = deepRed, ribbon = yellow) =>
  shape('M0-24C-10-46-30-44-28-31C-27-24-12-23 0-24Z', 'none', { stroke: ribbon, strokeWidth: 6 }) +
  shape('M0-24C10-46 30-44 28-31C27-24 12-23 0-24Z', 'none', { stroke: ribbon, strokeWidth: 6 }) +
  box(-34, -8, 68, 50, 6, paper) +
  box(-40, -24, 80, 19, 5, dark) +
  box(-7, -24, 14, 66, 0, ribbon);

/**
 * The pages mirror each other around 0, and the right one is a little darker, which shows the
 * fold.
 */
export const openBook = (cover: string = vardumColors.redOrange) =>
  box(-45, -26, 90, 62, 7, cover) +
  shape('M0-22C-10-31-26-33-40-30V28C-26 25-10 27 0 36Z', white) +
  shape('M0-22C10-31 26-33 40-30V28C26 25 10 27 0 36Z', '#eef3f7') +
  line('M-31-16C-23-17-15-16-9-13M-31-3C-23-4-15-3-9 0M-31 10C-23 9-15 10-9 13', cloudGrey, 4) +
  put(21, 13, pin(red), { scale: 0.95 });

/**
 * The awning's edge is five flaps of 18, from -45 to 45, in red and white by turns, beginning and
 * ending with red. The first becomes `M-45-10H-27V-6A9 9 0 0 1 -45-6Z`: the radius 9 is half a
 * flap, and the minus sign parts the numbers where no space stands.
 */
export const shop = (colour: string = vardumColors.blueberry) =>
  box(-36, -8, 72, 48, 5, '#dfe3f5') +
  box(-28, 8, 28, 32, 4, colour) +
  box(7, 8, 22, 18, 4, white) +
  shape('M-36-38H36L45-10H-45Z', colour) +
  [-45, -27, -9, 9, 27]
    .map((x, index) => shape(`M${x}-10H${x + 18}V-6A9 9 0 0 1 ${x}-6Z`, index % 2 ? white : red))
    .join('');

export const statusBubble =
  shape(
    'M-32-36H32A13 13 0 0 1 45-23V13A13 13 0 0 1 32 26H-4L-22 42V26H-32A13 13 0 0 1-45 13V-23A13 13 0 0 1-32-36Z',
    green,
  ) +
  line('M-25-16H25M-25-1H6', white, 7) +
  put(27, 11, heart(white), { scale: 0.9 });

/** Three members close together. */
export const members =
  put(-25, -7, bust(neighbours.leo), { scale: 0.72 }) +
  put(25, -7, bust(neighbours.ida), { scale: 0.72 }) +
  put(0, -3, bust(neighbours.maya), { scale: 0.84 });

/**
 * Both houses end at 42 though their heights differ, so they share one ground.
 */
export const houseWithPin =
  box(-42, 4, 36, 38, 4, '#a6d6ff') +
  shape('M-24-16L-48 8H0Z', blue, { stroke: blue, strokeWidth: 3 }) +
  box(-29, 22, 10, 20, 3, deepBlue) +
  box(6, -2, 34, 44, 4, '#9fe3cb') +
  shape('M23-22L-1 2H47Z', deepGreen, { stroke: deepGreen, strokeWidth: 3 }) +
  box(18, 16, 10, 12, 2, white) +
  put(-2, 20, pin(red), { scale: 1.5 });

export const toolbox =
  line('M-14-18V-28A6 6 0 0 1-8-34H8A6 6 0 0 1 14-28V-18', deepViolet, 7) +
  box(-43, -20, 86, 58, 9, violet) +
  box(-43, 2, 86, 9, 0, deepViolet) +
  box(-27, -4, 12, 20, 4, yellow) +
  box(15, -4, 12, 20, 4, yellow);

export const pram =
  line('M38-30H28L24-6', ink, 6) +
  shape('M-36-4H28A32 30 0 0 1-4 26A32 30 0 0 1-36-4Z', vardumColors.darkSkyBlue) +
  shape('M-36-8A32 32 0 0 1-4-40V-8Z', blue) +
  circle(-19, 34, 9, ink) +
  circle(-19, 34, 3.5, white) +
  circle(13, 34, 9, ink) +
  circle(13, 34, 3.5, white);

/**
 * The pile is built from the bottom up, so that each coin covers the one below. Every coin is a
 * dark ellipse with a bright one 4 higher, which leaves a rim; the bright tops are at 29, 18 and
 * 7.
 */
export const coins =
  [0, 1, 2]
    .map(step => ellipse(-14, 33 - step * 11, 28, 10, deepYellow) + ellipse(-14, 29 - step * 11, 28, 10, yellow))
    .join('') +
  circle(18, -16, 26, deepYellow) +
  circle(16, -18, 25, yellow) +
  put(16, -18, heart(white), { scale: 1.25 });

/**
 * Sticks and food come before the front of the bowl, which hides their lower ends.
 */
export const bowl =
  line('M-10-36C-16-30-6-26-11-19M8-38C2-32 12-28 7-20', cloudGrey, 5) +
  line('M22-12L42-38M30-10L46-30', wood, 4.5) +
  ellipse(0, -8, 42, 9, vardumColors.pinky) +
  ellipse(0, -9, 35, 6, yellow) +
  circle(-12, -11, 5, green) +
  circle(9, -10, 5, red) +
  shape('M-42-8A42 9 0 0 0 42-8C42 16 28 32 14 34H-14C-28 32-42 16-42-8Z', vardumColors.pinky) +
  box(-16, 33, 32, 7, 3, deepRed);

/**
 * Neighbouring panels share an edge, at -14 and at 14, and slope in opposite ways like folded
 * paper.
 */
export const foldedMap =
  shape('M-42-26L-14-36V30L-42 40Z', '#ffb08f') +
  shape('M-14-36L14-26V40L-14 30Z', vardumColors.orange) +
  shape('M14-26L42-36V30L14 40Z', '#ffb08f') +
  line('M-32 22C-24 6-10 20-4 8', white, 4.5) +
  put(14, 8, pin(ink, circle(0, 0, 8, white)), { scale: 1.1 });

/**
 * Both bars of the cross have their middle at (0, -4), the point where the heart is placed; move
 * all three together.
 */
export const medicalHeart =
  put(0, -4, heart(vardumColors.sandYellow), { scale: 4.3 }) +
  box(-5.5, -21, 11, 34, 3.5, white) +
  box(-17, -9.5, 34, 11, 3.5, white);

/**
 * The beam leans: its ends are at -22 and -30. Each pan hangs 28 below its end, at 6 and -2, so a
 * new slope needs new cords and pans too.
 */
export const scales =
  line('M0-32V34M-34-22L34-30', deepGreen, 6) +
  line('M-34-22L-46 6M-34-22L-22 6M34-30L22-2M34-30L46-2', slate, 2.5) +
  shape('M-48 6H-20A14 12 0 0 1-48 6Z', vardumColors.lightTeal) +
  shape('M20-2H48A14 12 0 0 1 20-2Z', vardumColors.lightTeal) +
  box(-22, 32, 44, 9, 4, deepGreen) +
  circle(0, -32, 6, yellow);

export const artistPalette =
  shape(
    'M0-38C28-38 44-20 44 0C44 18 26 12 18 18C10 24 20 38 2 38C-26 38-44 22-44 0C-44-22-26-38 0-38Z',
    vardumColors.tiffanyBlue,
  ) +
  circle(-20, -12, 7.5, red) +
  circle(2, -22, 7.5, yellow) +
  circle(24, -10, 7.5, violet) +
  circle(-22, 12, 7.5, white);

export const planeOverCloud =
  circle(0, 0, 43, vardumColors.apricotTwo) + put(0, 2, airliner(white, '#ffe2c2'), { turn: 45, scale: 1.25 });

/**
 * The clapper comes first, and the body covers its upper part. A turn given from outside goes
 * around the origin, inside the bell, and not around the loop at its top.
 */
export const bell = (colour = yellow, dark = deepYellow) =>
  circle(0, 33, 9, dark) +
  line('M0-38V-32', dark, 7) +
  shape(
    'M0-34C20-34 27-19 27-4C27 12 35 17 37 24A4 4 0 0 1 33 30H-33A4 4 0 0 1-37 24C-35 17-27 12-27-4C-27-19-20-34 0-34Z',
    colour,
  ) +
  line('M-15-8C-15-17-10-22-4-23', white, 5);

/**
 * `letter` is put between the back and the front, so it seems to stick out of the envelope; the
 * default adds nothing. Inside this function the name means the parameter, not the function below.
 */
export const envelope = (letter = '', colour = blue, dark = deepBlue) =>
  shape('M-44-10L0-42L44-10Z', dark, { stroke: dark, strokeWidth: 4 }) +
  letter +
  shape('M-46-10L0 20L46-10V34A8 8 0 0 1 38 42H-38A8 8 0 0 1-46 34Z', colour) +
  line('M-40 37L-12 14M40 37L12 14', dark, 3);

/**
 * The sheet ends at 26 and the notch of the envelope's front reaches down to 20, so the lower edge
 * stays hidden when this is handed to `envelope`. `inside` is moved up by 16 into the part that
 * can be seen.
 */
export const letter = (inside: string, paper = white) => box(-34, -40, 68, 66, 6, paper) + put(0, -16, inside);

export const magnifier = (glass = paleBlue, rim = ink) =>
  line('M20 20L40 40', rim, 11) +
  circle(-4, -4, 30, glass, { stroke: rim, strokeWidth: 7 }) +
  line('M-22-8C-20-16-14-21-7-22', white, 5);

export const lightbulb = (glass = yellow, foot = slate) =>
  shape('M0-42C20-42 31-28 31-13C31 4 17 9 15 22H-15C-17 9-31 4-31-13C-31-28-20-42 0-42Z', glass) +
  box(-14, 25, 28, 7, 3.5, foot) +
  box(-10, 34, 20, 7, 3.5, foot) +
  line('M-18-14C-18-23-12-29-5-30', white, 5);

/**
 * The wheels reach 46 below the origin, further than the case at 38, so it is the wheels that have
 * to meet the ground.
 */
export const suitcase = (colour = green, dark = deepGreen) =>
  line('M-13-28V-42H13V-28', slate, 5) +
  box(-30, -30, 60, 68, 10, colour) +
  line('M-14-16V24M0-16V24M14-16V24', dark, 4) +
  circle(-18, 41, 5, ink) +
  circle(18, 41, 5, ink);

/**
 * `inside` is laid on top without being moved, scaled or cut, so it has to fit 60 by 76 by itself.
 */
export const paper = (inside = '', fill = white) => box(-30, -38, 60, 76, 7, fill) + inside;

/**
 * The ring is a stroke without a fill, so the background shows through it. The teeth are at the
 * right end; a scene that needs them on the left turns the key by 180 degrees.
 */
export const key = (colour = yellow) =>
  circle(-20, 0, 17, 'none', { stroke: colour, strokeWidth: 10 }) + line('M0 0H40M28 0V13M39 0V10', colour, 9);

export const mug = (colour = green, dark = deepGreen) =>
  line('M-8-40C-14-33-3-29-8-21M10-42C4-35 15-31 10-22', cloudGrey, 5) +
  line('M26-4H32A10 10 0 0 1 32 18H25', dark, 7) +
  shape('M-30-12H28V20A16 16 0 0 1 12 36H-14A16 16 0 0 1-30 20Z', colour) +
  put(-1, 11, heart(white), { scale: 1.05 });

/**
 * The drink has the same lower curve as the glass but starts at -16 instead of -30, which leaves
 * the rim empty.
 */
export const wineGlass = (drink = red) =>
  shape('M-17-30H17C19-8 12 6 0 6C-12 6-19-8-17-30Z', mist) +
  shape('M-17.5-16H17.5C16-2 10 6 0 6C-10 6-16-2-17.5-16Z', drink) +
  line('M0 6V32M-12 33H12', slate, 4);

/**
 * Each book is 15 high and starts 15 above the one below, at 22, 7 and -8, so they touch without a
 * gap.
 */
export const stackOfBooks =
  box(-38, 22, 76, 15, 4, blue) +
  box(-32, 7, 68, 15, 4, yellow) +
  box(-36, -8, 60, 15, 4, green) +
  box(-30, 26, 12, 7, 2, paleYellow) +
  box(-22, 11, 12, 7, 2, white);
