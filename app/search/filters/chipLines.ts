type Chips = {
  widths: readonly number[];
  /** Of the chip that opens the rest. */
  more: number;
  /** Of a line. */
  room: number;
};

export const CHIP_GAP = 10;

function countLines(widths: readonly number[], room: number) {
  let lines = 1;
  let used = 0;
  for (const width of widths) {
    const needed = used && used + CHIP_GAP + width;
    if (needed > room) lines += 1;
    used = needed && needed <= room ? needed : width;
  }
  return lines;
}

/** How many chips show while the row is folded: all that two lines hold, or as many as leave room for the chip "more". */
export function layOutChips({ widths, more, room }: Chips) {
  const lines = countLines(widths, room);
  if (lines <= 2) return { shown: widths.length, lines };
  const fits = (count: number) => countLines([...widths.slice(0, count), more], room) <= 2;
  return { shown: widths.findLastIndex((_, count) => fits(count)), lines: 2 };
}
