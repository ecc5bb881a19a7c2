import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isHebrewOrArabic } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

export type SubheaderProps = {
  leftText?: string;
  /** How many there are, after the title; 0 shows none. */
  badge?: number;
  badgeColor?: string;
  /** The button at the other end, and its general glyph. */
  rightButtonText?: string;
  rightButtonTextSize?: number;
  rightButtonColor?: string;
  rightButtonIconName?: string;
  rightButtonIconSize?: number;
  rightButtonAction?: () => void;
  rightButtonTestId?: string;
  style?: StyleProp<ViewStyle>;
  rightButtonStyle?: StyleProp<ViewStyle>;
  rightButtonTextStyle?: StyleProp<TextStyle>;
};

/** The title of a section of a list, and what can be done with the section. */
export function EntityListsViewSubheader({
  leftText,
  badge = 0,
  badgeColor,
  rightButtonText,
  rightButtonTextSize = 16,
  rightButtonColor,
  rightButtonIconName,
  rightButtonIconSize,
  rightButtonAction,
  rightButtonTestId,
  style,
  rightButtonStyle,
  rightButtonTextStyle,
}: SubheaderProps) {
  const direction = turnedRow(useIsRightToLeft());
  return (
    <View style={[direction, styles.row, style]}>
      <View style={[direction, styles.title]}>
        <Text
          bold
          role="heading"
          size={isHebrewOrArabic(leftText) ? 18 : 16}
          lineHeight={21}
          numberOfLines={1}
          color={vardumColors.b30}
          style={styles.text}>
          {leftText}
        </Text>
        {badge !== 0 && (
          <View style={[styles.badge, { backgroundColor: badgeColor }]}>
            <Text bold size={12} lineHeight={19} color={vardumColors.white}>
              {badge}
            </Text>
          </View>
        )}
      </View>
      {Boolean(rightButtonText || rightButtonIconName) && (
        <Touchable
          activeOpacity={1}
          onPress={rightButtonAction}
          testID={rightButtonTestId}
          style={[direction, styles.button, rightButtonStyle]}>
          {rightButtonText && (
            <Text size={rightButtonTextSize} lineHeight={21} color={rightButtonColor} style={rightButtonTextStyle}>
              {rightButtonText}
            </Text>
          )}
          {rightButtonIconName && (
            <AwesomeIcon
              name={rightButtonIconName}
              weight="solid"
              size={rightButtonIconSize}
              color={rightButtonColor}
              style={styles.glyph}
            />
          )}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', gap: 10, marginBottom: 15, paddingHorizontal: 15 },
  title: { flexShrink: 1, gap: 7 },
  text: { flexShrink: 1 },
  badge: { alignItems: 'center', minWidth: 20, height: 20, paddingHorizontal: 3, borderRadius: 10 },
  button: { gap: 6 },
  glyph: { lineHeight: 21 },
});
