import type { WebCookies } from './types';

/** A browser keeps each site's cookies to the site itself. */
export const webCookies: WebCookies = { clear: async () => {} };
