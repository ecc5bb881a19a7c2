import { isValidElement, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';

import { isIOS } from '@/core/device';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

export type TextProps = ComponentProps<typeof PlatformText> & {
  medium?: boolean;
  bold?: boolean;
  light?: boolean;
  bolder?: boolean;
  size?: number;
  lineHeight?: number;
  letterSpacing?: number;
  color?: string;
  center?: boolean;
  /** Lays a text that is itself Hebrew or Arabic out from right to left; others stay left, whatever the app speaks. */
  alignLocale?: boolean;
  /** Keeps digits and signs of a mixed text in their place. */
  forceLTR?: boolean;
  forceRTL?: boolean;
};

/** The platform's own mirroring is off, so each text is laid out for itself. */
export const rightToLeft: TextStyle = { writingDirection: 'rtl', textAlign: 'right' };

const LEFT_TO_RIGHT_EMBEDDING = '\u202A';
const RIGHT_TO_LEFT_MARK = '\u200F';

const LINE_HEIGHT = 20;

/** From the foot of an iPhone's line to the accents of capitals, for a letter size of 1. */
const REACH_OF_ACCENTS = 1.17;

/**
 * An iPhone draws nothing above the box of a text, and in a low line that is where the accents of capitals are. The box
 * reaches up to them; the text and all around it stay in their places.
 */
export function reachAccents({ size = 0, lineHeight }: TextProps, style: StyleProp<TextStyle>) {
  const missing = Math.round(REACH_OF_ACCENTS * size) - (lineHeight || LINE_HEIGHT);
  if (!isIOS || missing <= 0) return null;
  const own = { ...StyleSheet.flatten(style) };
  const { margin = 0, marginVertical = margin, marginTop = marginVertical } = own;
  const { padding = 0, paddingVertical = padding, paddingTop = paddingVertical } = own;
  return { marginTop: Number(marginTop) - missing, paddingTop: Number(paddingTop) + missing };
}

/** The first piece of a text made of several decides for all of it. */
function startsRightToLeft(children: ReactNode) {
  if (!Array.isArray(children)) return isRTL(children);
  const first: unknown = children[0];
  return isRTL(isValidElement<{ children?: ReactNode }>(first) ? first.props.children : first);
}

/** Every text of the app. It doesn't grow with the system's font size. */
export function Text({
  medium,
  bold,
  light,
  bolder,
  size,
  lineHeight,
  letterSpacing,
  color,
  center,
  alignLocale,
  forceLTR,
  forceRTL,
  style,
  children,
  ...textProps
}: TextProps) {
  return (
    <PlatformText
      allowFontScaling={false}
      {...textProps}
      style={[
        styles.text,
        medium ? styles.medium : bold ? styles.bold : light ? styles.light : bolder && styles.bolder,
        center && styles.center,
        alignLocale && startsRightToLeft(children) && rightToLeft,
        forceLTR && styles.left,
        size ? { fontSize: size } : null,
        lineHeight ? { lineHeight } : null,
        letterSpacing ? { letterSpacing } : null,
        color ? { color } : null,
        style,
        reachAccents({ size, lineHeight }, style),
      ]}>
      {forceLTR && LEFT_TO_RIGHT_EMBEDDING}
      {forceRTL && RIGHT_TO_LEFT_MARK}
      {children}
    </PlatformText>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: 14,
    lineHeight: LINE_HEIGHT,
    fontFamily: vardumFonts.regular,
    fontWeight: vardumFontWeights.regular,
    color: vardumColors.black,
    // In a browser a long word would make the text wider than what is around it.
    maxWidth: '100%',
  },
  medium: { fontFamily: vardumFonts.medium, fontWeight: vardumFontWeights.medium },
  bold: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold },
  light: { fontFamily: vardumFonts.light, fontWeight: vardumFontWeights.light },
  bolder: { fontFamily: vardumFonts.bolder, fontWeight: vardumFontWeights.bolder },
  center: { textAlign: 'center' },
  left: { textAlign: 'left' },
});
