import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Spinner } from '@/components/kit/states/Spinner';
import { soundAssets } from '@/core/soundAssets';
import { vardumColors } from '@/core/tokens';
import { sound } from '@/platform/sound/sound';

type Props = { show: boolean; isSoundEnabled: boolean; onReady: () => void };

/** The sound is shorter; one that can't be played doesn't tell so. */
const LONGEST_SOUND = 5000;

/** Covers the screen until the sound is over, or for a moment without one. */
export function ImpersonationModal({ show, isSoundEnabled, onReady }: Props) {
  const stop = useRef<() => void>(undefined);
  useEffect(() => () => stop.current?.(), []);

  const begin = () => {
    if (!isSoundEnabled) return onReady();
    const silence = sound.play(soundAssets.profile.intro, { volume: 1, onEnd: () => goOn() });
    const timer = setTimeout(() => goOn(), LONGEST_SOUND);
    stop.current = () => {
      clearTimeout(timer);
      silence();
    };
    const goOn = () => {
      stop.current?.();
      stop.current = undefined;
      onReady();
    };
  };
  return (
    <ModalWindow isOpen={show} onShow={begin}>
      <View style={styles.page}>
        <Spinner size="large" />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.white },
});
