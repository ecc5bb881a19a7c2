import type { Box, View } from './views';

type Edges = Partial<Record<'left' | 'top' | 'right' | 'bottom', number>>;

function isHit({ props }: View, { x, y, width, height }: Box, finger: { x: number; y: number }) {
  const { left = 0, top = 0, right = 0, bottom = 0 } = Object(props.hitSlop) as Edges;
  const isBeside = finger.x < x - left || finger.x >= x + width + right;
  return !isBeside && finger.y >= y - top && finger.y < y + height + bottom;
}

/** Whom Android gives a touch: what lies on top, but nothing that is disabled. */
export function findTouched(
  view: View,
  finger: { x: number; y: number },
  boxOf: (view: View) => Box,
): View | undefined {
  const { pointerEvents = 'auto', accessibilityState } = view.props;
  if (pointerEvents === 'none') return undefined;
  for (const child of view.children.toReversed()) {
    const touched = findTouched(child, finger, boxOf);
    if (touched) return touched;
  }
  const takesTouches = pointerEvents !== 'box-none' && !(Object(accessibilityState) as { disabled?: boolean }).disabled;
  return takesTouches && isHit(view, boxOf(view), finger) ? view : undefined;
}
