import type { Push } from './types';
import { device } from '../device/device';
import { deviceStore } from '../deviceStore/deviceStore';
import { createStandIn, standInEvents } from '../standIn/standIn';

const TOKEN_KEY = 'pushToken';

const standIn = createStandIn('push');
let badge = 0;

export const push: Push = {
  init: ({ standInUrl, ...settings }) => {
    standIn.connect(standInUrl);
    standIn.tell('init', settings);
  },
  showEachPush: () => {},
  async register() {
    const token = `browser-${device.getUniqueId()}`;
    await standIn.ask('register', token);
    await deviceStore.set(TOKEN_KEY, token);
    return token;
  },
  async unregister() {
    await standIn.ask('unregister');
    await deviceStore.remove(TOKEN_KEY);
  },
  getToken: () => deviceStore.get(TOKEN_KEY),
  setUserId: id => standIn.tell('setUserId', id),
  setTags: tags => standIn.tell('setTags', tags),
  getBadge: async () => badge,
  setBadge: count => {
    badge = count;
    standIn.tell('setBadge', count);
  },
  clearShown: () => standIn.tell('clearShown'),
  onReceived: listener => standInEvents.pushReceived.listen(() => listener()),
  onOpened: listener => standInEvents.pushOpened.listen(listener),
};
