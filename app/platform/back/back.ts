import type { Back } from './types';

const listeners = new Set<() => boolean>();

if (typeof window !== 'undefined') {
  window.addEventListener('keydown', ({ key, defaultPrevented }) => {
    if (key === 'Escape' && !defaultPrevented) [...listeners].reverse().some(listener => listener());
  });
}

export const back: Back = {
  onPress: listener => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
