import type { DeviceStore } from './types';

/**
 * A browser keeps no secrets, so the texts live as long as the tab. Two tabs are two phones: a developer can sign in two
 * members side by side.
 */
const memory = new Map<string, string>();
const tab = typeof window === 'undefined' ? undefined : window.sessionStorage;

export const deviceStore: DeviceStore = {
  get: async key => (tab ? tab.getItem(key) : (memory.get(key) ?? null)),
  set: async (key, text) => void (tab ? tab.setItem(key, text) : memory.set(key, text)),
  remove: async key => void (tab ? tab.removeItem(key) : memory.delete(key)),
};
