import { swing } from './clip';
import { white } from '../drawing/palette';
import { person, type Look, type Pose } from '../drawing/people';
import { box, put } from '../drawing/svg';

type Actor = { x: number; ground: number; scale?: number; pose?: Pose; held?: string };

/** How far a person's soles are below the middle of the face. */
const STATURE = 168;

/** A person who stands somewhere, breathing. */
export function actor(look: Look, time: number, seconds: number, { x, ground, scale = 1, pose, held }: Actor): string {
  const breath = 1 + 0.006 * swing(time, seconds, 2, (x % 7) / 7);
  const figure = person(look, { ...pose, tilt: pose?.tilt ?? 2.5 * swing(time, seconds, 1, (x % 5) / 5) }, held);
  return put(x, ground - STATURE * scale * breath, figure, { scale });
}

const mix = (from: number, to: number, part: number) => from + (to - from) * part;

/** An arm that waves, on the side that is given. It hangs at `lift` 0 and is up at 1. */
export const wavingArm = (side: 1 | -1, time: number, seconds: number, times: number, lift = 1): Pose['left'] => [
  [mix(27, 42, lift) * side, mix(60, 48, lift)],
  [(mix(22, 37, lift) + 8 * lift * swing(time, seconds, times)) * side, mix(82, 9, lift)],
];

/** A white card with something on it. */
export const card = (inside: string, size = 84) =>
  box(-size / 2, -size / 2 + 3, size, size, 16, '#2b3a4f', { opacity: 0.12 }) +
  box(-size / 2, -size / 2, size, size, 16, white) +
  inside;
