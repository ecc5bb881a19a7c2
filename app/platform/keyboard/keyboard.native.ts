import { Platform, Keyboard as SystemKeyboard } from 'react-native';

import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  onShown: listener => {
    const subscription = SystemKeyboard.addListener('keyboardDidShow', ({ endCoordinates: { height } }) =>
      listener({ height }),
    );
    return () => subscription.remove();
  },
  onHidden: listener => {
    const subscription = SystemKeyboard.addListener('keyboardDidHide', () => listener());
    return () => subscription.remove();
  },
  dismiss: () => SystemKeyboard.dismiss(),
  dismissMode: 'on-drag',
  letsWriteBefore: Platform.OS === 'ios',
};
