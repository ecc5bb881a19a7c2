import type { Sharing } from './types';
import { dialogs } from '../dialogs/dialogs';

const copy = (text: string) => navigator.clipboard.writeText(text);

export const sharing: Sharing = {
  async share({ title, message, url }, { dialogTitle } = {}) {
    if ('share' in navigator) {
      // A closed sheet rejects here; on phones it simply ends.
      await navigator.share({ title, text: message, url }).catch((error: DOMException) => {
        if (error.name !== 'AbortError') throw error;
      });
      return;
    }
    const text = [message, url].filter(Boolean).join(' ');
    await copy(text);
    dialogs.alert(dialogTitle ?? 'Copied', text);
  },
  copy,
};
