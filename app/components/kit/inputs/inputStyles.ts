import type { DimensionValue } from 'react-native';

export { transparentize as pale } from '@/core/text/colors';

/** Text fields show their focus themselves, in place of the browser's ring. */
export const withoutFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** A field of several lines has a browser's fixed height otherwise; phones let it grow by themselves. */
export const growingWithText = { fieldSizing: 'content' };

type Paddings = { padding?: DimensionValue; paddingLeft?: DimensionValue; paddingRight?: DimensionValue };

/** The room that a field keeps at its end while it is focused. */
export function getInputExtraPadding({ padding, paddingLeft, paddingRight }: Paddings, isRightToLeft: boolean) {
  const chosen = padding || isRightToLeft ? paddingLeft : paddingRight;
  return { paddingEnd: typeof chosen === 'number' ? chosen + 1 : 1 };
}
