/*
 * Draws people as SVG strings, built up in layers where a piece joined later lies over the earlier
 * ones. A Look gives the colours and the hair style, a Pose the course of the limbs. Head, bust
 * and person share the same helpers, which all draw around the middle of the face as origin, with
 * y growing downwards. Hair comes in two parts, one laid down before the face and one after it, so
 * that the face sits between them.
 */
import { hair, ink, red, skin, slate, white } from './palette';
import { box, circle, ellipse, line, type Point, put, shape } from './svg';

type HairStyle = 'short' | 'crop' | 'curls' | 'bob' | 'long' | 'bun' | 'scarf' | 'bald';

/**
 * The hair colour also paints the beard and, for 'scarf', the cloth. Without trousers a person's
 * legs are drawn in ink, and without shoes the feet get a pale grey.
 */
export type Look = {
  skin: string;
  hairStyle: HairStyle;
  hair: string;
  top: string;
  trousers?: string;
  shoes?: string;
  beard?: boolean;
  glasses?: boolean;
  shortSleeves?: boolean;
};

/** The neighbours who live in the app's pictures. */
export const neighbours = {
  maya: { skin: skin.tan, hairStyle: 'long', hair: hair.black, top: '#f8495d', trousers: '#3f4c8c' },
  tom: { skin: skin.light, hairStyle: 'short', hair: hair.brown, top: '#199fff', trousers: '#2e3b4f' },
  ada: { skin: skin.dark, hairStyle: 'curls', hair: hair.black, top: '#ffc800', trousers: '#40c9a2' },
  leo: { skin: skin.brown, hairStyle: 'crop', hair: hair.black, top: '#40c9a2', trousers: '#2e3b4f', beard: true },
  noor: { skin: skin.tan, hairStyle: 'scarf', hair: '#7e86f5', top: '#fc7ea4', trousers: '#3f4c8c' },
  ida: { skin: skin.light, hairStyle: 'bun', hair: hair.ginger, top: '#7e86f5', trousers: '#2e3b4f' },
  sam: { skin: skin.light, hairStyle: 'bob', hair: hair.blond, top: '#65cafc', trousers: '#2e3b4f', glasses: true },
  otto: { skin: skin.light, hairStyle: 'bald', hair: hair.grey, top: '#ffb866', trousers: '#587e8d', beard: true },
} satisfies Record<string, Look>;

/** Behind the head and the shoulders. */
function hairBehind({ hairStyle, hair: colour }: Look): string {
  if (hairStyle === 'long')
    return shape('M-18-4C-20-26 20-26 18-4C18 8 21 20 22 34C10 40-10 40-22 34C-21 20-18 8-18-4Z', colour);
  if (hairStyle === 'bob')
    return shape('M-19-2C-21-26 21-26 19-2C19 6 20 12 20 17C10 21-10 21-20 17C-20 12-19 6-19-2Z', colour);
  if (hairStyle === 'bun') return circle(0, -24, 8.5, colour);
  if (hairStyle === 'curls')
    return [
      [-15, -6, 9],
      [15, -6, 9],
      [-17, 4, 7],
      [17, 4, 7],
      [-9, -16, 10],
      [9, -16, 10],
      [0, -19, 10],
    ]
      .map(([x = 0, y = 0, radius = 0]) => circle(x, y, radius, colour))
      .join('');
  if (hairStyle === 'scarf')
    return shape('M-19 0C-21-27 21-27 19 0C19 10 22 20 20 30C8 36-8 36-20 30C-22 20-19 10-19 0Z', colour);
  // For 'short', 'crop' and 'bald' nothing shows behind the head.
  return '';
}

/** Over the forehead. */
function hairBefore({ hairStyle, hair: colour }: Look): string {
  // The switch names each hair style and has no default, so under strict type checks a new style
  // fails to compile here until it gets a case; hairBehind would quietly give it an empty string.
  switch (hairStyle) {
    case 'short':
      return shape(
        'M-15.5 0C-19-12-15-23 2-22.5C15-22.5 19-12 15.5 0C13.5-4 13-7 12-9.5C3-6-6-7-10-11C-13-8-14-4-15.5 0Z',
        colour,
      );
    case 'crop':
      return shape(
        'M-15 0C-17-14-11-20.5 0-20.5C11-20.5 17-14 15 0C12.5-7 11-10.5 9-11.5C3-13-3-13-9-11.5C-11-10.5-12.5-7-15 0Z',
        colour,
      );
    case 'long':
    case 'bob':
      return shape('M-17 2C-20-14-12-22 0-22C12-22 20-14 17 2C15-5 11-10 4-13C-1-8-11-4-17 2Z', colour);
    case 'bun':
      return shape('M-15.5 0C-18-15-11-21 0-21C11-21 18-15 15.5 0C14-8 9-12 0-12.5C-9-12-14-8-15.5 0Z', colour);
    case 'curls':
      // The outer curls, index 0 and 3 at x -10 and 10, sit at y -12 and the two between them at
      // -14, which follows the round of the head.
      return [-10, -3, 4, 10].map((x, index) => circle(x, index % 3 === 0 ? -12 : -14, 5.5, colour)).join('');
    case 'scarf':
      return shape('M-17 4C-20-14-12-22 0-22C12-22 20-14 17 4C16-8 10-13 0-13C-10-13-16-8-17 4Z', colour);
    case 'bald':
      return '';
  }
}

/**
 * The order of the list decides what covers what: the ears lie partly under the face, the beard
 * over the blush of the cheeks, and the glasses come last so that their rims stay whole.
 */
function face(look: Look): string {
  const beard = look.beard
    ? shape('M-15 1C-15 14-9 19.5 0 19.5C9 19.5 15 14 15 1C13 5 9 6.5 5 6C2 5-2 5-5 6C-9 6.5-13 5-15 1Z', look.hair)
    : '';
  // On a beard the mouth is white, to stand out from dark hair, and its corners sit 2 lower, at y
  // 10 instead of 8.
  const mouth = look.beard ? line('M-3.5 10Q0 13 3.5 10', white, 1.8) : line('M-4.5 8Q0 12 4.5 8', ink, 1.6);
  const glasses = look.glasses
    ? circle(-6, 0, 4.8, 'none', { stroke: ink, strokeWidth: 1.3 }) +
      circle(6, 0, 4.8, 'none', { stroke: ink, strokeWidth: 1.3 }) +
      line('M-1.2 0H1.2', ink, 1.3)
    : '';
  // With these styles hair or cloth hangs where the ears would be, and ears, drawn after
  // hairBehind, would lie on top of it.
  const hasEars = !['scarf', 'long', 'bob'].includes(look.hairStyle);
  return [
    hasEars ? circle(-15, 2, 3, look.skin) + circle(15, 2, 3, look.skin) : '',
    ellipse(0, 0, 15, 17.5, look.skin),
    circle(-9.5, 5, 2.6, red, { opacity: 0.18 }) + circle(9.5, 5, 2.6, red, { opacity: 0.18 }),
    beard,
    circle(-6, 0, 1.7, ink) + circle(6, 0, 1.7, ink),
    mouth,
    glasses,
  ].join('');
}

/** Head and hair; the middle of the face is the origin. */
export const head = (look: Look) => hairBehind(look) + face(look) + hairBefore(look);

/**
 * Ink at a tenth of its strength darkens whatever lies below, so one shadow suits all skin
 * colours.
 */
const shade = (outline: string) => shape(outline, ink, { opacity: 0.1 });

/** Head and shoulders, about 44 wide and 76 high. */
export const bust = (look: Look) =>
  [
    hairBehind(look),
    shape('M-30 56C-30 34-22 27-9 25H9C22 27 30 34 30 56Z', look.top),
    box(-6, 12, 12, 19, 6, look.skin) + shade('M-6 17C-3 20 3 20 6 17V21C3 23-3 23-6 21Z'),
    look.hairStyle === 'scarf'
      ? shape('M-17 12C-10 22 10 22 17 12C22 22 20 30 14 32C5 35-5 35-14 32C-20 30-22 22-17 12Z', look.hair)
      : '',
    face(look),
    hairBefore(look),
  ].join('');

/**
 * Both points are measured from the middle of the face, not from the shoulder or hip.
 */
type Limb = [joint: Point, end: Point];

/**
 * Left and right are meant as seen in the picture: left has the negative x. The tilt, in degrees,
 * turns only the face and the front hair around the origin.
 */
export type Pose = { left?: Limb; right?: Limb; legs?: [Limb, Limb]; tilt?: number };

const standing: [Limb, Limb] = [
  [
    [-9, 118],
    [-10, 156],
  ],
  [
    [9, 118],
    [10, 156],
  ],
];

/**
 * The joint is the control point of a quadratic curve, so the limb bends towards it without
 * reaching it: the resting right arm from 15.5 37 by 27 60 to 22 82 passes its middle at about
 * 22.9 59.8.
 */
const limb = ([x, y]: Point, [[jointX, jointY], [endX, endY]]: Limb) =>
  `M${x} ${y}Q${jointX} ${jointY} ${endX} ${endY}`;

function arm(side: -1 | 1, look: Look, pose: Limb): string {
  const course = limb([15.5 * side, 37], pose);
  const [[jointX, jointY], [x, y]] = pose;
  // The sleeve runs straight for 45% of the way from shoulder to joint; for the resting right arm
  // it ends at 20.675 47.35. It is wider than the bare arm, 12 against 9, and so covers its upper
  // part.
  const sleeve = `M${15.5 * side} 37L${15.5 * side + (jointX - 15.5 * side) * 0.45} ${37 + (jointY - 37) * 0.45}`;
  const hand = circle(x, y, 5.8, look.skin);
  return look.shortSleeves
    ? line(course, look.skin, 9) + line(sleeve, look.top, 12) + hand
    : line(course, look.top, 11.5) + line(course, ink, 11.5, { opacity: 0.07 }) + hand;
}

/** A whole person, 190 high, the middle of the face as origin; what the hands hold can lie between body and arms. */
export function person(look: Look, pose: Pose = {}, held = ''): string {
  // Each limb left out gets its own resting place, so a pose can raise one arm and leave the rest
  // alone.
  const {
    left = [
      [-27, 60],
      [-22, 82],
    ],
    right = [
      [27, 60],
      [22, 82],
    ],
    legs = standing,
  } = pose;
  const trousers = look.trousers ?? ink;
  // The foot point lies above the ground: for a standing foot at y 156 the sole ends at 156 + 9 +
  // 3 = 168. Both shoes point to the right, whichever side the leg is on.
  const leg = (side: -1 | 1, [knee, foot]: Limb) => {
    const [x, y] = foot;
    return (
      line(limb([7.5 * side, 84], [knee, foot]), trousers, 14) +
      shape(
        `M${x - 6.5} ${y + 10}V${y + 2}H${x + 6}C${x + 7} ${y + 5} ${x + 13} ${y + 5} ${x + 14} ${y + 10}Z`,
        look.shoes ?? '#c3d0d9',
      ) +
      box(x - 6.5, y + 9, 20.5, 3, 1.5, slate)
    );
  };
  // The top covers the upper ends of the legs, and the neck and scarf lie over the top. What is
  // held comes after body and head but before the arms, so that the hands seem to grip it.
  return [
    hairBehind(look),
    leg(-1, legs[0]) + leg(1, legs[1]),
    shape('M-22 42C-22 29-16 25-8 24H8C16 25 22 29 22 42L17.5 90Q0 95-17.5 90Z', look.top),
    box(-5.5, 12, 11, 18, 5.5, look.skin),
    shade('M-5.5 17C-3 20 3 20 5.5 17V21C3 23-3 23-5.5 21Z'),
    look.hairStyle === 'scarf'
      ? shape('M-17 12C-10 22 10 22 17 12C20 22 19 29 13 31C5 34-5 34-13 31C-19 29-20 22-17 12Z', look.hair)
      : '',
    put(0, 0, face(look) + hairBefore(look), { turn: pose.tilt }),
    held,
    arm(-1, look, left) + arm(1, look, right),
  ].join('');
}
