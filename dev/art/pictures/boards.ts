import { vardumColors } from '@/core/tokens/colors';

import { type Picture, type Pictures, picture } from './picture';
import * as objects from '../drawing/objects';
import {
  blue,
  green,
  ink,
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
import { bust, neighbours } from '../drawing/people';
import { cloud, heart, paperPlane, patch, skyline, sparkle } from '../drawing/scenery';
import { box, circle, line, put, within, circleOutline } from '../drawing/svg';

/** An object alone; it stands in menus and breadcrumbs as well as in headers and empty lists. */
const alone = (object: string, side = 100): Picture =>
  picture(side, side, put(side / 2, side / 2, object, { scale: side / 100 }));

/** An object on a soft patch, in place of a photo that a post doesn't have. */
const placeholder = (object: string, tint: string): Picture =>
  picture(
    120,
    126,
    put(60, 64, patch(tint), { scale: 0.56 }),
    put(60, 64, object, { scale: 0.72 }),
    put(104, 24, sparkle(white), { scale: 0.8 }),
  );

/** Object in a rounded square, as the first rows of a search show it. */
const tile = (object: string, tint: string): Picture =>
  picture(70, 70, box(0, 0, 70, 70, 15, tint), put(35, 35, object, { scale: 0.5 }));

/** The broad background of a board's header: its title stands in white between four things of the board's kind. */
const header = (colour: string, things: [string, string, string, string]): Picture =>
  picture(
    375,
    290,
    box(0, 0, 375, 290, 0, colour),
    circle(30, 40, 120, white, { opacity: 0.08 }),
    circle(350, 250, 150, white, { opacity: 0.08 }),
    put(188, 290, skyline([white, white, white], colour), { scale: 1.42, opacity: 0.13 }),
    // Clear of the arrow back.
    put(92, 76, things[0], { scale: 0.8, turn: -12 }),
    put(322, 92, things[1], { scale: 0.8, turn: 12 }),
    put(70, 232, things[2], { scale: 0.8, turn: 8 }),
    put(308, 236, things[3], { scale: 0.8, turn: -8 }),
    box(0, 0, 375, 290, 0, ink, { opacity: 0.08 }),
  );

const profile = within(
  circleOutline(0, 0, 46),
  circle(0, 0, 46, paleViolet) + put(0, 0, bust(neighbours.maya), { scale: 1.1 }),
);

const solution = (object: string, tint: string): Picture =>
  picture(90, 90, circle(45, 45, 45, tint), put(45, 45, object, { scale: 0.6 }));

export const boards: Pictures = {
  'city/events.png': alone(objects.calendarPage()),
  'city/giveAndTake.png': alone(objects.armchair),
  'city/jobs.png': alone(objects.briefcase),
  'city/realEstate.png': alone(objects.home),
  'city/tipRequest.png': alone(objects.question),
  'city/deal.png': alone(objects.priceTag()),
  'city/profile.png': alone(profile),
  'city/people2x.png': header(vardumColors.greenyBlue, [
    objects.members,
    objects.statusBubble,
    objects.mug(yellow),
    put(0, 0, heart(red), { scale: 3.4 }),
  ]),
  'city/recommendations2x.png': header(vardumColors.cerise, [
    objects.award,
    objects.bowl,
    objects.mug(),
    objects.openBook(blue),
  ]),
  'city/announcements2x.png': header(green, [
    objects.megaphone,
    objects.calendarPage(),
    objects.members,
    objects.statusBubble,
  ]),
  'city/packages2x.png': header('#e3a500', [
    objects.parcel,
    objects.planeOverCloud,
    objects.suitcase(),
    objects.giftBox(),
  ]),
  'city/promotions2x.png': header(vardumColors.blueGrey, [
    objects.megaphone,
    objects.shop(),
    objects.giftBox(),
    objects.priceTag(),
  ]),

  'suggestedItems/tipRequest3x.png': placeholder(objects.question, paleGreen),
  'suggestedItems/recommendation3x.png': placeholder(objects.award, paleRed),
  'suggestedItems/package3x.png': placeholder(objects.parcel, paleYellow),
  'suggestedItems/promotion3x.png': placeholder(objects.megaphone, vardumColors.veryLightBlue),
  'suggestedItems/job3x.png': placeholder(objects.briefcase, paleBlue),
  'suggestedItems/realEstate3x.png': placeholder(objects.home, paleRed),
  'suggestedItems/giveAndTake3x.png': placeholder(objects.armchair, '#d5f4f8'),
  'suggestedItems/statusUpdate3x.png': placeholder(objects.statusBubble, paleGreen),
  'suggestedItems/event3x.png': placeholder(objects.calendarPage(), paleYellow),
  'suggestedItems/group3x.png': placeholder(objects.members, paleYellow),
  'suggestedItems/page3x.png': placeholder(objects.shop(), paleViolet),
  'suggestedItems/guide-headerx3.png': placeholder(objects.openBook(), '#ffe6dc'),

  'search/realEstate.png': tile(objects.home, '#ffeaf0'),
  'search/giveAndTake.png': tile(objects.armchair, '#e0f7fa'),
  'search/job.png': tile(objects.briefcase, paleBlue),
  'search/event.png': tile(objects.calendarPage(), paleYellow),
  'search/deal.png': tile(objects.priceTag(), '#f1e8fa'),
  'search/neighborhood.png': tile(objects.houseWithPin, paleGreen),

  'interactions/indicators/giveAndTake.png': alone(objects.armchair, 40),
  'interactions/indicators/realEstate.png': alone(objects.home, 40),
  'interactions/indicators/job.png': alone(objects.briefcase, 40),

  'solutions/realEstate.png': solution(objects.home, '#ffeaf0'),
  'solutions/giveAndTake.png': solution(objects.armchair, '#e0f7fa'),
  'solutions/job.png': solution(objects.briefcase, paleBlue),
  'solutions/events.png': solution(objects.calendarPage(), paleYellow),
  'solutions/bubbles.jpg': picture(
    375,
    222,
    box(0, 0, 375, 222, 0, violet),
    circle(330, 30, 110, white, { opacity: 0.1 }),
    circle(330, 30, 66, white, { opacity: 0.1 }),
    circle(24, 206, 88, white, { opacity: 0.1 }),
    circle(186, 236, 58, white, { opacity: 0.07 }),
    circle(250, 150, 16, white, { opacity: 0.16 }),
    circle(282, 182, 7, white, { opacity: 0.2 }),
    circle(120, 34, 11, white, { opacity: 0.14 }),
    put(318, 176, cloud(white), { scale: 0.9, opacity: 0.16 }),
    line('M236 60C262 40 286 58 306 44', white, 2, { opacity: 0.5 }),
    put(326, 40, paperPlane(), { scale: 0.8, turn: -12 }),
  ),

  'topics/essentials.png': alone(objects.toolbox, 40),
  'topics/family.png': alone(objects.pram, 40),
  'topics/finance.png': alone(objects.coins, 40),
  'topics/eatDrink.png': alone(objects.bowl, 40),
  'topics/guides.png': alone(objects.foldedMap, 40),
  'topics/health.png': alone(objects.medicalHeart, 40),
  'topics/legal.png': alone(objects.scales, 40),
  'topics/lifestyle.png': alone(objects.artistPalette, 40),
  'topics/travel.png': alone(objects.planeOverCloud, 40),
};
