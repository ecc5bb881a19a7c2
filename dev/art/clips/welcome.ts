/*
 * Draws the three slides of the welcome, each as SVG text for a given time. The scenes share a
 * size, a ground and a skyline, and are built from the back to the front: patch, city, shadow,
 * then people and what floats above them. The first two are made to repeat, so their movements
 * come back to where they began, while the third adds things and keeps them. The length inside a
 * scene must match the one given in `welcome`.
 */
import { pop, swing, visit, type Clips } from './clip';
import { actor, card, wavingArm } from './neighbourhood';
import { openHand } from '../drawing/hands';
import { briefcase, home, medicalHeart, scales, suitcase, toolbox } from '../drawing/objects';
import { green, paleBlue, paleGreen, paleYellow, red, violet, white, yellow } from '../drawing/palette';
import { neighbours } from '../drawing/people';
import { bubble, cloud, heart, patch, pin, plant, shadow, skyline, sparkle, wordLines } from '../drawing/scenery';
import { put } from '../drawing/svg';

/**
 * At 2.56 pixels a point the slide is 960 by 768, both whole numbers.
 */
const slide = { width: 375, height: 300, pixelsPerPoint: 2.56 };
/**
 * Lower than in the onboarding scenes, because a slide is 300 high; 32 points stay free below.
 */
const GROUND = 268;

const city = (walls: [string, string, string], pane: string) => put(187, GROUND, skyline(walls, pane), { scale: 1.06 });

/** Somebody has arrived, and the neighbours wave. */
const meetLocals = (time: number) => {
  const seconds = 5;
  // Both sides swing in step, so `wave(1)` and `wave(-1)` are mirror images at every moment.
  const wave = (side: 1 | -1) => wavingArm(side, time, seconds, 6);
  // Two bubbles take turns. The hand is there from the first moment, since its visit began at -1,
  // and has gone at 2.3 s; the heart stays from 2.4 to 4.8 s. The hand pops up again at 4.75 s and
  // is about full-sized at 5 s, ready for the loop to start with it.
  return [
    put(186, 149, patch(paleGreen), { scale: 1.84 }),
    put(286 + 6 * swing(time, seconds), 66, cloud(), { scale: 0.8 }),
    city(['#bfeadd', '#cbeee4', '#b3e6d7'], '#e6f8f2'),
    put(187, GROUND + 1, shadow(320)),
    put(133, GROUND - 30, suitcase(), { scale: 0.68 }),
    actor(neighbours.maya, time, seconds, { x: 90, ground: GROUND, scale: 0.92, pose: { right: wave(1) } }),
    actor(neighbours.ada, time, seconds, { x: 318, ground: GROUND - 3, scale: 0.86 }),
    actor(neighbours.tom, time, seconds, { x: 250, ground: GROUND, scale: 0.94, pose: { left: wave(-1) } }),
    put(36, GROUND, plant(), { scale: 0.75 }),
    put(354, GROUND, plant(), { scale: 0.6 }),
    put(176, 70, bubble(red, put(0, 1, heart(white), { scale: 1.35 })), { scale: visit(time, 2.4, 4.8) }),
    put(
      196,
      62,
      bubble(violet, put(0, 3, openHand('#ffc94d'), { scale: 0.34, turn: 12 * swing(time, seconds, 5) }), true),
      {
        scale: time < 2.3 ? 1.05 * visit(time, -1, 2.3) : 1.05 * pop(time, 4.75),
      },
    ),
  ].join('');
};

/** Work and a home wait in the city. */
const discoverCity = (time: number) => {
  const seconds = 4;
  // One swing leads the whole scene. At 1 s it is 1: the left hand is up at 18, the right one down
  // at 34, the left card at its largest, 0.93, and the right one at its smallest, 0.83.
  const point = swing(time, seconds);
  // A start of 0.5 is half a swing away, so one side sinks while the other rises. A card and its
  // pin get the same start, which keeps them 44 apart.
  const float = (start: number) => 5 * swing(time, seconds, 1, start);
  return [
    put(186, 149, patch(paleBlue), { scale: 1.84 }),
    put(214 + 7 * swing(time, seconds, 1, 0.2), 58, cloud(), { scale: 0.8 }),
    city(['#b5dcfb', '#c6e4fc', '#a8d5f9'], '#eaf5ff'),
    put(187, GROUND + 1, shadow(300)),
    actor(neighbours.ida, time, seconds, {
      x: 187,
      ground: GROUND,
      scale: 0.98,
      pose: {
        left: [
          [-38, 52],
          [-46, 26 - 8 * point],
        ],
        right: [
          [38, 52],
          [46, 26 + 8 * point],
        ],
        tilt: -5 * point,
      },
    }),
    put(92, 116 + float(0), card(home, 104), { scale: 0.88 + 0.05 * point, turn: -4 }),
    put(282, 116 + float(0.5), card(briefcase, 104), { scale: 0.88 - 0.05 * point, turn: 4 }),
    put(130, 72 + float(0), pin(red), { scale: 1.15 }),
    put(321, 72 + float(0.5), pin(green), { scale: 1.15 }),
    put(30, GROUND, plant(), { scale: 0.7 }),
    put(346, GROUND, plant(), { scale: 0.8 }),
  ].join('');
};

/** Who understands each other can help each other. It plays once. */
const speakYourLanguage = (time: number) => {
  const seconds = 5;
  // The order is that of their appearance, from left to right.
  const helpers = [medicalHeart, scales, toolbox];
  // The answer comes at 0.7 s, the helpers at 1.4, 1.85 and 2.3 s, and the sparkles from 2.9 s on;
  // nothing leaves, so the last picture is the full one. A card of 104 at scale 0.52 is about 54
  // wide, and steps of 58 leave a gap of 4 between them. The middle one is 9 higher.
  return [
    put(186, 149, patch(paleYellow), { scale: 1.84 }),
    city(['#ffe9a6', '#fff0c2', '#ffe59a'], '#fffaea'),
    put(187, GROUND + 1, shadow(300)),
    actor(neighbours.noor, time, seconds, {
      x: 92,
      ground: GROUND,
      scale: 0.95,
      pose: {
        right: [
          [36, 60],
          [44, 40 + 5 * swing(time, seconds, 4)],
        ],
      },
    }),
    actor(neighbours.leo, time, seconds, {
      x: 284,
      ground: GROUND,
      scale: 0.97,
      pose: {
        left: [
          [-36, 60],
          [-44, 40 + 5 * swing(time, seconds, 4, 0.5)],
        ],
      },
    }),
    put(36, GROUND, plant(), { scale: 0.75 }),
    put(346, GROUND, plant(), { scale: 0.65 }),
    put(148, 128, bubble(green, wordLines(white)), { scale: 1.1 }),
    put(229, 124, bubble(green, put(0, 1, heart(white), { scale: 1.35 }), true), { scale: 1.1 * pop(time, 0.7) }),
    ...helpers.map((helper, index) =>
      put(132 + index * 58, 60 + (index === 1 ? -9 : 0) + 3 * swing(time, seconds, 2, index / 3), card(helper, 104), {
        scale: 0.52 * pop(time, 1.4 + index * 0.45),
      }),
    ),
    put(340, 84, sparkle(yellow), { scale: 1.3 * pop(time, 2.9) }),
    put(38, 96, sparkle(green), { scale: 1.1 * pop(time, 3.1) }),
  ].join('');
};

/**
 * A new length here needs the same change in the scene, whose swings and times are reckoned from
 * it.
 */
export const welcome: Clips = {
  'video1.mp4': { ...slide, seconds: 5, draw: meetLocals },
  'video2.mp4': { ...slide, seconds: 4, draw: discoverCity },
  'video3.mp4': { ...slide, seconds: 5, draw: speakYourLanguage },
};
