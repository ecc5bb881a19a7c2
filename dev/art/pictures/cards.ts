import { vardumColors } from '@/core/tokens/colors';

import { type Picture, type Pictures, picture } from './picture';
import { briefcase, giftBox, mug, priceTag, shop, wineGlass } from '../drawing/objects';
import {
  blue,
  green,
  paleBlue,
  paleGreen,
  paleViolet,
  paleYellow,
  red,
  violet,
  white,
  yellow,
} from '../drawing/palette';
import { type Look, neighbours, person, type Pose } from '../drawing/people';
import {
  bubble,
  cloud,
  confetti,
  heart,
  patch,
  plant,
  pottedPlant,
  shadow,
  skyline,
  sparkle,
  star,
  typingDots,
  wordLines,
} from '../drawing/scenery';
import { box, boxOutline, circle, line, put, shape, within } from '../drawing/svg';

const { ada, ida, leo, maya, noor, sam, tom } = neighbours;

const carrying: Pose = {
  left: [
    [-36, 62],
    [-19, 72],
  ],
  right: [
    [36, 62],
    [19, 72],
  ],
};

const bearer = (look: Look, load: string) => person(look, carrying, put(0, 62, load, { scale: 0.62 }));

/** Seated at a table with a laptop, the table's top at 88. */
const atWork = (look: Look, width: number) =>
  within(
    boxOutline(-60, -60, 120, 148, 0),
    person(look, {
      left: [
        [-34, 66],
        [-16, 80],
      ],
      right: [
        [34, 66],
        [16, 80],
      ],
    }),
  ) +
  shape('M-25 54H25L28 86H-28Z', '#c3ced6') +
  put(0, 70, heart(white), { scale: 0.65 }) +
  box(-width / 2, 86, width, 7, 3.5, '#c98b5a') +
  box(-width / 2 + 16, 93, 6, 55, 2, '#a86f43') +
  box(width / 2 - 22, 93, 6, 55, 2, '#a86f43');

/** A proposal in a chat; its card shows it whole. */
const proposal = (tint: string, patchTint: string, ...things: string[]): Picture =>
  picture(280, 175, box(0, 0, 280, 175, 0, tint), put(140, 88, patch(patchTint), { scale: 1.05 }), ...things);

type Role = { colour: string; pale: string; look: Look; sign: (fill: string) => string };

const expert: Role = { colour: '#8b49cc', pale: '#eadbf8', look: { ...sam, top: white }, sign: star };
const insider: Role = { colour: vardumColors.orange, pale: '#ffe0d6', look: { ...leo, top: white }, sign: heart };

/** Top of a role's card; the card's texts begin at 90 points, where it has faded to white. */
const roleTop = ({ colour, pale, sign }: Role): Picture =>
  picture(
    355,
    150,
    box(0, 0, 355, 150, 0, white),
    shape('M0 0H355V62Q178 122 0 62Z', pale),
    put(6, 4, confetti(343, 60, 30)),
    circle(178, 46, 34, white),
    circle(178, 46, 29, colour),
    put(178, 46, sign(white), { scale: 1.7 }),
  );

/** The member beside a role's question; the head rises above the card, whose edge cuts the body. */
const roleFigure = ({ colour, look, sign }: Role, height: number): Picture =>
  picture(
    155,
    height,
    within(
      boxOutline(0, 0, 155, height, 0),
      put(
        80,
        46,
        person(look, {
          right: [
            [40, 46],
            [40, 10],
          ],
        }),
        { scale: 1.45 },
      ),
    ),
    put(62, 118, circle(0, 0, 13, white) + put(0, 0, sign(colour), { scale: 0.85 })),
    put(22, 40, sparkle(white), { scale: 1.1 }),
    put(16, 72, sparkle(white), { scale: 0.6 }),
  );

export const cards: Pictures = {
  'deals/gift_box_men.png': picture(
    280,
    244,
    put(140, 124, patch(paleViolet), { scale: 1.34 }),
    put(140, 232, shadow(220)),
    put(122, 62, bearer(leo, giftBox(red, '#d93248'))),
    put(210, 188, giftBox('#8b49cc', '#6b33a6'), { scale: 0.92 }),
    put(48, 230, pottedPlant(yellow), { scale: 1.1 }),
    put(206, 70, priceTag(), { scale: 0.6, turn: 8 }),
    put(60, 60, sparkle(yellow)),
    put(248, 116, heart(red), { scale: 0.8 }),
  ),
  'deals/gift_box_woman.png': picture(
    169,
    180,
    put(84, 94, patch('#eadbf8'), { scale: 0.82 }),
    put(84, 168, shadow(110)),
    put(84, 34, bearer(maya, giftBox('#8b49cc', '#6b33a6')), { scale: 0.78 }),
    put(34, 40, sparkle(yellow)),
    put(138, 50, heart(red), { scale: 0.75 }),
    put(140, 110, sparkle(yellow), { scale: 0.7 }),
  ),
  'pageCreation/lady.png': picture(
    280,
    244,
    put(140, 124, patch(paleYellow), { scale: 1.34 }),
    put(140, 232, shadow(220)),
    put(190, 166, shop('#3f4c8c'), { scale: 1.5 }),
    put(
      92,
      60,
      person(ida, {
        right: [
          [42, 50],
          [48, 24],
        ],
      }),
    ),
    put(186, 40, bubble(violet, star(yellow)), { scale: 0.95 }),
    put(36, 230, plant(), { scale: 0.95 }),
  ),
  'pageCreation/lady2.png': picture(
    344,
    133,
    put(172, 70, patch(paleGreen), { scale: 0.92 }),
    put(276, 92, shop('#3f4c8c'), { scale: 0.86 }),
    put(166, 32, atWork(noor, 140), { scale: 0.66 }),
    put(92, 50, bubble(green, wordLines(white)), { scale: 0.9 }),
    put(88, 130, pottedPlant(red), { scale: 0.7 }),
    put(328, 128, plant(), { scale: 0.6 }),
    line('M56 130H322', '#b9e6d8', 3),
  ),
  'introduction/introductionBg.png': picture(
    375,
    170,
    box(0, 0, 375, 170, 0, green),
    circle(40, 20, 96, white, { opacity: 0.1 }),
    circle(344, 150, 110, white, { opacity: 0.1 }),
    put(188, 172, skyline([white, white, white], green), { scale: 1.4, opacity: 0.16 }),
    put(8, 6, confetti(330, 70, 26)),
    put(
      76,
      84,
      person(tom, {
        right: [
          [42, 46],
          [36, 4],
        ],
      }),
    ) +
      put(
        300,
        84,
        person(ada, {
          left: [
            [-42, 46],
            [-36, 4],
          ],
        }),
      ),
    put(188, 62, bubble(white, put(0, 0, heart(red), { scale: 1.3 })), { scale: 1.35 }),
  ),
  'communityJoined/post.png': picture(
    355,
    330,
    box(0, 0, 355, 330, 0, white),
    shape('M0 0H355V150Q178 214 0 150Z', paleGreen),
    put(40, 66, cloud(), { scale: 0.8 }),
    put(312, 56, cloud(), { scale: 0.7 }),
    put(6, 6, confetti(343, 40, 26)),
  ),
  'communityRoles/expertsPopupBackground.png': roleTop(expert),
  'communityRoles/insidersPopupBackground.png': roleTop(insider),
  'communityRoles/expertsBannerBackground.png': roleFigure(expert, 176),
  'communityRoles/insidersBannerBackground.png': roleFigure(insider, 170),
  'interactions/coffee.png': proposal(
    '#ffe9d9',
    '#ffdcc2',
    put(94, 96, mug(), { scale: 1.05, flip: true }),
    put(184, 96, mug(red, '#d93248'), { scale: 1.05 }),
    put(139, 66, heart(red), { scale: 1.2 }),
    line('M50 136H232', '#d9a077', 5),
  ),
  'interactions/drink.png': proposal(
    '#f0d9ff',
    '#e6c6fb',
    put(112, 92, wineGlass(red), { scale: 1.6, turn: 14 }),
    put(168, 92, wineGlass(yellow), { scale: 1.6, turn: -14 }),
    line('M140 26V12M118 30L110 18M162 30L170 18', violet, 4),
    put(64, 60, sparkle(white)),
    put(222, 68, sparkle(white), { scale: 0.8 }),
  ),
  'interactions/business.png': proposal(
    '#ffd9d9',
    '#ffc9c9',
    put(140, 94, briefcase, { scale: 1.2 }),
    put(70, 62, bubble(white, typingDots(red)), { scale: 0.8 }),
    put(214, 56, bubble(white, wordLines(blue), true), { scale: 0.8 }),
  ),
  // Stands behind a card that covers its lower half.
  'modals/man.png': picture(
    300,
    242,
    put(14, 6, confetti(272, 150, 60)),
    put(
      150,
      74,
      person(tom, {
        left: [
          [-46, 34],
          [-36, -14],
        ],
        right: [
          [46, 34],
          [36, -14],
        ],
      }),
      { scale: 1.12 },
    ),
  ),
  'setGender/group369.png': picture(
    250,
    200,
    put(125, 104, patch(paleBlue), { scale: 1.16 }),
    put(125, 190, shadow(170)),
    put(
      86,
      46,
      person(ida, {
        left: [
          [-42, 46],
          [-34, 8],
        ],
      }),
      { scale: 0.84 },
    ),
    put(
      160,
      46,
      person(leo, {
        right: [
          [42, 46],
          [34, 8],
        ],
      }),
      { scale: 0.84 },
    ),
    put(123, 34, heart(red), { scale: 0.9 }),
    put(28, 188, plant(), { scale: 0.72 }),
    put(224, 188, plant(), { scale: 0.72 }),
  ),
};
