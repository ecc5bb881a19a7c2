import type { Sound } from './types';
import { toAddress } from '../assetSource';

export const sound: Sound = {
  play(source, { volume = 1, onEnd } = {}) {
    const audio = Object.assign(new Audio(toAddress(source)), { volume, onended: onEnd });
    // A browser refuses sound until the first press in the page.
    audio.play().catch(() => {});
    return () => audio.pause();
  },
};
