import { type Pictures, picture } from './picture';
import { bell, envelope, key, letter, magnifier, suitcase } from '../drawing/objects';
import {
  blue,
  cloudGrey,
  deepBlue,
  green,
  ink,
  mist,
  paleBlue,
  paleGreen,
  paleRed,
  paleYellow,
  red,
  violet,
  white,
  yellow,
} from '../drawing/palette';
import { neighbours, person } from '../drawing/people';
import {
  bubble,
  cloud,
  heart,
  paperPlane,
  patch,
  pin,
  plant,
  pottedPlant,
  questionMark,
  shadow,
  skyline,
  sparkle,
  star,
  typingDots,
  wordLines,
} from '../drawing/scenery';
import { box, circle, dashes, line, put, shape } from '../drawing/svg';

/** A saved item as a small card with its picture. */
const card = (tint: string, inside: string) =>
  box(-40, -48, 80, 96, 11, white, { stroke: mist, strokeWidth: 2 }) +
  box(-32, -40, 64, 46, 7, tint) +
  put(0, -17, inside, { scale: 1.1 }) +
  line('M-28 19H24M-28 32H4', mist, 6);

const bookmark = shape('M-13-24H13A3 3 0 0 1 16-21V25L0 13L-16 25V-21A3 3 0 0 1-13-24Z', red);

const flight = (course: string) => dashes(course, cloudGrey, 2.5, 0.1, 7);

const phone = (inside: string) =>
  box(-44, -84, 88, 168, 15, ink) + box(-38, -76, 76, 152, 9, white) + box(-12, -80, 24, 4, 2, '#56647a') + inside;

const notice = (y: number, tint: string) =>
  box(-32, y, 64, 24, 7, tint) +
  circle(-20, y + 12, 6.5, white) +
  line(`M-7 ${y + 8.5}H22M-7 ${y + 16}H10`, white, 3.5);

export const emptyStates: Pictures = {
  'no_saved_items.png': picture(
    250,
    140,
    put(125, 72, patch(paleGreen), { scale: 0.98 }),
    put(74, 76, card(paleYellow, star(yellow)), { scale: 0.8, turn: -9 }),
    put(176, 76, card(paleBlue, pin(blue)), { scale: 0.8, turn: 9 }),
    put(125, 72, card(paleRed, heart(red)), { scale: 1 }),
    put(150, 36, bookmark, { scale: 0.8 }),
    put(28, 34, sparkle(yellow), { scale: 0.9 }),
    put(224, 30, sparkle(green)),
    put(212, 122, heart(red), { scale: 0.6 }),
  ),
  'search_empty_state.png': picture(
    250,
    186,
    put(125, 92, patch(paleBlue), { scale: 1.16 }),
    put(78, 58, cloud(), { scale: 0.75 }),
    put(198, 66, cloud(), { scale: 0.7 }),
    put(125, 152, skyline(['#bfdcf5', '#cfe6fa', '#b2d3f0'], white), { scale: 0.72 }),
    shape('M28 152H222', 'none', { stroke: '#a9cdec', strokeWidth: 3 }),
    put(128, 92, magnifier('#ffffff', ink), { scale: 1.35 }),
    put(122, 84, questionMark(blue), { scale: 1.5 }),
    put(40, 152, plant(), { scale: 0.72 }),
    put(214, 152, plant(), { scale: 0.52 }),
  ),
  'profile/empty_state.png': picture(
    250,
    186,
    put(125, 96, patch(paleGreen), { scale: 1.14 }),
    put(126, 172, shadow(190)),
    put(
      112,
      38,
      person(neighbours.leo, {
        right: [
          [38, 52],
          [44, 26],
        ],
      }),
      { scale: 0.77 },
    ),
    put(166, 142, suitcase(), { scale: 0.66 }),
    put(176, 40, bubble(green, typingDots(white)), { scale: 0.92 }),
    put(50, 170, pottedPlant(yellow), { scale: 0.9 }),
  ),
  'notification/empty.png': picture(
    300,
    200,
    put(150, 102, patch(paleBlue), { scale: 1.28 }),
    put(78, 86, cloud(), { scale: 0.8 }),
    put(228, 110, cloud(), { scale: 0.75 }),
    put(150, 190, shadow(230)),
    put(
      150,
      104,
      phone(notice(-52, green) + notice(-22, violet) + notice(8, blue) + put(0, 54, heart(red), { scale: 0.9 })),
    ),
    put(202, 40, bell(), { scale: 0.62, turn: 16 }),
    line('M236 20C241 25 243 30 243 37M246 12C253 19 256 27 256 36', yellow, 3.5),
    put(78, 188, pottedPlant(red), { scale: 1.05 }),
    put(236, 188, plant(), { scale: 0.9 }),
  ),
  'chat/envelopeX1.png': picture(
    210,
    160,
    put(108, 84, patch(paleBlue), { scale: 0.98 }),
    flight('M28 112C10 70 60 40 92 60S150 60 168 34'),
    put(178, 26, paperPlane(blue, deepBlue), { scale: 0.9, turn: -14 }),
    put(104, 96, envelope(letter(heart(red), '#fff'), blue, deepBlue), { scale: 1.05 }),
    put(40, 44, sparkle(yellow), { scale: 0.9 }),
    put(176, 122, heart(red), { scale: 0.7 }),
  ),
  'chat/envelope2X1.png': picture(
    210,
    160,
    put(104, 84, patch(paleGreen), { scale: 0.98 }),
    put(66, 62, bubble(green, wordLines(white)), { scale: 1.1 }),
    put(146, 80, bubble(violet, typingDots(white), true), { scale: 1.1 }),
    put(100, 118, envelope(letter(heart(red), '#fff'), blue, deepBlue), { scale: 0.72 }),
    put(184, 38, sparkle(yellow)),
  ),
  'forgotPassword/group220.png': picture(
    245,
    215,
    put(130, 112, patch(paleYellow), { scale: 1.2 }),
    put(124, 204, shadow(180)),
    put(
      92,
      46,
      person(neighbours.ida, {
        tilt: 6,
        right: [
          [36, 58],
          [17, 20],
        ],
        left: [
          [-28, 60],
          [-20, 84],
        ],
      }),
      { scale: 0.92 },
    ),
    put(160, 44, questionMark(red), { scale: 1.5, turn: 10 }),
    put(196, 74, questionMark(yellow), { scale: 1, turn: 18 }),
    put(
      176,
      176,
      line('M-15-10V-24A15 15 0 0 1 15-24V-10', ink, 7) +
        box(-27, -12, 54, 42, 9, green) +
        circle(0, 5, 5, white) +
        line('M0 6V16', white, 4),
    ),
    put(218, 132, key(), { scale: 0.52, turn: -38 }),
  ),
  'signIn/email3x.png': picture(
    160,
    130,
    put(80, 66, patch(paleGreen), { scale: 0.78 }),
    put(80, 72, envelope(letter(line('M-13 1L-4 10L14-10', green, 6.5)), green, '#2b9f7e'), { scale: 0.95 }),
    put(138, 28, sparkle(yellow), { scale: 0.8 }),
    put(22, 40, heart(red), { scale: 0.55 }),
  ),
  'signUp/invalidName3x.png': picture(
    160,
    130,
    put(80, 66, patch(paleRed), { scale: 0.78 }),
    put(
      78,
      66,
      box(-52, -34, 104, 70, 10, white, { stroke: cloudGrey, strokeWidth: 2.5 }) + box(-52, -34, 104, 15, 8, violet),
    ),
    circle(50, 74, 15, mist),
    circle(50, 70, 5.5, cloudGrey),
    shape('M40 84A10 9 0 0 1 60 84Z', cloudGrey),
    line('M78 66H112M78 80H98', mist, 6),
    put(124, 92, circle(0, 0, 19, red) + put(0, -3, questionMark(white), { scale: 0.9 })),
  ),
};
