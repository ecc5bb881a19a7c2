import { createHash } from 'node:crypto';
import { writeFileSync } from 'node:fs';

import { buildFont, type FontGlyph } from './buildFont';
import { brandGlyphs, lightGlyphs, solidGlyphs } from './generalFonts';
import { EM } from './glyph';
import { ownGlyphs } from './ownGlyphs';

const GENERAL_ASCENT = 875; // an icon among words sits a little below their line, as a capital with its descender would

const save = (family: string, ascent: number, glyphs: FontGlyph[]) =>
  writeFileSync(`app/assets/fonts/${family}.ttf`, buildFont({ family, ascent, glyphs }));

/** What the font tool knows of the app's own font; the app takes the code points from it. */
const iconGlyphTable = {
  name: 'vardum',
  css_prefix_text: 'icon-',
  css_use_suffix: false,
  hinting: true,
  units_per_em: EM,
  ascent: EM,
  glyphs: ownGlyphs.map(({ name, code, outline, width }) => ({
    uid: createHash('md5').update(name).digest('hex'),
    css: name,
    code,
    src: 'custom_icons',
    selected: true,
    svg: { path: outline, width },
    search: [name],
  })),
};

export function writeFonts(): void {
  save('FontAwesome5Pro-Light', GENERAL_ASCENT, lightGlyphs);
  save('FontAwesome5Pro-Solid', GENERAL_ASCENT, solidGlyphs);
  save('FontAwesome5Brands-Regular', GENERAL_ASCENT, brandGlyphs);
  save('vardum', EM, ownGlyphs);
  writeFileSync('app/components/kit/icons/iconGlyphTable.json', `${JSON.stringify(iconGlyphTable, null, 2)}\n`);
}
