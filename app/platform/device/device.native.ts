import Constants from 'expo-constants';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';

import type { Device } from './types';

const AWAKE_TAG = 'app';

export const device: Device = {
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  getUniqueId: () => DeviceInfo.getUniqueIdSync(),
  getModel: () => DeviceInfo.getModel(),
  getBrand: () => DeviceInfo.getBrand(),
  getHardwareId: () => DeviceInfo.getDeviceId(),
  getSystemName: () => DeviceInfo.getSystemName(),
  getSystemVersion: () => DeviceInfo.getSystemVersion(),
  getAppVersion: () => DeviceInfo.getVersion(),
  hasNotch: () => DeviceInfo.hasNotch(),
  getStatusBarHeight: () => Constants.statusBarHeight,
  getLocale: () => (getLocales()[0]?.languageTag ?? 'en-US').replace(/-/g, '_'),
  getLocales: () => getLocales().map(({ languageTag }) => languageTag),
  keepAwake: () => void activateKeepAwakeAsync(AWAKE_TAG).catch(() => {}),
  allowSleep: () => void deactivateKeepAwake(AWAKE_TAG).catch(() => {}),
};
