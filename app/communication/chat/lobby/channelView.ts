import { useState, useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';

import type { ChatChannel } from '@/platform/hostedChat/types';

const views = new Set<() => void>();

/** The client changes conversations without an event when the service answers. */
export const readViewsAgain = () => views.forEach(read => read());

/** The client changes a conversation's records in place; what is read of them here is a new record for each change. */
function createView<Value extends object>(channel: ChatChannel, read: (channel: ChatChannel) => Value) {
  let value = read(channel);
  const update = () => {
    const next = read(channel);
    if (!shallowEqual(value, next)) value = next;
  };
  return {
    get: () => value,
    subscribe(tell: () => void) {
      const readAgain = () => {
        update();
        tell();
      };
      update();
      views.add(readAgain);
      const { unsubscribe } = channel.getClient().on(({ cid }) => {
        if (!cid || cid === channel.cid) readAgain();
      });
      return () => {
        views.delete(readAgain);
        unsubscribe();
      };
    },
  };
}

/** What a row shows of its conversation. A view serves one conversation. */
export function useChannelView<Value extends object>(channel: ChatChannel, read: (channel: ChatChannel) => Value) {
  const [{ subscribe, get }] = useState(() => createView(channel, read));
  return useSyncExternalStore(subscribe, get);
}
