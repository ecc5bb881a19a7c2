import { readFileSync } from 'node:fs';
import path from 'node:path';
import svgpath from 'svgpath';

export const EM = 1000;

/** The set draws on a grid of 256 with a wide margin, which a font has no use for. */
const GRID = 256;
const ENLARGE = 1.12;

export type Weight = 'regular' | 'bold' | 'fill';

/** The outline of one icon of the free set, on the em square (y downwards). */
export function freeIcon(name: string, weight: Weight): string {
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const source = path.join('node_modules/@phosphor-icons/core/assets', weight, `${file}.svg`);
  const outlines = [...readFileSync(source, 'utf8').matchAll(/<path[^>]* d="([^"]+)"/g)].map(([, outline]) => outline);
  return place(outlines.join(' '), GRID, ENLARGE);
}

/** Puts an outline drawn on a square grid into the middle of the em square. */
export function place(outline: string, grid: number, enlarge = 1): string {
  return svgpath(outline)
    .abs()
    .unarc()
    .translate(-grid / 2, -grid / 2)
    .scale((EM / grid) * enlarge)
    .translate(EM / 2, EM / 2)
    .round(0)
    .toString();
}

/** The points of an outline by axis, curves taken at their control points. */
function pointsOf(outline: string) {
  const points: { x: number[]; y: number[] } = { x: [], y: [] };
  svgpath(outline)
    .abs()
    .unshort()
    .iterate(([command, ...values]) => {
      if (command === 'H') points.x.push(...values);
      else if (command === 'V') points.y.push(...values);
      else values.forEach((value, index) => points[index % 2 === 0 ? 'x' : 'y'].push(value));
    });
  return points;
}

/** Left and right edge of an outline. */
export function edges(outline: string): [number, number] {
  const { x } = pointsOf(outline);
  return [Math.min(...x), Math.max(...x)];
}

/** Makes an outline that reaches further smaller, so that this part of the em square stays free at every side. */
export function withMargin(outline: string, margin: number): string {
  const { x, y } = pointsOf(outline);
  const reach = Math.max(...[...x, ...y].map(value => Math.abs(value - EM / 2)));
  return place(outline, EM, Math.min(1, (EM / 2 - margin * EM) / reach));
}
