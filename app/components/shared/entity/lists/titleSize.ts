/** Of a bold letter, as a share of the font's size. */
const LETTER_WIDTH = 0.6;

/** As large as the longest word has room for, so that none breaks on a narrow phone. */
export function getTitleSize(title: string, room: number, largest: number) {
  const longest = Math.max(...title.split(/[\s-]+/).map(word => word.length));
  return Math.min(largest, Math.floor(room / (longest * LETTER_WIDTH)));
}
