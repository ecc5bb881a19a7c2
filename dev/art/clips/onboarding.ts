/*
 * Turns a time in seconds into the SVG text of a scene, for the clips of sign-in, sign-up and the
 * welcome. The time goes through `swing`, `glide`, `pop` and `visit`, which make it into places,
 * sizes and turns, and these go into `put`, `actor` and the shape helpers. The pieces of a scene
 * are joined in list order and later ones lie on top, so backgrounds come first. A scene works
 * with its own length, which has to agree with `seconds` in its entry of `onboarding`, or its
 * swings would not end where they began.
 */
import { glide, pop, swing, visit, type Clip, type Clips } from './clip';
import { actor, wavingArm } from './neighbourhood';
import { openHand } from '../drawing/hands';
import { bell, home, key, toolbox } from '../drawing/objects';
import {
  blue,
  cloudGrey,
  deepGreen,
  green,
  ink,
  mist,
  paleBlue,
  paleGreen,
  paleRed,
  paleViolet,
  paleYellow,
  red,
  slate,
  violet,
  white,
  yellow,
} from '../drawing/palette';
import { head, neighbours, type Look } from '../drawing/people';
import { bubble, confetti, globe, heart, patch, pin, plant, shadow, skyline, sparkle, star } from '../drawing/scenery';
import { box, circle, dashes, ellipse, line, put, shape } from '../drawing/svg';

/** The box above a step's title. */
const header = { width: 375, height: 284.375, pixelsPerPoint: 2.56 };
/**
 * The height at which feet, houses and plants stand in the header scenes. It counts downwards from
 * the top, so a smaller number is higher; about 30 points stay free below it.
 */
const GROUND = 254;

/**
 * It has to be the first piece of a scene, because its patch would cover whatever was painted
 * before it.
 */
const stage = (fill: string, walls: [string, string, string], pane: string) =>
  put(186, 141, patch(fill), { scale: 1.74 }) +
  put(187, GROUND, skyline(walls, pane), { scale: 1.02 }) +
  put(187, GROUND + 1, shadow(310)) +
  put(32, GROUND, plant(), { scale: 0.7 }) +
  put(350, GROUND, plant(), { scale: 0.6 });

/** A house goes up, and somebody still works on it. */
const stillInWork = (time: number) => {
  const seconds = 4;
  // Four swings in four seconds, with the lower half of each cut off: the hammer strikes in the
  // first half of a second and rests in the second half. At 0.25 s it is 1, at 0.75 s it is 0.
  const knock = Math.max(0, swing(time, seconds, 4));
  // The floors are 44 apart but 42 high, so a gap of 2 stays between them. Their feet are at 254,
  // 210 and 166, and the scaffold's bars at 210 and 166 run over these joints.
  const floors = [0, 1, 2].map(floor =>
    put(
      234,
      GROUND - floor * 44,
      box(-52, -42, 104, 42, 4, floor % 2 ? '#ffe08a' : yellow) +
        [-30, 0, 30].map(x => box(x - 8, -32, 16, 20, 3, white)).join(''),
    ),
  );
  // The hand and the hammer use the same point, (52, 22 + 16 * knock), so they have to be changed
  // together or the tool leaves the hand. At a full knock both are at 38 and the hammer has turned
  // from 20 to 54 degrees. The hanging load moves 8 up and down around 88, so its underside gets
  // no lower than 90, well above the top floor at 124.
  return [
    stage(paleYellow, ['#ffe9a6', '#fff0c2', '#ffe59a'], '#fffaea'),
    ...floors,
    line(`M172 ${GROUND}V98M296 ${GROUND}V98M172 210H296M172 166H296M172 122H296`, slate, 4),
    put(234, 88 + 8 * swing(time, seconds), line('M0-70V-24', slate, 2.5) + box(-30, -24, 60, 18, 4, red)),
    line('M130 22H322M306 22V252', deepGreen, 7),
    put(334, GROUND - 22, toolbox, { scale: 0.52 }),
    actor(neighbours.leo, time, seconds, {
      x: 112,
      ground: GROUND,
      scale: 0.9,
      pose: {
        right: [
          [40, 56],
          [52, 22 + 16 * knock],
        ],
      },
      held: put(52, 22 + 16 * knock, line('M0 4V-20', '#a86f43', 6) + box(-9, -30, 24, 13, 4, ink), {
        turn: 20 + 34 * knock,
      }),
    }),
  ].join('');
};

/** Somebody leans on a sign and waits, in good spirits. */
const womanLean = (time: number) => {
  const seconds = 4;
  // The woman is drawn around a point of her own so that she can be turned as a whole. Her face is
  // 168 * 0.93, about 156, above her soles; with `ground` 156 it falls on the origin, and the turn
  // of 3 degrees moves the feet and leaves the face in place. The outer `put` then brings that
  // origin to 98, and 98 + 156 is `GROUND`.
  return [
    stage(paleViolet, ['#d3d6fb', '#dfe1fc', '#c9cdfa'], '#f3f4ff'),
    line(`M222 ${GROUND}V150`, '#a86f43', 8),
    put(222, 118, box(-66, -40, 132, 72, 12, violet) + box(-56, -30, 112, 52, 7, white)),
    put(222, 114, heart(red), { scale: 1.7 + 0.18 * swing(time, seconds, 2) }),
    put(
      124,
      GROUND - 156,
      put(
        0,
        0,
        actor(neighbours.ida, time, seconds, {
          x: 0,
          ground: 156,
          scale: 0.93,
          pose: {
            right: [
              [30, 52],
              [46, 46],
            ],
            legs: [
              [
                [-9, 118],
                [-12, 156],
              ],
              [
                [16, 112],
                [-2, 156],
              ],
            ],
            tilt: 6 * swing(time, seconds),
          },
        }),
        { turn: 3 },
      ),
    ),
    put(318, 92, sparkle(yellow), { scale: 1.2 + 0.4 * swing(time, seconds, 2) }),
    put(66, 70, sparkle(green), { scale: 1 + 0.4 * swing(time, seconds, 2, 0.5) }),
  ].join('');
};

/** Two people on two sides of the world find each other. */
const connect = (time: number) => {
  const seconds = 4;
  // The share of the loop that has passed, from 0 up to just under 1; a time of 4 s counts as 0
  // again.
  const way = (time / seconds) % 1;
  // Runs from a half circle down to 0, so that the heart goes from left to right over the top: it
  // is at (112, 74) at the start, (188, 30) halfway and close to (264, 74) at the end.
  const angle = Math.PI * (1 - way);
  // The heart's path starts and ends where the dashed arc does, so the two need changing together.
  // Its `visit` is given `way`, a share and not seconds: starting at -0.3 makes the heart
  // full-sized from the first moment, and it shrinks over the last quarter of the way. This scene
  // leaves out `stage`, as the globe takes the place of the skyline, and so sets its own patch,
  // shadow and plants.
  return [
    put(186, 141, patch(paleBlue), { scale: 1.74 }),
    put(187, GROUND + 1, shadow(300)),
    put(187, 168, globe(blue, green), { scale: 1.6, turn: 4 * swing(time, seconds) }),
    actor(neighbours.maya, time, seconds, {
      x: 62,
      ground: GROUND,
      scale: 0.88,
      pose: { right: wavingArm(1, time, seconds, 4) },
    }),
    actor(neighbours.tom, time, seconds, {
      x: 314,
      ground: GROUND,
      scale: 0.9,
      pose: { left: wavingArm(-1, time, seconds, 4) },
    }),
    dashes('M112 74A80 46 0 0 1 264 74', blue, 3, 0.1, 8),
    put(188 + 76 * Math.cos(angle), 74 - 44 * Math.sin(angle), heart(red), {
      scale: 1.5 * visit(way, -0.3, 1) || 0.01,
    }),
    put(30, GROUND, plant(), { scale: 0.6 }),
    put(350, GROUND, plant(), { scale: 0.6 }),
  ].join('');
};

/** A woman and a man, side by side, say hello in turn. */
const chooseGender = (time: number) => {
  const seconds = 4;
  // Says whose turn it is: 0 until 1.7 s, 1 from 2.1 to 3.6 s, and 0 again at 4 s, so that the
  // loop closes. One arm gets `turn` and the other `1 - turn`, which lowers one while the other
  // rises; at 1.9 s both are halfway. `wavingArm` also shrinks its waving with the lift, so an arm
  // that hangs is still.
  const turn = glide(time, 1.7, 2.1) - glide(time, 3.6, 4);
  return [
    stage(paleRed, ['#ffc9d2', '#ffd7de', '#ffc0ca'], '#fff2f4'),
    actor(neighbours.sam, time, seconds, {
      x: 136,
      ground: GROUND,
      scale: 0.98,
      pose: { left: wavingArm(-1, time, seconds, 6, 1 - turn) },
    }),
    actor(neighbours.leo, time, seconds, {
      x: 238,
      ground: GROUND,
      scale: 1,
      pose: { right: wavingArm(1, time, seconds, 6, turn) },
    }),
    put(187, 58, heart(red), { scale: 1.5 + 0.25 * swing(time, seconds, 4) }),
    put(64, 84, sparkle(yellow), { scale: 1.2 + 0.3 * swing(time, seconds, 2) }),
    put(318, 76, sparkle(green), { scale: 1.2 + 0.3 * swing(time, seconds, 2, 0.5) }),
  ].join('');
};

/** A door that opens to whoever has a key. */
const openDoor = (time: number) => {
  const seconds = 4;
  // 0 is shut and 1 is open. The door opens from 0.6 to 1.3 s and is shut again by 3.95 s, just
  // before the loop starts over.
  const open = glide(time, 0.6, 1.3) - glide(time, 3.3, 3.95);
  // The door's free side, which the door itself passes by 4 and the knob keeps 8 away from. Shut,
  // the door ends at 226, exactly where the lit opening ends (154 + 72); open, it ends at 186.
  const edge = 222 - 40 * open;
  // The light comes first, then the heart, then the door, so that the door hides both while it is
  // shut. Its left side stays at 154 like a hinge, while the right side gets shorter by 10 at the
  // top and 8 at the bottom, which looks like depth. A heart of size 0 becomes 0.01, too small to
  // notice. Hand and key share the height 38 - 8 * open.
  return [
    stage(paleGreen, ['#bfeadd', '#cbeee4', '#b3e6d7'], '#e6f8f2'),
    box(146, 84, 88, GROUND - 84, 8, deepGreen),
    box(154, 92, 72, GROUND - 92, 4, '#fff3cc'),
    put(190, 176, heart(red), { scale: 2.1 * open || 0.01 }),
    shape(`M154 92L${edge + 4} ${92 + 10 * open}V${GROUND - 8 * open}L154 ${GROUND}Z`, green),
    circle(edge - 8, 180, 4, yellow),
    actor(neighbours.ada, time, seconds, {
      x: 292,
      ground: GROUND,
      scale: 0.92,
      pose: {
        left: [
          [-38, 56],
          [-46, 38 - 8 * open],
        ],
      },
      held: put(-54, 38 - 8 * open, key(yellow), { scale: 0.42, turn: 180 + 80 * open }),
    }),
    actor(neighbours.noor, time, seconds, {
      x: 86,
      ground: GROUND,
      scale: 0.9,
      pose: { right: wavingArm(1, time, seconds, 4) },
    }),
  ].join('');
};

/** A camera that takes a picture of whoever looks at it. Its ground is that of the place it is shown in. */
const camera = (time: number) => {
  // The sixth power makes a short flash out of a slow swing: at 0.25 s the swing is 0.5 and the
  // flash about 0.016, at 0.75 s both are 1. In the second half of the clip it stays 0 and the
  // sparkle keeps its smallest size, 0.3.
  const flash = Math.max(0, swing(time, 3, 1)) ** 6;
  return [
    put(90, 98, ellipse(0, 0, 62, 4, ink, { opacity: 0.08 })),
    put(
      90,
      60,
      box(-26, -44, 34, 18, 6, slate) + box(-56, -32, 112, 68, 14, green) + box(-56, -8, 112, 18, 0, deepGreen),
    ),
    put(90, 62, circle(0, 0, 27, white) + circle(0, 0, 20, ink) + circle(0, 0, 12, blue) + circle(-6, -6, 4, white)),
    circle(132, 40, 5, yellow),
    put(132, 38, sparkle(yellow), { scale: 0.3 + 3.2 * flash, opacity: 0.9 }),
  ].join('');
};

/** A pill with a neighbour who greets. */
const greeting = (look: Look, background: string, sign: string): Clip => ({
  width: 166,
  height: 50,
  seconds: 3,
  background,
  // Head, hand and sign pop up one after another, at 0.1, 0.35 and 0.7 s, and the last has settled
  // by 1.15 s. The swings divide by 3, the length of the clip; if `seconds` changes, so must they.
  draw: time =>
    put(34, 30, head(look), { scale: 0.95 * pop(time, 0.1), turn: 5 * swing(time, 3, 3) }) +
    put(84, 27, openHand('#ffd15c'), { scale: 0.42 * pop(time, 0.35), turn: 16 * swing(time, 3, 5) }) +
    put(130, 25, sign, { scale: pop(time, 0.7) * (1 + 0.12 * swing(time, 3, 4)) }),
});

/** News that arrive on a phone. */
const notification = (time: number) => {
  const seconds = 4;
  // A card comes at `from` and is gone a little after the one before it: those from 0.5, 1 and 1.5
  // s end at 3.75, 3.8 and 3.85 s. All are away before the loop ends at 4 s.
  const note = (y: number, from: number, colour: string, sign: string) =>
    put(
      135,
      y,
      box(-62, -16, 124, 34, 10, ink, { opacity: 0.1 }) +
        box(-62, -18, 124, 34, 10, white) +
        circle(-43, -1, 11, colour) +
        put(-43, -1, sign, { scale: 0.62 }) +
        line('M-24-6H42M-24 5H14', cloudGrey, 4.5),
      { scale: visit(time, from, seconds - 0.3 + from / 10) || 0.01 },
    );
  // The cards are 124 wide and the phone 102, so they stick out by 11 on both sides and have to
  // come after it. The bell's swing grows during the first second and dies down during the last,
  // so it hangs straight where the loop closes.
  return [
    put(133, 122, patch(paleGreen), { scale: 1.3 }),
    put(135, 222, shadow(130)),
    box(84, 24, 102, 196, 18, ink),
    box(90, 30, 90, 184, 13, mist),
    box(120, 34, 30, 6, 3, ink),
    note(86, 0.5, red, heart(white)),
    note(128, 1, blue, star(white)),
    note(170, 1.5, violet, put(0, 2, openHand(white), { scale: 0.28 })),
    put(190, 46, bell(), { scale: 0.62, turn: 14 * swing(time, seconds, 8) * glide(2 - Math.abs(time - 2), 0, 1) }),
  ].join('');
};

/** Full-screen: the whole street is there to welcome a new member, with calm room at the top for a title. */
const welcomeOverlay = (time: number) => {
  // Look, x, ground and scale, from the back row to the front. The order matters twice: later
  // people cover earlier ones, and the place in the list sets when somebody appears. The two
  // changed looks are copies, so `neighbours` stays as it is for the other scenes.
  const crowd: [Look, number, number, number][] = [
    [neighbours.otto, 66, 650, 1.1],
    [neighbours.sam, 312, 652, 1.1],
    [neighbours.ida, 190, 640, 1.12],
    [neighbours.tom, 122, 716, 1.3],
    [{ ...neighbours.ada, trousers: ink }, 254, 716, 1.3],
    [{ ...neighbours.leo, top: white }, 40, 780, 1.45],
    [neighbours.noor, 342, 780, 1.45],
    [neighbours.maya, 190, 792, 1.55],
  ];
  // The pale green box comes after the confetti and before the crowd: it dims the confetti behind
  // the title without veiling people. Each person starts 420 lower and rises 0.12 s after the one
  // before; the last starts at 0.84 s and stands by 1.29 s. The bobbing adds 0 to 6 to the ground,
  // twice a second, and is shifted by an eighth of a swing from one person to the next.
  return [
    box(0, 0, 390, 844, 0, green),
    put(195, 700, skyline(['#58d2ae', '#66d8b7', '#4fcda8'], '#83e2c6'), { scale: 1.5 }),
    box(0, 700, 390, 144, 0, '#38b892'),
    put(0, time * 110 - 700, confetti(195, 700, 70), { scale: 2, opacity: glide(time, 0.8, 1.3) }),
    box(0, 0, 390, 230, 0, green, { opacity: 0.88 }),
    ...crowd.map(([look, x, ground, scale], index) =>
      put(
        0,
        420 * (1 - pop(time, 0.12 * index)),
        actor(look, time, 6, {
          x,
          ground: ground + 6 * Math.abs(swing(time, 6, 6, index / 8)),
          scale,
          pose: { left: wavingArm(-1, time, 6, 8), right: wavingArm(1, time, 6, 8) },
        }),
      ),
    ),
  ].join('');
};

/** Somebody is back home. */
const welcomeBack = (time: number) => {
  const seconds = 4;
  // `home` ends 40 below its origin, and 40 * 1.95 is 78, so a house set at `GROUND - 78` stands
  // on the ground; change the scale and the 78 together. The triangle before it fills the gable,
  // which `home` leaves open under its roof, in the colour of the walls.
  return [
    stage(paleBlue, ['#b5dcfb', '#c6e4fc', '#a8d5f9'], '#eaf5ff'),
    put(214, GROUND - 78, shape('M-32-10L0-34L32-10Z', '#ffb9c9') + home, { scale: 1.95 }),
    put(214, 62, pin(green), { scale: 1.5 + 0.1 * swing(time, seconds, 2) }),
    actor(neighbours.otto, time, seconds, {
      x: 318,
      ground: GROUND,
      scale: 0.86,
      pose: { left: wavingArm(-1, time, seconds, 5) },
    }),
    actor(neighbours.maya, time, seconds, {
      x: 92,
      ground: GROUND,
      scale: 0.95,
      pose: { right: wavingArm(1, time, seconds, 5) },
    }),
    put(146, 72, bubble(red, put(0, 1, heart(white), { scale: 1.35 })), { scale: 1 + 0.06 * swing(time, seconds, 2) }),
  ].join('');
};

/**
 * The keys are paths below the folder of videos. `seconds` repeats the length that the drawing
 * reckons with, so change both.
 */
export const onboarding: Clips = {
  'notification.mp4': { width: 270, height: 233, seconds: 4, draw: notification },
  'Welcome.mp4': { width: 390, height: 844, pixelsPerPoint: 1.8, seconds: 6, draw: welcomeOverlay },
  'signIn.mp4': { ...header, seconds: 4, draw: welcomeBack },
  'onboarding/no_nationality_still_in_work.mp4': { ...header, seconds: 4, draw: stillInWork },
  'onboarding/no_nationality_woman_lean.mp4': { ...header, seconds: 4, draw: womanLean },
  'onboarding/connect_with_nationality.mp4': { ...header, seconds: 4, draw: connect },
  'onboarding/set_user_gender.mp4': { ...header, seconds: 4, draw: chooseGender },
  'onboarding/sign_up_methods.mp4': { ...header, seconds: 4, draw: openDoor },
  'onboarding/profile_photo_camera.mp4': { width: 180, height: 110, seconds: 3, background: '#f7f7f7', draw: camera },
  'onboarding/profile_photo_greetings/greeting1.mp4': greeting(neighbours.maya, green, heart(white)),
  'onboarding/profile_photo_greetings/greeting2.mp4': greeting(neighbours.tom, violet, heart(white)),
  'onboarding/profile_photo_greetings/greeting3.mp4': greeting(neighbours.ada, blue, star(white)),
  'onboarding/profile_photo_greetings/greeting4.mp4': greeting(neighbours.noor, green, star(yellow)),
  'onboarding/profile_photo_greetings/greeting5.mp4': greeting(neighbours.leo, red, heart(white)),
};
