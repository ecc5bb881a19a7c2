import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants } from '@/core/tokens';
import { focus } from '@/platform/focus/focus';

import { groupState } from './groupState';
import { offState } from './offState';
import { pressedState } from './pressedState';

export type TouchableProps = Omit<PressableProps, 'style' | 'disabled' | 'children'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  /** For a button that stays pressed until it is pressed again, or another is. */
  'aria-pressed'?: boolean;
  /** While pressed; 1 for no feedback. */
  activeOpacity?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * What every button is made of: it fades while pressed and can be hit a little beside its frame. A disabled one still
 * takes the touch, which would otherwise press what it lies on.
 */
export function Touchable({
  'aria-pressed': isPressed,
  activeOpacity = 0.2,
  disabled = false,
  onPress,
  onLongPress,
  hitSlop = uiConstants.BTN_HITSLOP,
  style,
  children,
  ...pressableProps
}: TouchableProps) {
  const isOff = disabled || pressableProps['aria-disabled'];
  const press: PressableProps['onPress'] = event => {
    focus.notePress(event);
    onPress?.(event);
  };
  return (
    <Pressable
      role="button"
      hitSlop={hitSlop}
      {...offState(disabled)}
      {...pressedState(isPressed)}
      {...pressableProps}
      {...(pressableProps.accessible === false && groupState)}
      onPress={disabled || !onPress ? undefined : press}
      onLongPress={disabled ? undefined : onLongPress}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: activeOpacity }]}>
      {/* Android gives what is off no touches, only what lies in it. */}
      {isOff && <View collapsable={false} hitSlop={hitSlop} style={StyleSheet.absoluteFill} />}
      {children}
    </Pressable>
  );
}
