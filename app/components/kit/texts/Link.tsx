import type { ComponentProps } from 'react';
import { StyleSheet, Text as PlatformText } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

import { rightToLeft } from './Text';

type Props = ComponentProps<typeof PlatformText> & {
  size?: number;
  lineHeight?: number;
  color?: string;
  medium?: boolean;
  bold?: boolean;
  alignLocale?: boolean;
};

/** A pressable text on one line of its own. */
export function Link({ size, lineHeight, color, medium, bold, alignLocale, style, children, ...textProps }: Props) {
  return (
    <PlatformText
      numberOfLines={1}
      allowFontScaling={false}
      selectable
      onLongPress={selectOnly}
      {...textProps}
      style={[
        styles.link,
        medium ? styles.medium : bold && styles.bold,
        alignLocale && isRTL(children) && rightToLeft,
        style,
        size ? { fontSize: size } : null,
        lineHeight ? { lineHeight } : null,
        color ? { color } : null,
      ]}>
      {children}
    </PlatformText>
  );
}

/** A long press selects the text; without a handler of its own it would follow the link as well. */
const selectOnly = () => {};

const styles = StyleSheet.create({
  link: {
    fontSize: 16,
    lineHeight: 30,
    fontFamily: vardumFonts.regular,
    fontWeight: vardumFontWeights.regular,
    color: vardumColors.green,
  },
  medium: { fontFamily: vardumFonts.medium },
  bold: { fontFamily: vardumFonts.bold },
});
