import { processColor } from 'react-native';

import { castShadow } from '@/core/tokens';

/** The colour at a part of its opacity, in whatever notation it comes. */
function fade(color: string, opacity: number) {
  const argb = Number(processColor(color));
  const channel = (shift: number) => (argb >>> shift) & 0xff;
  return `rgba(${channel(16)}, ${channel(8)}, ${channel(0)}, ${(channel(24) / 255) * opacity})`;
}

/** A shadow in the colour of what casts it. */
export const dropShadow = (color: string, { opacity = 0.5, offsetY = 3, radius = 3 } = {}) =>
  castShadow(fade(color, opacity), offsetY, radius);
