import { isIOS } from '@/core/device';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { Logger } from '@/telemetry/log/Logger';

const addresses = { apple: 'https://maps.apple.com', google: 'https://www.google.com' };

type Place = {
  latitude: number;
  longitude: number;
  fullAddress?: string;
  zoomLevel?: number;
  provider?: keyof typeof addresses;
};

/** The web address of a place at one of the services that have a map app on phones. */
export function createMapLink({ latitude, longitude, fullAddress = '', zoomLevel = 15, provider = 'apple' }: Place) {
  const center = `${latitude},${longitude}`;
  const address = encodeURIComponent(fullAddress);
  const query =
    provider === 'google'
      ? `/maps?q=${address}&center=${center}&z=${zoomLevel}`
      : `/?sll=${center}&z=${zoomLevel}&ll=${center}&address=${address}`;
  return addresses[provider] + query;
}

/** Shows a place in the phone's own map app. */
export function openExternalMap({ provider = isIOS ? 'apple' : 'google', ...place }: Place) {
  systemLinks.open(createMapLink({ provider, ...place })).catch((err: unknown) => {
    Logger.error({ message: 'An error occurred', err });
  });
}
