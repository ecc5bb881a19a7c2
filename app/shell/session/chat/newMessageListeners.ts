import type { ChatEvent } from '@/platform/hostedChat/types';

type Listener = (event: ChatEvent) => void;

/** By the conversation's full id, its `cid`. */
const listeners = new Map<string, Listener>();

/** A conversation has one listener: the screen that shows it. */
export const addNewMessageListener = ({ channelId, cb }: { channelId: string; cb: Listener }) =>
  void listeners.set(channelId, cb);

export const removeNewMessageListener = ({ channelId }: { channelId: string }) => void listeners.delete(channelId);

/** The message is another member's. */
export const tellNewMessageListener = (event: ChatEvent) => listeners.get(event.cid ?? '')?.(event);
