import type { PressableProps } from 'react-native';

/** Phones call a button that stays pressed a selected one. */
export const pressedState = (isPressed: boolean | undefined): PressableProps => ({ 'aria-selected': isPressed });
