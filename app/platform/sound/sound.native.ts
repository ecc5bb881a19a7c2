import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import type { Sound } from './types';

let settled: Promise<void> | undefined;

/** The app's sounds are small: they leave the member's music alone, and a silenced phone silent. */
function settleMode() {
  settled ??= setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: false }).catch(() => {});
  return settled;
}

export const sound: Sound = {
  play(source, { volume = 1, onEnd } = {}) {
    const player = createAudioPlayer(source);
    let isWanted = true;
    const stop = () => {
      if (isWanted) player.remove();
      isWanted = false;
    };
    player.volume = volume;
    player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
      if (!didJustFinish) return;
      stop();
      onEnd?.();
    });
    void settleMode().then(() => {
      if (isWanted) player.play();
    });
    return stop;
  },
};
