/** What a button is called that shows nothing but a glyph. */
export const glyphs = {
  compose: 'Compose',
  camera: 'Camera',
  video: 'Video',
  h2: 'H2',
  h3: 'H3',
  bold: 'Bold',
  underline: 'Underline',
  list_ul: 'Bulleted List',
  list_ol: 'Numbered List',
  globe: 'Open in Browser',
};
