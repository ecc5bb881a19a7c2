import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import type { DeviceNetwork, NetworkState } from './types';

function toState({ type, isConnected }: NetInfoState): NetworkState {
  const named = type === 'none' || type === 'unknown' || type === 'wifi' || type === 'cellular';
  return { type: named ? type : 'other', isConnected: isConnected ?? false };
}

export const deviceNetwork: DeviceNetwork = {
  getState: async () => toState(await NetInfo.fetch()),
  onChange: listener => NetInfo.addEventListener(state => listener(toState(state))),
};
