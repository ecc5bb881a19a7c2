import { Accuracy, getCurrentPositionAsync } from 'expo-location';

import type { DeviceLocation } from './types';

export const deviceLocation: DeviceLocation = {
  async getPosition({ timeout, highAccuracy } = {}) {
    const position = getCurrentPositionAsync({ accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced });
    const { coords } = await (timeout === undefined ? position : Promise.race([position, fail(timeout)]));
    return [coords.longitude, coords.latitude];
  },
};

const fail = (timeout: number) =>
  new Promise<never>((_resolve, reject) =>
    setTimeout(() => reject(new Error(`No position within ${timeout} ms`)), timeout),
  );
