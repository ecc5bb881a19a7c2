import { setStringAsync } from 'expo-clipboard';
import { Share } from 'react-native';

import type { Sharing } from './types';

export const sharing: Sharing = {
  async share({ title, message = '', url }, options) {
    await Share.share(url === undefined ? { title, message } : { title, message, url }, options);
  },
  copy: async text => void (await setStringAsync(text)),
};
