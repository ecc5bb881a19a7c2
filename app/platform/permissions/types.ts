export type PermissionKind = 'location' | 'notification';

/** "blocked": only the system's settings can change it; "unavailable": the device lacks the capability. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionStatus>;
  request(kind: PermissionKind): Promise<PermissionStatus>;
}
