import type { ValueOf } from './tables';

export const orientationTypes = {
  LANDSCAPE: 'LANDSCAPE',
  PORTRAIT_UPSIDE_DOWN: 'PORTRAITUPSIDEDOWN',
  PORTRAIT: 'PORTRAIT',
} as const;
export type OrientationType = ValueOf<typeof orientationTypes>;

export const environmentTypes = {
  PRODUCTION: 'production',
  STAGING: 'staging',
  DEVELOPMENT: 'development',
} as const;
export type EnvironmentType = ValueOf<typeof environmentTypes>;

/** The device type that requests carry. */
export const deviceTypes = {
  IOS: 'iOS',
  ANDROID: 'android',
  UNKNOWN: 'unknown',
} as const;
export type DeviceType = ValueOf<typeof deviceTypes>;

/** Fields of the stored `misc` item. */
export const storageKeys = { HAS_VIEWED_DEALS: 'hasViewedDeals' } as const;
