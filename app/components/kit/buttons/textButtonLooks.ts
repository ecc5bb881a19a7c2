import type { TextStyle, ViewStyle } from 'react-native';

import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

export type TextButtonSize = keyof typeof presets;

export type TextButtonLook = {
  size: TextButtonSize;
  secondary: boolean;
  secondaryNewDesign: boolean;
  active: boolean;
  activeColor: string;
  disabled: boolean;
  disabledBGColor?: string;
  roundedDesign: boolean;
  paddingHorizontal?: number;
  fitToSize: boolean;
};

type Preset = {
  body: ViewStyle;
  label?: TextStyle;
  /** The touch area around the body, where it is higher than the body or grows with its container. */
  outer?: ViewStyle;
};

export const presets = {
  small: {
    body: { height: 25, paddingHorizontal: 11, paddingTop: 2, paddingBottom: 1, borderRadius: 5 },
    label: { fontSize: 14 },
  },
  medium: { body: { height: 30, paddingHorizontal: 12, paddingVertical: 5, borderRadius: 7 } },
  large: { body: { height: 35, paddingHorizontal: 19, paddingTop: 7, paddingBottom: 6, borderRadius: 8 } },
  semiBig: {
    body: { height: 40, paddingHorizontal: 19, paddingTop: 7, paddingBottom: 8, borderRadius: 8 },
    label: { fontSize: 15 },
  },
  big: {
    body: { height: 45, paddingHorizontal: 30, paddingTop: 13, paddingBottom: 12, borderRadius: 7, flexGrow: 1 },
    // Two in a row are equally wide; in a column the height holds.
    outer: { flex: 1, minHeight: 45, maxHeight: 45 },
  },
  big50Height: { body: { height: 50, paddingHorizontal: 30, borderRadius: 7 }, outer: { height: 50 } },
  huge: {
    body: { height: 60, paddingVertical: 15, flexGrow: 1 },
    label: { fontSize: 18, lineHeight: 30, height: 30 },
    outer: { height: 60 },
  },
} satisfies Record<string, Preset>;

export const getPreset = (size: TextButtonSize): Preset => presets[size];

const { white, green, b30, b90, buttonGrey, disabledGrey, transparent } = vardumColors;

type ColorRow = { when: boolean; background?: string; border?: string; label?: string };

/** Which colours hold; a later row replaces what an earlier one has set. */
const colorRows = (look: TextButtonLook): ColorRow[] => [
  { when: true, background: green, border: green, label: white },
  { when: look.secondary, background: white, label: green },
  { when: look.secondaryNewDesign, background: white, border: b90, label: b30 },
  { when: look.active && !look.secondaryNewDesign, background: white, border: buttonGrey, label: buttonGrey },
  { when: look.active && look.secondaryNewDesign, label: look.activeColor },
  { when: look.disabled && !look.secondary, background: disabledGrey, border: disabledGrey, label: white },
  { when: look.disabled && look.secondary, background: white, border: disabledGrey, label: disabledGrey },
  {
    when: look.disabled && look.disabledBGColor !== undefined,
    background: look.disabledBGColor,
    border: transparent,
  },
];

const colorsOf = (look: TextButtonLook) =>
  colorRows(look)
    .filter(({ when }) => when)
    .reduce((colors, { background, border, label }) => ({
      when: true,
      background: background ?? colors.background,
      border: border ?? colors.border,
      label: label ?? colors.label,
    }));

/** The look of the button's body and of its label. */
export function resolveLook(look: TextButtonLook): { body: ViewStyle; label: TextStyle } {
  const preset = getPreset(look.size);
  const { background, border, label } = colorsOf(look);
  return {
    body: {
      justifyContent: 'center',
      gap: 7,
      overflow: 'hidden',
      borderWidth: 1,
      backgroundColor: background,
      borderColor: border,
      ...preset.body,
      ...(look.roundedDesign && { borderRadius: 70 }),
      ...(look.paddingHorizontal !== undefined && { paddingHorizontal: look.paddingHorizontal }),
      ...(look.fitToSize && { flexGrow: 1 }),
    },
    label: {
      fontFamily: vardumFonts.medium,
      fontWeight: vardumFontWeights.medium,
      fontSize: 15,
      lineHeight: 20,
      textAlign: 'center',
      flexShrink: 1,
      color: label,
      ...(look.roundedDesign && { fontWeight: vardumFontWeights.regular, fontSize: 13 }),
      ...preset.label,
    },
  };
}
