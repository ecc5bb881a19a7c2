import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  PERMISSIONS,
  request,
  requestNotifications,
  type PermissionStatus as SystemStatus,
} from 'react-native-permissions';

import type { Permissions, PermissionStatus } from './types';

const location =
  Platform.OS === 'ios' ? PERMISSIONS.IOS.LOCATION_WHEN_IN_USE : PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION;

/** "limited": the member shares a part of what was asked for, which is enough here. */
const toStatus = (status: SystemStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

export const permissions: Permissions = {
  check: async kind => toStatus(kind === 'location' ? await check(location) : (await checkNotifications()).status),
  request: async kind =>
    toStatus(
      kind === 'location' ? await request(location) : (await requestNotifications(['alert', 'sound', 'badge'])).status,
    ),
};
