import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** What the row asks for. */
  label?: string;
  onPress: () => void;
  isRightToLeft: boolean;
  chevronColor: string;
  chevronStyle?: StyleProp<TextStyle>;
  minHeight: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A row of a form whose value is chosen elsewhere. */
export function ChoiceRow({
  label,
  onPress,
  isRightToLeft,
  chevronColor,
  chevronStyle,
  minHeight,
  style,
  children,
}: Props) {
  return (
    <Touchable
      {...pressWithSpace(onPress)}
      role="combobox" // a button could hold no other
      aria-expanded={false}
      aria-label={label}
      activeOpacity={0.5}
      onPress={onPress}
      style={[turnedRow(isRightToLeft), styles.row, { minHeight }, style]}>
      {children}
      <AwesomeIcon
        name={isRightToLeft ? 'chevron-left' : 'chevron-right'}
        size={16}
        color={chevronColor}
        style={chevronStyle}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: 10,
    width: '100%',
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
});
