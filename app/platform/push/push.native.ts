import Pushwoosh from 'pushwoosh-react-native-plugin';
import { DeviceEventEmitter, Platform } from 'react-native';

import type { OpenedPush, Push } from './types';
import { createHeldEvents } from '../heldEvents';

const received = createHeldEvents<void>();
const opened = createHeldEvents<OpenedPush>();

export const push: Push = {
  init: ({ appId }) => {
    DeviceEventEmitter.addListener('pushReceived', () => received.emit());
    DeviceEventEmitter.addListener('pushOpened', (event: OpenedPush) => opened.emit(event));
    Pushwoosh.init({ pw_appid: appId });
  },
  showEachPush: () => {
    if (Platform.OS !== 'android') return;
    Pushwoosh.setMultiNotificationMode(true);
    Pushwoosh.setLightScreenOnNotification(true);
  },
  register: () => new Promise((resolve, reject) => Pushwoosh.register(resolve, reject)),
  unregister: () => new Promise((resolve, reject) => Pushwoosh.unregister(() => resolve(), reject)),
  getToken: () => new Promise(resolve => Pushwoosh.getPushToken(token => resolve(token || null))),
  setUserId: id => Pushwoosh.setUserId(id),
  setTags: tags =>
    Pushwoosh.setTags(
      Object.fromEntries(Object.entries(tags).flatMap(([name, tag]) => (tag === undefined ? [] : [[name, tag]]))),
    ),
  getBadge: () => new Promise(resolve => Pushwoosh.getApplicationIconBadgeNumber(resolve)),
  setBadge: count => Pushwoosh.setApplicationIconBadgeNumber(count),
  clearShown: () => Pushwoosh.clearNotificationCenter(),
  onReceived: received.listen,
  onOpened: opened.listen,
};
