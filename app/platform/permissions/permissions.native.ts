import { Platform } from 'react-native';
import {
  checkMultiple,
  checkNotifications,
  PERMISSIONS,
  requestMultiple,
  requestNotifications,
  type PermissionStatus as SystemStatus,
} from 'react-native-permissions';

import type { PermissionKind, Permissions, PermissionStatus } from './types';

/** Android's members may share the precise place or only the approximate one, which is enough here. */
const locations =
  Platform.OS === 'ios'
    ? [PERMISSIONS.IOS.LOCATION_WHEN_IN_USE]
    : [PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION, PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION];

/** "limited": the member shares a part of what was asked for, which is enough here. */
const toStatus = (status: SystemStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

const bestFirst: PermissionStatus[] = ['granted', 'denied', 'blocked', 'unavailable'];

function toBest(answers: Record<string, SystemStatus>): PermissionStatus {
  const statuses = Object.values(answers).map(toStatus);
  return bestFirst.find(status => statuses.includes(status)) ?? 'unavailable';
}

const check = async (kind: PermissionKind) =>
  kind === 'location' ? toBest(await checkMultiple(locations)) : toStatus((await checkNotifications()).status);

const request = async (kind: PermissionKind) =>
  kind === 'location'
    ? toBest(await requestMultiple(locations))
    : toStatus((await requestNotifications(['alert', 'sound', 'badge'])).status);

export const permissions: Permissions = {
  check,
  /** An iPhone asks once, for good. Who has just refused there needs no word about the settings yet. */
  async request(kind) {
    const isFirst = Platform.OS === 'ios' && (await check(kind)) === 'denied';
    const status = await request(kind);
    return isFirst && status === 'blocked' ? 'denied' : status;
  },
};
