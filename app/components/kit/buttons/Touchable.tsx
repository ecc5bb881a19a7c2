import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

import { uiConstants } from '@/core/tokens';
import { focus } from '@/platform/focus/focus';

import { offState } from './offState';
import { pressedState } from './pressedState';

export type TouchableProps = Omit<PressableProps, 'style' | 'disabled'> & {
  ref?: Ref<View>;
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
  style,
  ...pressableProps
}: TouchableProps) {
  const press: PressableProps['onPress'] = event => {
    focus.notePress(event);
    onPress?.(event);
  };
  return (
    <Pressable
      role="button"
      hitSlop={uiConstants.BTN_HITSLOP}
      {...offState(disabled)}
      {...pressedState(isPressed)}
      {...pressableProps}
      onPress={disabled || !onPress ? undefined : press}
      onLongPress={disabled ? undefined : onLongPress}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: activeOpacity }]}
    />
  );
}
