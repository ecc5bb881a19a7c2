import { device } from '@/platform/device/device';

import { deviceTypes } from './vocabulary/device';

/** Part of every build, not read from the device: the server tells builds apart by it. */
const BUILD_NUMBER = '6248';

const notchedHardwareIds = ['iPhone12,1', 'iPhone12,3', 'iPhone12,5'];

/** How the names of models with a hole for the camera begin. */
const punchHoleModels = /SM-(G97|N97|A205|A305|A307|A405|A606|A505|A705|M405)/i;

export const isIOS = device.system === 'ios';
export const isAndroid = device.system === 'android';

/** The social network's SDK fails on Android phones in Turkish. */
export const shouldAvoidFBSDK = isAndroid && /^tr\b/i.test(device.getLocales()[0]?.replace('_', '-') ?? '');

export const getDeviceType = () => (isIOS ? deviceTypes.IOS : deviceTypes.ANDROID);
export const getVersionNumber = () => device.getAppVersion();
export const getVersionBuildNumber = () => BUILD_NUMBER;
export const getDeviceUUID = () => device.getUniqueId();
export const getDeviceModel = () => device.getModel();
export const getDeviceBrand = () => device.getBrand();
export const getDeviceInfo = () => device;
export const getDeviceLang = () => device.getLocale();
export const getDeviceLocales = () => device.getLocales();

export const hasPunchHole = () => punchHoleModels.test(device.getModel());

/** A camera hole takes the same room as a notch, unless the caller tells them apart. */
export const hasNotch = ({ calculatePunchHole = true } = {}) =>
  notchedHardwareIds.includes(device.getHardwareId()) || device.hasNotch() || (calculatePunchHole && hasPunchHole());

/** Nobody counts the callers: the last one to switch decides. */
export const keepDeviceAwake = () => device.keepAwake();
export const allowDeviceToSleep = () => device.allowSleep();

/** Describes this installation to the server. */
export const getDeviceInfoForRegistration = () => ({
  deviceId: getDeviceUUID(),
  deviceType: getDeviceType(),
  deviceVersion: device.getSystemVersion(),
  appVersion: getVersionNumber(),
  appBuildNumber: getVersionBuildNumber(),
});

export type DeviceRegistrationInfo = ReturnType<typeof getDeviceInfoForRegistration>;
