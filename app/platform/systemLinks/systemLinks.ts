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
    // Also for calls and mails: a window that waits for a program it doesn't have takes no more presses.
    window.open(url, '_blank', 'noopener');
  },
  async openSettings() {
    dialogs.alert('Settings', 'The browser’s settings for this page hold what this page may do.');
  },
};
