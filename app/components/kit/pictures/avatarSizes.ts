import type { TextStyle, ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

type AvatarLook = {
  side: number;
  radius: number;
  /** The colour of a thin frame around the picture. */
  border?: string;
  initials?: TextStyle;
  /** The size of a placeholder from the app's own icons. */
  glyph: number;
};

const { white, paleGrey, b95 } = vardumColors;

const text = (fontSize: number, lineHeight: number): TextStyle => ({ fontSize, lineHeight });

export const avatarSizes = {
  extraTiny: { side: 18, radius: 18, border: white, initials: text(8, 12), glyph: 30 },
  tiny: { side: 25, radius: 7, border: paleGrey, initials: text(10, 14), glyph: 20 },
  small: { side: 30, radius: 10, border: paleGrey, glyph: 25 },
  small1: { side: 30, radius: 30, glyph: 30 },
  medium: { side: 40, radius: 8, border: paleGrey, glyph: 35 },
  medium1: { side: 35, radius: 30, glyph: 30 },
  medium2: { side: 55, radius: 40, initials: text(16, 20), glyph: 30 },
  large: { side: 60, radius: 10, initials: text(16, 20), glyph: 55 },
  large1: { side: 120, radius: 30, initials: { ...text(30, 35), height: 33 }, glyph: 30 },
  big: { side: 70, radius: 5, border: paleGrey, initials: text(20, 20), glyph: 65 },
  big1: { side: 55, radius: 10, border: b95, glyph: 30 },
  bigRounded: { side: 70, radius: 15, glyph: 30 },
  extraBig: { side: 80, radius: 5, border: paleGrey, initials: text(20, 20), glyph: 75 },
  huge: { side: 90, radius: 13, border: paleGrey, glyph: 85 },
  extraLarge: {
    side: 120,
    radius: 10,
    border: paleGrey,
    initials: { ...text(40, 40), fontWeight: 'bold', height: 33, opacity: 0.2, bottom: 14 },
    glyph: 80,
  },
  medium2ComplexBadgeWrapper: { side: 25, radius: 20, glyph: 30 },
} satisfies Record<string, AvatarLook>;

export type AvatarSize = keyof typeof avatarSizes;

export const getAvatarLook = (size: AvatarSize): AvatarLook => avatarSizes[size];

type BadgeLook = {
  /** Over the white square. */
  holder?: ViewStyle;
  /** Over the holder of a badge at the bottom. */
  bottom?: ViewStyle;
  /** What is filled with the badge's colour. */
  inner?: ViewStyle;
};

const square = (side: number, borderRadius: number): ViewStyle => ({ width: side, height: side, borderRadius });

const smallComplex: BadgeLook = {
  holder: { ...square(19, 7), left: 17, top: 16, padding: 2 },
  inner: square(15, 7),
};
const mediumComplex: BadgeLook = {
  holder: { ...square(21, 8), left: 28, top: 22, padding: 2 },
  inner: square(17, 9),
};

/** A simple badge is a dot, a complex one holds a glyph or a short text. Other sizes leave the measures to the caller. */
export const avatarBadges: Partial<Record<AvatarSize, { simple: BadgeLook; complex: BadgeLook }>> = {
  tiny: {
    simple: { holder: { ...square(10, 4), right: -5, top: -2 }, bottom: { top: 19 }, inner: square(6, 2) },
    complex: smallComplex,
  },
  small: {
    simple: { holder: { ...square(10, 4), right: -5, top: -2 }, bottom: { top: 24 }, inner: square(6, 2) },
    complex: smallComplex,
  },
  medium: {
    simple: { holder: { ...square(12, 5), right: -6, top: -2 }, bottom: { top: 33 }, inner: square(8, 3) },
    complex: mediumComplex,
  },
  medium2: {
    simple: {
      bottom: { bottom: 0, right: 0, borderRadius: 20 },
      inner: { ...square(14, 25), borderWidth: 2, borderColor: white },
    },
    complex: {
      holder: { ...square(25, 20), top: 0, right: 0 },
      bottom: { top: 40 },
      inner: square(25, 20),
    },
  },
  large: {
    simple: { holder: { ...square(16, 7), right: -8, top: -2 }, bottom: { top: 51 }, inner: square(12, 5) },
    complex: { inner: square(17, 9) },
  },
  big: {
    simple: { holder: { ...square(20, 9), right: -10, top: -3 }, bottom: { top: 59 }, inner: square(14, 6) },
    complex: { inner: square(17, 9) },
  },
  huge: {
    simple: { holder: { ...square(31, 14), right: -15, top: -3 }, bottom: { top: 74 }, inner: square(25, 11) },
    complex: { ...mediumComplex, bottom: { top: 20 } },
  },
  extraLarge: { simple: { inner: square(44, 12) }, complex: { inner: square(40, 12) } },
};
