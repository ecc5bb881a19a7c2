/** Pieces of SVG. Lengths are points on the phone's screen; later pieces lie over earlier ones. */

export type Point = [x: number, y: number];

/**
 * A strokeWidth has no effect without a stroke; a stroke without a width gets 1.
 */
type Paint = { opacity?: number; stroke?: string; strokeWidth?: number };

/**
 * The tests are against undefined, so an opacity of 0 is still written out.
 */
const attributes = ({ opacity, stroke, strokeWidth }: Paint) =>
  [
    opacity === undefined ? '' : ` opacity="${opacity}"`,
    stroke === undefined ? '' : ` stroke="${stroke}" stroke-width="${strokeWidth ?? 1}" stroke-linejoin="round"`,
  ].join('');

export const circle = (x: number, y: number, radius: number, fill: string, paint: Paint = {}) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${attributes(paint)}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, paint: Paint = {}) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${attributes(paint)}/>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  paint: Paint = {},
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"${attributes(paint)}/>`;

export const shape = (outline: string, fill: string, paint: Paint = {}) =>
  `<path d="${outline}" fill="${fill}"${attributes(paint)}/>`;

/** A stroke with round ends. */
export const line = (course: string, colour: string, width: number, { opacity }: Paint = {}) =>
  `<path d="${course}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${attributes({ opacity })}/>`;

/** Dashes along a course. */
export const dashes = (course: string, colour: string, width: number, dash: number, gap: number) =>
  `<path d="${course}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-dasharray="${dash} ${gap}"/>`;

/**
 * SVG applies the transforms from right to left: a drawing is sized or mirrored first, then
 * turned, then moved, which keeps x and y free of the scale. The opacity holds for the group as a
 * whole, so overlapping parts do not show through each other.
 */
type Place = { scale?: number; turn?: number; flip?: boolean; opacity?: number };

/** Moves, sizes, turns (degrees, around the own origin) or mirrors a drawing. */
export const put = (
  x: number,
  y: number,
  drawing: string,
  { scale = 1, turn = 0, flip = false, opacity = 1 }: Place = {},
) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})"${
    opacity === 1 ? '' : ` opacity="${opacity}"`
  }>${drawing}</g>`;

/**
 * One count serves both within and gradient, because ids must differ inside one SVG. It is not
 * reset here, so the ids of a drawing depend on what was drawn before it.
 */
let names = 0;
const newName = () => `n${names++}`;

/** Shows of a drawing only what lies inside an outline. */
export function within(outline: string, drawing: string): string {
  const name = newName();
  return `<clipPath id="${name}"><path d="${outline}"/></clipPath><g clip-path="url(#${name})">${drawing}</g>`;
}

/**
 * The offset runs from 0 at the start to 1 at the end; a stop without opacity is opaque.
 */
type Stop = [offset: number, colour: string, opacity?: number];

/** A gradient as a fill: its definition, and what to fill with. */
export function gradient(
  stops: Stop[],
  direction: 'down' | 'right' | 'diagonal' = 'down',
): { define: string; fill: string } {
  // The definition must be placed in the same SVG as the shape that uses the fill, or the
  // reference finds nothing.
  const name = newName();
  // The numbers are shares of the filled shape's bounding box, SVG's default for gradients, so
  // 'diagonal' goes from corner to corner at whatever size.
  const end = { down: 'x2="0" y2="1"', right: 'x2="1" y2="0"', diagonal: 'x2="1" y2="1"' }[direction];
  const drawn = stops.map(
    ([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
  );
  return {
    define: `<linearGradient id="${name}" x1="0" y1="0" ${end}>${drawn.join('')}</linearGradient>`,
    fill: `url(#${name})`,
  };
}

/**
 * Two half circles are needed, as an arc that ends at its own start is not drawn. With radius 50
 * the first goes 100 to the right and the second 100 back.
 */
export const circleOutline = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

/**
 * The radius may be at most half the shorter side, or the straight parts turn negative and the
 * path runs back over itself. A width of 40 with radius 10 leaves 20 of straight edge.
 */
export const boxOutline = (x: number, y: number, width: number, height: number, radius: number) =>
  `M${x + radius} ${y}h${width - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}v${height - 2 * radius}a${radius} ${radius} 0 0 1 ${-radius} ${radius}h${2 * radius - width}a${radius} ${radius} 0 0 1 ${-radius} ${-radius}v${2 * radius - height}a${radius} ${radius} 0 0 1 ${radius} ${-radius}Z`;
