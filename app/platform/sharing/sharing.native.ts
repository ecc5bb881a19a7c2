import { setStringAsync } from 'expo-clipboard';
import { Platform, Share } from 'react-native';

import type { Sharing } from './types';

export const sharing: Sharing = {
  async share({ title, message = '', url }, options) {
    // An iPhone hands over both, though the text is empty or the address once more, and "Copy" takes the first.
    const isAddressAlone = Platform.OS === 'ios' && url !== undefined && ['', url].includes(message);
    await Share.share(isAddressAlone ? { title, url } : { title, message, url }, options);
  },
  copy: async text => void (await setStringAsync(text)),
};
