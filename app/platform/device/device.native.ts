import Constants from 'expo-constants';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import type { Device } from './types';

const AWAKE_TAG = 'app';

/** What the system's bar and the camera take of the screen's upper edge, in points. */
const topInset = initialWindowMetrics?.insets.top || Constants.statusBarHeight;

/** The height of the bar where no camera stands in it. An iPhone's grows during a call. */
const PLAIN_BAR = Platform.OS === 'ios' ? 40 : 24;

export const device: Device = {
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  getUniqueId: () => DeviceInfo.getUniqueIdSync(),
  getModel: () => DeviceInfo.getModel(),
  getBrand: () => DeviceInfo.getBrand(),
  getHardwareId: () => DeviceInfo.getDeviceId(),
  getSystemName: () => DeviceInfo.getSystemName(),
  getSystemVersion: () => DeviceInfo.getSystemVersion(),
  getAppVersion: () => DeviceInfo.getVersion(),
  hasNotch: () => topInset > PLAIN_BAR,
  getStatusBarHeight: () => topInset,
  getLocale: () => (getLocales()[0]?.languageTag ?? 'en-US').replace(/-/g, '_'),
  getLocales: () => getLocales().map(({ languageTag }) => languageTag),
  keepAwake: () => void activateKeepAwakeAsync(AWAKE_TAG).catch(() => {}),
  allowSleep: () => void deactivateKeepAwake(AWAKE_TAG).catch(() => {}),
};
