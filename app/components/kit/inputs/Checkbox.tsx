import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { pressWithSpace } from '../buttons/pressWithSpace';
import { Touchable } from '../buttons/Touchable';
import { AwesomeIcon } from '../icons';

export type CheckboxChange = { value: boolean; isValid: true };

export type CheckboxProps = {
  value?: boolean;
  /** Without it the box only shows its state. */
  onChange?: (change: CheckboxChange) => void;
  size?: keyof typeof frames;
  disabled?: boolean;
  selectedBackgroundColor?: string;
  /** The mark of a ticked box. */
  renderIcon?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
};

/** Stays as it is until its owner passes the new `value`. */
export function Checkbox({
  value = false,
  onChange,
  size = 'medium',
  disabled = false,
  selectedBackgroundColor = vardumColors.green,
  renderIcon = drawTick,
  style,
  ...viewProps
}: CheckboxProps) {
  const look = [
    styles.box,
    frames[size],
    style,
    value && { backgroundColor: selectedBackgroundColor, borderColor: selectedBackgroundColor },
    disabled && styles.disabled,
  ];
  const mark = value ? renderIcon() : null;
  if (!onChange) {
    return (
      <View {...viewProps} style={look}>
        {mark}
      </View>
    );
  }
  const toggle = () => {
    if (!disabled) onChange({ value: !value, isValid: true });
  };
  return (
    <Touchable
      {...viewProps}
      {...pressWithSpace(toggle)}
      role="checkbox"
      aria-checked={value}
      activeOpacity={0.5}
      hitSlop={10}
      disabled={disabled}
      onPress={toggle}
      style={look}>
      {mark}
    </Touchable>
  );
}

const drawTick = () => <AwesomeIcon name="check" weight="solid" size={15} color={vardumColors.white} />;

const frames = {
  smallSquare: { width: 23, height: 23, borderRadius: 5, borderColor: vardumColors.b80 },
  small: { width: 25, height: 25, borderRadius: 8 },
  medium: { width: 30, height: 30, borderRadius: 13 },
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  disabled: { backgroundColor: vardumColors.disabledGrey, borderColor: vardumColors.disabledGrey },
});
