import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { isHebrewOrArabic, isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = Omit<TouchableProps, 'children'> & {
  /** The label. */
  children?: string;
  active?: boolean;
  /** Of the active chip. */
  color?: string;
  isBold?: boolean;
  beforeTextComponent?: ReactNode;
  afterTextComponent?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
};

/** A label to choose, in a row of such. */
export function Chip({
  children,
  active = false,
  color = vardumColors.green,
  isBold = false,
  beforeTextComponent,
  afterTextComponent,
  style,
  textStyle,
  activeTextStyle,
  ...touchableProps
}: Props) {
  return (
    <Touchable
      activeOpacity={1}
      {...touchableProps}
      style={[
        turnedRow(isRTL(children)),
        styles.chip,
        style,
        active && { backgroundColor: color, borderColor: color },
      ]}>
      {beforeTextComponent}
      <Text
        center
        bold={isBold}
        numberOfLines={1}
        style={[
          styles.label,
          isHebrewOrArabic(children) && styles.largeLabel,
          textStyle,
          active && styles.activeLabel,
          active && activeTextStyle,
        ]}>
        {children}
      </Text>
      {afterTextComponent}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    gap: 7,
    height: 40,
    maxWidth: '100%',
    marginRight: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 30, color: vardumColors.b30 },
  largeLabel: { fontSize: 15, lineHeight: 33 },
  activeLabel: { color: vardumColors.white },
});
