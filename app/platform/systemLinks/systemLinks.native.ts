import { Linking } from 'react-native';

import type { SystemLinks } from './types';

export const systemLinks: SystemLinks = {
  getInitialUrl: () => Linking.getInitialURL(),
  onUrl: listener => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: url => Linking.canOpenURL(url),
  open: async url => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
};
