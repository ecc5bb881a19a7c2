/*
 * Turns glyph outlines into a TrueType file by way of an SVG font, written as text and then
 * converted by svg2ttf.
 */
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

import { EM } from './glyph';

export type FontGlyph = { name: string; code: number; outline: string; width: number };

type Font = { family: string; ascent: number; glyphs: FontGlyph[] };

/** A TrueType file; the same glyphs always give the same bytes. */
export function buildFont({ family, ascent, glyphs }: Font): Buffer {
  const drawn = glyphs.map(({ name, code, outline, width }) => {
    // Outlines count y downwards, fonts upwards, so y becomes ascent minus y: with an ascent of
    // 875, y 0 lands at 875 and y 1000 at -125.
    const upwards = svgpath(outline).scale(1, -1).translate(0, ascent).round(0).toString();
    return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${width}" d="${upwards}"/>`;
  });
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${EM}">
<font-face font-family="${family}" units-per-em="${EM}" ascent="${ascent}" descent="${ascent - EM}"/>
<missing-glyph horiz-adv-x="0"/>${drawn.join('\n')}</font></defs></svg>`;
  // A fixed ts keeps the time of the build out of the bytes.
  return Buffer.from(svg2ttf(font, { ts: 0, description: 'Icons of the app', url: '' }).buffer);
}
