import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
  type LocationObject,
} from 'expo-location';
import { Platform } from 'react-native';

import type { DeviceLocation } from './types';

/** Milliseconds. A fresh position often takes longer than anyone waits. */
const RECENT = 5 * 60_000;

const toCoordinates = ({ coords }: LocationObject): [number, number] => [coords.longitude, coords.latitude];

const fail = (timeout: number) =>
  new Promise<never>((_resolve, reject) =>
    setTimeout(() => reject(new Error(`No position within ${timeout} ms`)), timeout),
  );

export const deviceLocation: DeviceLocation = {
  async getPosition({ timeout, highAccuracy } = {}) {
    // An iPhone asks the member when a position is first wanted, and refuses it where nobody has asked.
    if (Platform.OS === 'ios') await requestForegroundPermissionsAsync();
    const known = highAccuracy ? null : await getLastKnownPositionAsync({ maxAge: RECENT });
    if (known) return toCoordinates(known);
    const position = getCurrentPositionAsync({ accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced });
    return toCoordinates(await (timeout === undefined ? position : Promise.race([position, fail(timeout)])));
  },
};
