import { processColor } from 'react-native';

import { castShadow } from '@/core/tokens';

/** The colour at half its opacity, in whatever notation it comes. */
function halve(color: string) {
  const argb = Number(processColor(color));
  const channel = (shift: number) => (argb >>> shift) & 0xff;
  return `rgba(${channel(16)}, ${channel(8)}, ${channel(0)}, ${channel(24) / 510})`;
}

/** The shadow of badges, in their own colour. */
export const dropShadow = (color: string) => castShadow(halve(color), 3, 3);
