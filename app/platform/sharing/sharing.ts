import type { Sharing } from './types';
import { dialogs } from '../dialogs/dialogs';

/** Does what the member's own "copy" would do. */
function copyByCommand(text: string) {
  const fill = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', fill, { once: true });
  if (!document.execCommand('copy')) throw new Error('The browser refuses to copy');
}

async function copy(text: string) {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    // Pages without a certificate have no clipboard, and others may need a permission.
    copyByCommand(text);
  }
}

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
