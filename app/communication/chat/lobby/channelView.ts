import { useState, useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';

import type { ChatChannel } from '@/platform/hostedChat/types';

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
      update();
      const { unsubscribe } = channel.getClient().on(({ cid }) => {
        if (cid && cid !== channel.cid) return;
        update();
        tell();
      });
      return unsubscribe;
    },
  };
}

/** What a row shows of its conversation. A view serves one conversation. */
export function useChannelView<Value extends object>(channel: ChatChannel, read: (channel: ChatChannel) => Value) {
  const [{ subscribe, get }] = useState(() => createView(channel, read));
  return useSyncExternalStore(subscribe, get);
}
