import type { PressableProps } from 'react-native';

export const offState = (isOff: boolean): PressableProps => ({ 'aria-disabled': isOff });
