import { isIOS } from '@/core/device';
import { deviceLocation } from '@/platform/location/location';
import { PermissionsHelper } from '@/shell/session/PermissionsHelper';
import { Logger } from '@/telemetry/log/Logger';

type Location = { latitude: number; longitude: number };

type Probes = {
  maxTries?: number;
  /** Milliseconds for one probe. */
  timeout?: number;
  callback: (isAvailable: boolean) => void;
};

let cachedLocation: Location | undefined;

/** Of all calls since the app has started: whoever asks later has less patience. */
let probes = 0;

async function getCurrentPosition(timeout = 1000): Promise<{ coords: Location }> {
  const [longitude, latitude] = await deviceLocation.getPosition({ timeout });
  return { coords: { latitude, longitude } };
}

const isLocationAvailableIOS = (timeout?: number) =>
  getCurrentPosition(timeout).then(
    () => true,
    () => false,
  );

async function isLocationAvailableIntervalIOS({ maxTries = 5, timeout = 7000, callback }: Probes): Promise<void> {
  probes += 1;
  if (await isLocationAvailableIOS(timeout)) callback(true);
  else if (probes < maxTries) await isLocationAvailableIntervalIOS({ maxTries: maxTries - 1, timeout, callback });
  else callback(false);
}

/** The system asks the member as long as nothing is settled. */
const isLocationAvailableWithPromptAndroid = () =>
  PermissionsHelper.requestPermission('location').then(
    status => status === 'granted',
    () => false,
  );

const isLocationAvailable = (): Promise<boolean> =>
  isIOS
    ? new Promise(resolve => void isLocationAvailableIntervalIOS({ callback: resolve }))
    : isLocationAvailableWithPromptAndroid();

async function setCachedLocation(timeout?: number) {
  try {
    if (await isLocationAvailable()) cachedLocation = (await getCurrentPosition(timeout)).coords;
  } catch (err) {
    Logger.error({ msg: 'Failed to set cached location', err });
  }
}

/** Where the device was last found. */
export const LocationCache = {
  setCachedLocation,
  getCachedLocation: () => cachedLocation && { ...cachedLocation },
  isLocationAvailable,
  isLocationAvailableWithPromptAndroid,
  isLocationAvailableIntervalIOS,
  isLocationAvailableIOS,
  getCurrentPosition,
};
