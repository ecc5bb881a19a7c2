import type Quill from 'quill/core';

/** Quill counts mentions and pictures as one character each; in the text that the app knows they are none. */
const PIECE = '\uFFFC';

/** The text with a character for each piece, so that its places are Quill's. */
export const readPlaces = (quill: Quill) =>
  quill
    .getContents()
    .ops.map(({ insert }) => (typeof insert === 'string' ? insert : PIECE))
    .join('');

export const countText = (places: string) => places.replaceAll(PIECE, '').length;

/** Where the app's text has this many characters before it. */
export function findPlace(places: string, length: number) {
  let place = length;
  while (place < places.length && countText(places.slice(0, place)) < length) place += 1;
  return place;
}
