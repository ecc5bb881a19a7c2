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

/** Left and right edge of an outline, curves taken at their control points. */
export function edges(outline: string): [number, number] {
  let [left, right] = [EM, 0];
  const see = (x: number) => {
    left = Math.min(left, x);
    right = Math.max(right, x);
  };
  svgpath(outline)
    .abs()
    .unshort()
    .iterate(([command, ...values]) => {
      if (command === 'V') return;
      values.forEach((value, index) => index % 2 === 0 && see(value));
    });
  return [left, right];
}
