import type { Mixpanel as Service } from 'mixpanel-react-native';

import type { ProductAnalytics } from './types';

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
  alias: id => void service?.getDistinctId().then(distinctId => service?.alias(id, distinctId)),
  registerSuperProperties: properties => service?.registerSuperProperties(properties),
  setPeople: properties => service?.getPeople().set(properties),
  setPeopleOnce: properties => service?.getPeople().setOnce(properties),
  incrementPeople: (name, by) => service?.getPeople().increment(name, by),
  setPushToken: token => service?.getPeople().union('$android_devices', [token]),
  reset: () => service?.reset(),
};
