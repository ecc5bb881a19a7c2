import { isAxiosError } from 'axios';

type Listener = () => void;

const listeners = new Set<Listener>();

const FORBIDDEN = 403;

/** Called with whatever a command has failed with. */
export function tellRefusal(error: unknown) {
  if (isAxiosError(error) && error.response?.status === FORBIDDEN) listeners.forEach(listener => listener());
}

/** The member may no longer do what the screen still offers, for one who was removed from a group while reading. */
export function onRefusal(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
