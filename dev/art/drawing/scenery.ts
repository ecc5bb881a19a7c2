import { cloudGrey, deepGreen, deepYellow, green, ink, red, violet, white, yellow, blue } from './palette';
import { box, circle, ellipse, line, put, shape } from './svg';

/** A soft patch of colour behind a scene; its middle is the origin, its size about 200 by 140. */
export const patch = (fill: string) =>
  shape(
    'M-96 8C-104-34-70-62-34-60C-8-59 8-74 40-70C78-65 104-36 98 2C93 40 66 66 26 66C4 66-12 74-40 68C-72 62-92 40-96 8Z',
    fill,
  );

export const shadow = (width: number, x = 0, y = 0) =>
  ellipse(x, y, width / 2, Math.min(5, width / 16), ink, { opacity: 0.1 });

/** 20 wide; the middle is the origin. */
export const heart = (fill: string = red) =>
  shape('M0 -5C-2.5 -9-10-9-10-1.5C-10 4.5-4 8 0 11.5C4 8 10 4.5 10-1.5C10-9 2.5-9 0-5Z', fill);

/** 28 wide, 36 high; its tip is the origin. */
export const pin = (fill: string, inside: string = heart(white)) =>
  shape('M0 0C-3 0-14-12-14-22A14 14 0 0 1 14-22C14-12 3 0 0 0Z', fill) + put(0, -22.5, inside, { scale: 0.65 });

export const star = (fill: string) =>
  shape('M0-10.5L3.2-4 10.4-3 5.2 2 6.5 9.2 0 5.8-6.5 9.2-5.2 2-10.4-3-3.2-4Z', fill, {
    stroke: fill,
    strokeWidth: 1.5,
  });

export const sparkle = (fill: string) => shape('M0-9C1-3 3-1 9 0C3 1 1 3 0 9C-1 3-3 1-9 0C-3-1-1-3 0-9Z', fill);

/** 60 wide, standing on its origin's height. */
export const cloud = (fill: string = white) =>
  shape('M-24 0A10 10 0 0 1-22-20A14 14 0 0 1 4-26A13 13 0 0 1 22-18A9.5 9.5 0 0 1 24 0Z', fill);

/** A speech bubble 60 by 44 with its tail at the lower left or, mirrored, the lower right. */
export const bubble = (fill: string, inside = '', mirrored = false) =>
  put(
    0,
    0,
    shape(
      'M-20-22H20A10 10 0 0 1 30-12V8A10 10 0 0 1 20 18H-8L-20 30V18A10 10 0 0 1-30 8V-12A10 10 0 0 1-20-22Z',
      fill,
    ),
    {
      flip: mirrored,
    },
  ) + put(0, -2, inside);

export const wordLines = (colour: string) => line('M-16-7H16M-16 1H16M-16 9H4', colour, 4);

export const typingDots = (colour: string) => [-12, 0, 12].map(x => circle(x, 0, 3.8, colour)).join('');

export const questionMark = (colour: string) =>
  line('M-7-8C-7-16 8-16 8-7C8-1 0-1 0 5', colour, 5) + circle(0, 13.5, 3.2, colour);

const leaf = (fill: string) => shape('M0 0C-11-8-12-24 0-36C12-24 11-8 0 0Z', fill);

/** A plant with leaves up to 46 high, standing on the origin; with a pot it is 66 high. */
export const plant = (fill: string = green, dark: string = deepGreen) =>
  put(0, 0, leaf(dark), { turn: -42, scale: 0.9 }) +
  put(0, 0, leaf(dark), { turn: 42, scale: 0.9 }) +
  put(0, 0, leaf(fill), { turn: -16, scale: 1.15 }) +
  put(0, 0, leaf(fill), { turn: 18, scale: 1.1 });

export const pottedPlant = (pot: string, fill: string = green, dark: string = deepGreen) =>
  put(0, -22, plant(fill, dark)) +
  shape('M-13-24H13L10 0H-10Z', pot) +
  box(-15, -27, 30, 7, 2.5, pot) +
  box(-13, -20, 26, 2.5, 0, ink, { opacity: 0.12 });

export const tree = (fill: string = green, dark: string = deepGreen) =>
  line('M0 0V-34M0-16L8-26', '#8d5a3e', 4) +
  ellipse(0, -46, 17, 22, fill) +
  shape('M0-68C22-68 22-24 0-24C10-34 10-58 0-68Z', dark, { opacity: 0.5 });

type Facade = {
  width: number;
  height: number;
  wall: string;
  window?: string;
  roof?: 'flat' | 'gable' | 'dome' | 'spire';
};

/** A building standing on the origin, its middle at 0. */
export function building({ width, height, wall, window: pane = white, roof = 'flat' }: Facade): string {
  const left = -width / 2;
  const tops = {
    flat: box(left - 2, -height - 3, width + 4, 6, 2, wall),
    gable: shape(`M${left - 5} ${-height}L0 ${-height - width * 0.55}L${-left + 5} ${-height}Z`, wall),
    dome:
      shape(`M${left + 2} ${-height}A${width / 2 - 2} ${width / 2 - 2} 0 0 1 ${-left - 2} ${-height}Z`, wall) +
      line(`M0 ${-height - width / 2}v-8`, wall, 2.5),
    spire: shape(`M${left} ${-height}L0 ${-height - width * 1.3}L${-left} ${-height}Z`, wall),
  };
  const columns = Math.max(1, Math.floor((width - 6) / 11));
  const rows = Math.max(1, Math.floor((height - 10) / 14));
  const gap = (width - columns * 6) / (columns + 1);
  const windows = Array.from({ length: columns * rows }, (_, index) =>
    box(left + gap + (index % columns) * (6 + gap), 8 - height + Math.floor(index / columns) * 14, 6, 8, 1.5, pane),
  );
  return tops[roof] + shape(`M${left} 0V${-height}H${-left}V0Z`, wall) + windows.join('');
}

/** A row of a city's houses, 286 wide, standing on the origin's height; windows are filled with `pane`. */
export function skyline(walls: [string, string, string], pane: string): string {
  const [first, second, third] = walls;
  const houses: Facade[] = [
    { width: 34, height: 56, wall: second },
    { width: 30, height: 84, wall: first, roof: 'gable' },
    { width: 36, height: 62, wall: third },
    { width: 28, height: 104, wall: second, roof: 'spire' },
    { width: 38, height: 70, wall: first, roof: 'dome' },
    { width: 30, height: 96, wall: third },
    { width: 36, height: 58, wall: second, roof: 'gable' },
    { width: 28, height: 80, wall: first },
    { width: 26, height: 48, wall: third, roof: 'gable' },
  ];
  let left = -143;
  return houses
    .map(facade => {
      const house = put(left + facade.width / 2, 0, building({ ...facade, window: pane }));
      left += facade.width - 0.3; // no seam between neighbours
      return house;
    })
    .join('');
}

/** Paper snippets over a field of the given size; always fall the same way. */
export function confetti(width: number, height: number, count: number): string {
  const colours = [red, yellow, blue, green, violet, deepYellow];
  return Array.from({ length: count }, (_, index) => {
    const x = ((index * 0.75488) % 1) * width;
    const y = ((index * 0.56984) % 1) * height;
    const colour = colours[index % colours.length] ?? red;
    const piece = index % 3 === 0 ? circle(0, 0, 2.2, colour) : box(-3, -1.5, 6, 3, 1, colour);
    return put(Math.round(x), Math.round(y), piece, { turn: (index * 47) % 180 });
  }).join('');
}

/** A paper plane, 44 wide, flying to the right; its middle is the origin. */
export const paperPlane = (fill: string = white, dark: string = cloudGrey) =>
  shape('M22-16L-22-1L-6 5Z', fill) + shape('M22-16L-6 5L0 18Z', fill) + shape('M22-16L-6 5L-5 17L0 10Z', dark);

/** An airliner seen from above, 60 long, nose upwards. */
export const airliner = (fill: string = white, dark: string = cloudGrey) =>
  shape(
    'M0-30C5-30 5-20 5-14L28 6V12L5 4L4 18L12 25V29L0 25L-12 29V25L-4 18L-5 4L-28 12V6L-5-14C-5-20-5-30 0-30Z',
    fill,
  ) + shape('M0-30C5-30 5-20 5-14L28 6V12L5 4L4 18L12 25V29L0 25Z', dark, { opacity: 0.5 });

/** A globe of radius 50 with land and a shine. */
export const globe = (sea: string = blue, land: string = green) =>
  [
    circle(0, 0, 50, sea),
    shape(
      'M-46-20C-34-44-12-52-4-48C4-42-8-36-4-28C0-20-12-16-18-10C-22-4-14 2-20 8C-26 12-34 2-40 2C-46 0-50-8-46-20Z',
      land,
    ),
    shape('M14-44C30-40 44-26 48-12C42-8 34-14 28-10C20-6 18-16 10-18C4-22 8-38 14-44Z', land),
    shape('M4 8C14 2 26 8 34 6C40 8 38 20 30 28C22 38 20 46 12 44C2 40 8 30 2 24C-4 18-4 12 4 8Z', land),
    shape('M-34 22C-26 16-16 24-14 32C-14 40-20 42-24 42C-32 36-36 28-34 22Z', land),
    shape('M0-50A50 50 0 0 1 0 50A66 66 0 0 0 0-50Z', ink, { opacity: 0.08 }),
  ].join('');
