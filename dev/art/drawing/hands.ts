import { box, line, put } from './svg';

/** An open hand, 66 wide and 84 high; the middle of the palm is the origin. */
export const openHand = (colour: string) =>
  line('M-13 4L-18-28M-4 0L-6-38M6 0L7-37M15 4L20-26', colour, 10.5) +
  line('M14 20L32 4', colour, 11) +
  box(-19, -6, 39, 42, 16, colour);

/** A thumb held up, 70 wide and 80 high. */
export const thumbUp = (colour: string, dark: string, cuff: string) =>
  box(-37, -4, 17, 42, 5, cuff) +
  line('M-6 4C2-6 3-16 3-30', colour, 15) +
  box(-16, -6, 48, 42, 13, colour) +
  line('M14 6H31M14 16H31M13 26H29', dark, 3);

/** Two hands that clap. */
export const clappingHands = (colour: string, dark: string) =>
  put(9, 6, openHand(dark), { turn: 24, scale: 0.9 }) +
  put(-7, 10, openHand(colour), { turn: -14, scale: 0.9 }) +
  line('M-34-30L-40-40M-18-42L-20-52M34-38L41-46', colour, 5);
