import { createAudioPlayer } from 'expo-audio';

import type { Sound } from './types';

export const sound: Sound = {
  play(source, { volume = 1, onEnd } = {}) {
    const player = createAudioPlayer(source);
    player.volume = volume;
    player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
      if (!didJustFinish) return;
      player.remove();
      onEnd?.();
    });
    player.play();
    return () => player.remove();
  },
};
