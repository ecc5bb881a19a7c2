import type { ProductAnalytics } from './types';
import { createStandIn } from '../standIn/standIn';

const standIn = createStandIn('productAnalytics');

export const productAnalytics: ProductAnalytics = {
  async init({ standInUrl, ...settings }) {
    standIn.connect(standInUrl);
    await standIn.tell('init', settings);
  },
  track: (name, properties) => standIn.tell('track', name, properties),
  identify: async id => standIn.tell('identify', id),
  alias: async id => standIn.tell('alias', id),
  registerSuperProperties: properties => standIn.tell('registerSuperProperties', properties),
  setPeople: properties => standIn.tell('setPeople', properties),
  setPeopleOnce: properties => standIn.tell('setPeopleOnce', properties),
  incrementPeople: (name, by) => standIn.tell('incrementPeople', name, by),
  setPushToken: token => standIn.tell('setPushToken', token),
  removePushToken: token => standIn.tell('removePushToken', token),
  reset: () => standIn.tell('reset'),
};
