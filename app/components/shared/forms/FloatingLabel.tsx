import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

/** The size of a label that stands above its field. */
export const LABEL_FONT_SIZE_TOP = 12;
const FONT_SIZE_INSIDE = 16;

export const labelTextStyle = {
  color: vardumColors.b60,
  paddingBottom: 1,
  fontFamily: vardumFonts.regular,
  fontWeight: vardumFontWeights.regular,
} satisfies TextStyle;

type Props = {
  label?: string;
  /** Follows the label, above the field. The label itself stands for an error without words. */
  errorText?: string | null;
  errorColor?: string;
  hasText: boolean;
  isRightToLeft: boolean;
  isOnTop: boolean;
  /** The edge of the field from which the label keeps its distance, inside the field and above it. */
  from: 'top' | 'bottom';
  inside: number;
  above: number;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
};

/** Lies in an empty field as its placeholder, and moves above it when the field is filled. */
export function FloatingLabel({
  label,
  errorText,
  errorColor = vardumColors.red,
  hasText,
  isRightToLeft,
  isOnTop: isTextBelow,
  from,
  inside,
  above,
  onPress,
  style,
}: Props) {
  const isOnTop = isTextBelow || Boolean(errorText);
  const hasWords = Boolean(errorText) && errorText !== label;
  const [height] = useState(() => new Animated.Value(isOnTop ? 1 : 0));

  useEffect(() => {
    const move = Animated.timing(height, { toValue: isOnTop ? 1 : 0, duration: 300, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [height, isOnTop]);

  const between = (down: number, up: number) => height.interpolate({ inputRange: [0, 1], outputRange: [down, up] });
  return (
    <Animated.Text
      allowFontScaling={false}
      // Since it can be pressed, a phone's screen reader would call it a link.
      accessibilityRole="text"
      aria-live={errorText ? 'polite' : undefined}
      numberOfLines={2}
      onPress={onPress}
      style={[
        styles.label,
        labelTextStyle,
        isRightToLeft && styles.right,
        !isOnTop && styles.inside,
        { [from]: between(inside, above), fontSize: between(FONT_SIZE_INSIDE, LABEL_FONT_SIZE_TOP) },
        (hasText || errorText) && styles.medium,
        errorText ? { color: errorColor } : undefined,
        style,
      ]}>
      {label}
      {hasWords && label ? ': ' : undefined}
      {hasWords && <Text>{errorText}</Text>}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', left: 0, right: 0, textAlign: 'left' },
  right: { textAlign: 'right' },
  // Touches reach the field below it.
  inside: { pointerEvents: 'none' },
  medium: { fontFamily: vardumFonts.medium, fontWeight: vardumFontWeights.medium },
});
