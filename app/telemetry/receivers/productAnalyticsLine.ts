import { isNil, omitBy } from '@/core/collections';
import type { ProductAnalytics, Properties } from '@/platform/productAnalytics/types';

import { Logger } from '../log/Logger';
import { getErrorMessage } from '../log/stackFrames';

const present = (properties: Properties) => omitBy(properties, isNil);

/**
 * Calls to product analytics wait in line until the service has started, and each for the one before it: an event
 * belongs to whoever was identified last. While the service is off they come to nothing.
 */
export function createProductAnalyticsLine(service: ProductAnalytics) {
  let isOn = false;
  let open = () => {};
  let line = new Promise<void>(resolve => (open = resolve));

  const inLine =
    <Args extends unknown[]>(call: (...args: Args) => unknown) =>
    (...args: Args): Promise<void> => {
      line = line.then(async () => void (isOn && (await call(...args)))).catch(() => {});
      return line;
    };

  return {
    /** Without settings the service stays off. */
    async start(settings?: Parameters<ProductAnalytics['init']>[0]) {
      try {
        if (settings) await service.init(settings);
        isOn = settings !== undefined;
      } catch (error) {
        Logger.error(`Failed to initialize Mixpanel, ${getErrorMessage(error)}`);
      }
      open();
    },
    calls: {
      track: inLine((name: string, properties?: Properties) => service.track(name, properties && present(properties))),
      identify: inLine(service.identify),
      alias: inLine(service.alias),
      registerSuperProperties: inLine(service.registerSuperProperties),
      setPeople: inLine((properties: Properties) => service.setPeople(present(properties))),
      setPeopleOnce: inLine(service.setPeopleOnce),
      incrementPeople: inLine(service.incrementPeople),
      setPushToken: inLine(service.setPushToken),
      removePushToken: inLine(service.removePushToken),
      reset: inLine(service.reset),
    },
  };
}
