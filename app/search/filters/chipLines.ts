type MeasuredChip = { width: number; isActive?: boolean };

type Chips<Chip> = {
  chips: readonly Chip[];
  /** Of the chip that opens the rest. */
  more: number;
  /** Of a line. */
  room: number;
};

export const CHIP_GAP = 10;

function countLines(chips: readonly MeasuredChip[], room: number) {
  let lines = 1;
  let used = 0;
  for (const { width } of chips) {
    const needed = used && used + CHIP_GAP + width;
    if (needed > room) lines += 1;
    used = needed && needed <= room ? needed : width;
  }
  return lines;
}

/**
 * Which chips show while the row is folded: all that two lines hold, or as many as leave room for the chip "more". The
 * last ones make room first, and active ones never do.
 */
export function layOutChips<Chip extends MeasuredChip>({ chips, more, room }: Chips<Chip>) {
  const lines = countLines(chips, room);
  if (lines <= 2) return { shown: chips, lines };
  const active = chips.filter(({ isActive }) => isActive);
  const ranked = [...active, ...chips.filter(({ isActive }) => !isActive)];
  const choose = (count: number) => chips.filter(chip => ranked.indexOf(chip) < count);
  const countWithMore = (shown: readonly Chip[]) => countLines([...shown, { width: more }], room);
  const most = chips.findLastIndex((_, count) => countWithMore(choose(count)) <= 2);
  const shown = choose(Math.max(most, active.length));
  return { shown, lines: countWithMore(shown) };
}
