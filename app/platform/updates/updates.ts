import type { Updates } from './types';

/** A page is always the newest one. */
export const updates: Updates = { sync: async () => {}, check: async () => false, install: async () => {} };
