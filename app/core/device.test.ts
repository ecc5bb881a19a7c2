import { device } from '@/platform/device/device';
import type { Device } from '@/platform/device/types';

import type * as DeviceModule from './device';

/** The module as it loads on a device that differs from the browser's in some answers. */
function loadOn(answers: Partial<Device>): typeof DeviceModule {
  jest.resetModules();
  jest.doMock('@/platform/device/device', () => ({ device: { ...device, ...answers } }));
  return jest.requireActual('./device');
}

test.each([
  ['a phone without a notch', {}, false, false],
  ['a variant of a model with a camera hole', { getModel: () => 'sm-a307fn' }, true, false],
  ['a model that the system does not know as notched', { getHardwareId: () => 'iPhone12,3' }, true, true],
  ['a notch that the system reports', { hasNotch: () => true }, true, true],
])('%s', (_phone, answers, withPunchHole, withoutPunchHole) => {
  const { hasNotch } = loadOn(answers);
  expect(hasNotch()).toBe(withPunchHole);
  expect(hasNotch({ calculatePunchHole: false })).toBe(withoutPunchHole);
});

test.each([
  ['android', ['tr-TR', 'en'], true],
  ['android', ['en-US', 'tr'], false],
  ['android', [], false],
  ['ios', ['tr'], false],
] as const)('the social network on %s in %j is avoided: %s', (system, locales, expected) => {
  expect(loadOn({ system, getLocales: () => [...locales] }).shouldAvoidFBSDK).toBe(expected);
});

test('an installation describes itself to the server', () => {
  const answers: Partial<Device> = {
    system: 'ios',
    getUniqueId: () => 'id',
    getSystemVersion: () => '19.1',
    getAppVersion: () => '2.0',
  };
  expect(loadOn(answers).getDeviceInfoForRegistration()).toEqual({
    deviceId: 'id',
    deviceType: 'iOS',
    deviceVersion: '19.1',
    appVersion: '2.0',
    appBuildNumber: '6248',
  });
});
