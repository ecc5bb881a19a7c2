import type { PermissionKind, Permissions, PermissionStatus } from './types';
import { deviceLocation } from '../location/location';

const statuses: Record<PermissionState | NotificationPermission, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  default: 'denied',
  denied: 'blocked',
};

async function check(kind: PermissionKind): Promise<PermissionStatus> {
  if (kind === 'notification') {
    return typeof Notification === 'undefined' ? 'unavailable' : statuses[Notification.permission];
  }
  if (typeof navigator === 'undefined' || !('geolocation' in navigator)) return 'unavailable';
  return statuses[(await navigator.permissions.query({ name: 'geolocation' })).state];
}

export const permissions: Permissions = {
  check,
  async request(kind) {
    if ((await check(kind)) === 'denied') {
      if (kind === 'notification') await Notification.requestPermission();
      // A browser asks for the position's permission only when the position is wanted.
      else await deviceLocation.getPosition().catch(() => {});
    }
    return check(kind);
  },
};
