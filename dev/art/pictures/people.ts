import { type Pictures, picture } from './picture';
import { giftBox } from '../drawing/objects';
import {
  blue,
  green,
  paleBlue,
  paleGreen,
  paleRed,
  paleViolet,
  paleYellow,
  red,
  violet,
  white,
  yellow,
} from '../drawing/palette';
import { bust, type Look, neighbours, person } from '../drawing/people';
import {
  bubble,
  cloud,
  confetti,
  heart,
  paperPlane,
  patch,
  plant,
  sparkle,
  typingDots,
  wordLines,
} from '../drawing/scenery';
import { box, boxOutline, circle, circleOutline, put, shape, within } from '../drawing/svg';

/** A member's face in a white-rimmed circle of radius 30. */
const face = (look: Look, tint: string) =>
  circle(0, 0, 32, white) +
  within(circleOutline(0, 0, 29), circle(0, 0, 29, tint) + put(0, 3, bust(look), { scale: 0.78 }));

const { ada, ida, leo, maya, noor, otto, sam, tom } = neighbours;

const cheering = (look: Look) =>
  person(look, {
    left: [
      [-42, 34],
      [-32, -8],
    ],
    right: [
      [42, 34],
      [32, -8],
    ],
  });

const handInHand = (look: Look) =>
  person(look, {
    left: [
      [-30, 58],
      [-30, 84],
    ],
    right: [
      [30, 58],
      [30, 84],
    ],
  });

export const people: Pictures = {
  'people/vardum.channels.png': picture(
    300,
    180,
    put(150, 92, patch(paleGreen), { scale: 1.3 }),
    put(78, 118, face(maya, paleRed), { scale: 1.25 }),
    put(222, 118, face(leo, paleBlue), { scale: 1.25 }),
    put(150, 122, face(ada, paleViolet), { scale: 1.5 }),
    put(104, 44, bubble(green, wordLines(white)), { scale: 0.9 }),
    put(196, 44, bubble(blue, typingDots(white), true), { scale: 0.9 }),
    put(268, 52, heart(red), { scale: 0.9 }),
    put(34, 60, sparkle(yellow)),
  ),
  'people/people.png': picture(
    240,
    90,
    put(40, 48, face(otto, paleYellow)),
    put(200, 48, face(ida, paleViolet)),
    put(80, 46, face(noor, paleGreen), { scale: 1.08 }),
    put(160, 46, face(tom, paleBlue), { scale: 1.08 }),
    put(120, 45, face(maya, paleRed), { scale: 1.25 }),
  ),
  'people/referral_program_people.png': picture(
    240,
    65,
    put(28, 33, face(leo, paleBlue), { scale: 0.82 }),
    put(212, 33, face(sam, paleYellow), { scale: 0.82 }),
    put(68, 33, face(ida, paleViolet), { scale: 0.92 }),
    put(172, 33, face(ada, paleGreen), { scale: 0.92 }),
    circle(120, 32.5, 32.5, white),
    circle(120, 32.5, 29.5, paleRed),
    put(120, 33, giftBox(), { scale: 0.42 }),
  ),
  // Stands on green.
  'people/referral_redeemed_people.png': picture(
    300,
    146,
    put(6, 4, confetti(288, 110, 46)),
    within(
      boxOutline(0, 0, 300, 146, 0),
      put(62, 62, cheering(noor)) +
        put(238, 62, cheering(tom)) +
        put(150, 50, cheering({ ...maya, top: white }), { scale: 1.1 }),
    ),
    put(150, 128, giftBox(red, '#d93248'), { scale: 0.72 }),
  ),
  'people/invite_banner_bg.png': picture(
    345,
    150,
    box(0, 0, 345, 150, 0, violet),
    circle(316, 20, 96, white, { opacity: 0.1 }),
    circle(316, 20, 56, white, { opacity: 0.1 }),
    circle(20, 150, 74, white, { opacity: 0.08 }),
    put(206, 142, cloud(), { scale: 0.9, opacity: 0.12 }),
    put(308, 36, paperPlane(), { scale: 0.72, turn: -8 }),
  ),
  'people/invite_banner_friends_bg.png': picture(
    375,
    204,
    box(0, 0, 375, 204, 0, paleGreen),
    put(62, 50, cloud(), { scale: 1.05 }),
    put(318, 62, cloud(), { scale: 0.85 }),
    put(188, 30, heart(red), { scale: 1.5 }),
    put(150, 46, heart('#ff8b98'), { scale: 0.8 }),
    put(226, 46, heart('#ff8b98'), { scale: 0.8 }),
    put(40, 198, plant(), { scale: 1.2 }),
    put(336, 198, plant(), { scale: 1.2 }),
    ...[tom, noor, leo, ida].map((friend, index) => put(98 + index * 60, 86, handInHand(friend))),
    shape('M0 186Q187.5 222 375 186V204H0Z', white),
  ),
};
