import type { SystemLinks } from './types';
import { dialogs } from '../dialogs/dialogs';
import { standInEvents } from '../standIn/standIn';

const openable = /^(https?|mailto|tel|telprompt|sms):/i;

export const systemLinks: SystemLinks = {
  /** "?open=vardum://..." on the page's address starts the browser build as an opened link starts a phone's. */
  getInitialUrl: async () =>
    typeof window === 'undefined' ? null : new URLSearchParams(window.location.search).get('open'),
  onUrl: listener => standInEvents.url.listen(listener),
  canOpen: async url => openable.test(url),
  async open(url) {
    if (!openable.test(url)) throw new Error(`Nothing in this browser opens ${url}`);
    if (/^http/i.test(url)) window.open(url, '_blank', 'noopener');
    else window.location.assign(url);
  },
  async openSettings() {
    dialogs.alert('Settings', 'The browser’s settings for this page hold what this page may do.');
  },
};
