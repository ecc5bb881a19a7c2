/*
 * Prepares the glyph lists of the light, solid and brand fonts while the module loads, so an icon
 * without a drawing already stops the import. Names found in brandOutlines go to the brand list;
 * the others are drawn in two weights and fitted to one shared width.
 */
import svgpath from 'svgpath';

import { generalGlyphs } from '@/components/kit/icons/generalGlyphs';

import { brandOutlines } from './brandOutlines';
import { type FontGlyph } from './buildFont';
import { carets, shapes, strokes } from './generalDrawings';
import { edges, EM, freeIcon, place } from './glyph';
import { speechBubbleWithCheck } from './ownOutlines';

/** Room at a glyph's sides, so that it stands as close to its neighbours as a letter does. */
const BEARING = 40;

type Weights = { light: string; solid: string };

function draw(name: string): Weights {
  const [shape, stroke, caret] = [shapes[name], strokes[name], carets[name]];
  if (shape) return { light: freeIcon(shape, 'regular'), solid: freeIcon(shape, 'fill') };
  if (stroke) return { light: freeIcon(stroke, 'regular'), solid: freeIcon(stroke, 'bold') };
  // Carets look the same in both weights.
  if (caret) return { light: freeIcon(caret, 'fill'), solid: freeIcon(caret, 'fill') };
  if (name === 'comment-check') return { light: speechBubbleWithCheck, solid: speechBubbleWithCheck };
  throw new Error(`The general glyph "${name}" has no drawing`);
}

/** A glyph takes the same room in both weights: laid over each other they match. */
function fit(name: string, code: number, { light, solid }: Weights) {
  // Measuring both weights as one outline gives them the same shift and width. Edges at 100 and
  // 900 give a width of 800 + 80 = 880 and a shift of -60.
  const [left, right] = edges(`${light} ${solid}`);
  const width = Math.round(right - left) + 2 * BEARING;
  const glyph = (outline: string): FontGlyph => ({
    name,
    code,
    width,
    outline: svgpath(outline)
      .translate(BEARING - left, 0)
      .toString(),
  });
  return { light: glyph(light), solid: glyph(solid) };
}

const entries = [...generalGlyphs];

const general = entries.filter(([name]) => !(name in brandOutlines)).map(([name, code]) => fit(name, code, draw(name)));

export const lightGlyphs = general.map(({ light }) => light);

export const solidGlyphs = general.map(({ solid }) => solid);

/**
 * Brand glyphs keep the full em as width: an outline filling its grid of 24 is drawn from 50 to
 * 950.
 */
export const brandGlyphs = entries.flatMap(([name, code]) => {
  const outline = brandOutlines[name];
  return outline ? [{ name, code, width: EM, outline: place(outline, 24, 0.9) }] : [];
});
