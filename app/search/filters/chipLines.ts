type MeasuredChip = { width: number; isActive?: boolean };

type Chips<Chip> = {
  chips: readonly Chip[];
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

/**
 * Which chips show while the row is folded: all that two lines hold, or as many as leave room for the chip "more". The
 * last ones make room first, and active ones after all others.
 */
export function layOutChips<Chip extends MeasuredChip>({ chips, more, room }: Chips<Chip>) {
  const lines = countLines(
    chips.map(({ width }) => width),
    room,
  );
  if (lines <= 2) return { shown: chips, lines };
  const ranked = [...chips.filter(({ isActive }) => isActive), ...chips.filter(({ isActive }) => !isActive)];
  const choose = (count: number) => chips.filter(chip => ranked.indexOf(chip) < count);
  const fits = (count: number) => countLines([...choose(count).map(({ width }) => width), more], room) <= 2;
  return { shown: choose(chips.findLastIndex((_, count) => fits(count))), lines: 2 };
}
