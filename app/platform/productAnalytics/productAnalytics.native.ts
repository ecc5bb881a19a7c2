import type { Mixpanel as Service } from 'mixpanel-react-native';
import { Platform } from 'react-native';

import type { ProductAnalytics } from './types';

/** The property of a member's profile that the service reads push tokens from. */
const PUSH_TOKENS = Platform.OS === 'ios' ? '$ios_devices' : '$android_devices';

let service: Service | undefined;

export const productAnalytics: ProductAnalytics = {
  async init({ token }) {
    const { Mixpanel } = await import('mixpanel-react-native');
    const created = new Mixpanel(token, false);
    await created.init();
    service = created;
  },
  track: (name, properties) => service?.track(name, properties),
  identify: async id => service?.identify(id),
  alias: async id => service?.alias(id, await service.getDistinctId()),
  registerSuperProperties: properties => service?.registerSuperProperties(properties),
  setPeople: properties => service?.getPeople().set(properties),
  setPeopleOnce: properties => service?.getPeople().setOnce(properties),
  incrementPeople: (name, by) => service?.getPeople().increment(name, by),
  setPushToken: token => service?.getPeople().union(PUSH_TOKENS, [token]),
  removePushToken: token => service?.getPeople().remove(PUSH_TOKENS, token),
  reset: () => service?.reset(),
};
