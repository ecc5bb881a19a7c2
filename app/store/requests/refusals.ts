import { isAxiosError } from 'axios';

type Listener = () => void;

const listeners = new Set<Listener>();

/** Forbidden, not found and gone: what is still on the screen isn't the member's to see or change any more. */
export const isLost = (error: unknown) => isAxiosError(error) && [403, 404, 410].includes(error.response?.status ?? 0);

/** The server has done nothing, for sure: one that breaks down, or a stranger's answer, doesn't tell. */
export const isRefused = (error: unknown) =>
  isAxiosError(error) && Math.floor((error.response?.status ?? 0) / 100) === 4;

/** Called with whatever a command has failed with. */
export function tellRefusal(error: unknown) {
  if (isLost(error)) listeners.forEach(listener => listener());
}

/**
 * The member may no longer do what the screen still offers: somebody has removed them from the group meanwhile, or
 * called the event off.
 */
export function onRefusal(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
