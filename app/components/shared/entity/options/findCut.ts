import type { LayoutRectangle } from 'react-native';

const ROW = 44;
const GAP = 10;

/** The height of three rows without the gap below the last. */
export const THREE_ROWS = 3 * ROW - GAP;

type Laid = {
  chips: readonly LayoutRectangle[];
  /** The chip that opens the rest. */
  more: LayoutRectangle;
  /** Of the box around them. */
  width: number;
  isRightToLeft?: boolean;
};

/** How many chips stand before the one that opens the rest; nothing where all fit into three rows. */
export function findCut({ chips, more, width, isRightToLeft = false }: Laid): number | undefined {
  if (!chips.some(({ y }) => y >= THREE_ROWS)) return undefined;
  const last = chips.findLastIndex(({ y }) => y < THREE_ROWS);
  const chip = chips[last];
  if (!chip) return 0;
  const behind = isRightToLeft ? chip.x : width - chip.x - chip.width;
  const needed = more.width + GAP;
  if (behind > needed) return last + 1;
  return behind + chip.width < needed ? last - 1 : last;
}
