import type { Back } from './types';
import '../keyboard/keyboard'; // takes the first press while a text field has the focus

const listeners = new Set<() => boolean>();

if (typeof window !== 'undefined') {
  window.addEventListener('keydown', ({ key, defaultPrevented }) => {
    // A window over the app gets the press itself, as on a phone.
    if (key !== 'Escape' || defaultPrevented || document.querySelector('[aria-modal=true]')) return;
    [...listeners].reverse().some(listener => listener());
  });
}

export const back: Back = {
  onPress: listener => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
