import { readFileSync } from 'node:fs';

import { generalGlyphs } from './generalGlyphs';
import iconGlyphTable from './iconGlyphTable.json';

/** The code points that a TrueType file has glyphs for, from the plain form of its character map. */
function readCodePoints(family: string): Set<number> {
  const font = readFileSync(`app/assets/fonts/${family}.ttf`);
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const cmap = tables.find(entry => font.toString('latin1', entry, entry + 4) === 'cmap');
  if (cmap === undefined) throw new Error(`${family} has no character map`);
  const start = font.readUInt32BE(cmap + 8);
  const map = start + font.readUInt32BE(start + 8);
  expect(font.readUInt16BE(map)).toBe(4);

  const segments = font.readUInt16BE(map + 6) / 2;
  const codePoints = new Set<number>();
  for (let segment = 0; segment < segments; segment++) {
    const end = font.readUInt16BE(map + 14 + segment * 2);
    const first = font.readUInt16BE(map + 16 + (segments + segment) * 2);
    for (let code = first; code <= end && code !== 0xffff; code++) codePoints.add(code);
  }
  return codePoints;
}

it('finds every glyph of the app in its font', () => {
  const drawn = readCodePoints(iconGlyphTable.name);
  expect(iconGlyphTable.glyphs.filter(({ code }) => !drawn.has(code))).toEqual([]);
  expect(new Set(iconGlyphTable.glyphs.map(({ css }) => css)).size).toBe(iconGlyphTable.glyphs.length);
});

it('finds every general glyph in both weights, or among the brands', () => {
  const [light, solid, brands] = ['FontAwesome5Pro-Light', 'FontAwesome5Pro-Solid', 'FontAwesome5Brands-Regular'].map(
    readCodePoints,
  );
  const missing = [...generalGlyphs].filter(
    ([, code]) => !brands?.has(code) && !(light?.has(code) && solid?.has(code)),
  );
  expect(missing).toEqual([]);
});
