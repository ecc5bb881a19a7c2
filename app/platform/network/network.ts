import type { DeviceNetwork, NetworkState } from './types';

const readState = (): NetworkState =>
  typeof navigator === 'undefined' || navigator.onLine
    ? { type: 'other', isConnected: true }
    : { type: 'none', isConnected: false };

export const deviceNetwork: DeviceNetwork = {
  getState: async () => readState(),
  onChange: listener => {
    const onChange = () => listener(readState());
    window.addEventListener('online', onChange);
    window.addEventListener('offline', onChange);
    return () => {
      window.removeEventListener('online', onChange);
      window.removeEventListener('offline', onChange);
    };
  },
};
