import { Animated, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { formatVideoTime } from '@/core/dates/formats';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';

import { SeekBar } from './SeekBar';
import type { FadingControls } from './useFadingControls';
import { VideoMark } from './VideoMark';
import { Image } from '../Image';

type Props = {
  controls: FadingControls;
  state: 'playing' | 'paused' | 'ended';
  /** In seconds; without a duration the video hasn't loaded. */
  elapsed: number;
  duration?: number;
  hideDuration: boolean;
  /** Nobody stops a video that goes round and round. */
  repeat: boolean;
  landscapeMode: boolean;
  onPlay: () => void;
  onPause: () => void;
  onSeek: (seconds: number) => void;
  onSeekStart: () => void;
  onSeekEnd: () => void;
};

const glyphs = {
  playing: { name: 'pause', size: 21 },
  // A triangle looks centred a little beside the middle.
  paused: { name: 'play', size: 20, style: { left: 4 } },
  ended: { name: 'sync-alt', size: 26 },
};

/** What lies over a playing video: a button, the time, and a line to move along. */
export function VideoControls({
  controls,
  state,
  elapsed,
  duration,
  hideDuration,
  repeat,
  landscapeMode,
  onPlay,
  onPause,
  onSeek,
  onSeekStart,
  onSeekEnd,
}: Props) {
  return (
    <Animated.View style={[styles.controls, { opacity: controls.opacity }, !controls.areShown && styles.untouched]}>
      <Image source={images.common.gradientDownTop} resizeMode="stretch" style={styles.gradient} />
      {!hideDuration && duration !== undefined && (
        <View style={[styles.counters, { bottom: landscapeMode ? 30 : 20 }]}>
          <Text color={vardumColors.white}>{formatVideoTime(elapsed)}</Text>
          <Text color={vardumColors.white}>{formatVideoTime(duration)}</Text>
        </View>
      )}
      {!repeat && (
        <>
          <Touchable
            hitSlop={0}
            onPress={state === 'playing' ? onPause : onPlay}
            aria-label={formatVideoTime((duration ?? 0) - elapsed)}>
            <VideoMark width={60}>
              <AwesomeIcon {...glyphs[state]} weight="solid" color={vardumColors.white} />
            </VideoMark>
          </Touchable>
          <SeekBar
            elapsed={elapsed}
            duration={duration ?? 0}
            onStart={onSeekStart}
            onSeek={onSeek}
            onEnd={onSeekEnd}
            style={{ bottom: landscapeMode ? 10 : 5 }}
          />
        </>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  controls: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  gradient: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', height: 50 },
  counters: { position: 'absolute', left: 15, right: 15, flexDirection: 'row', justifyContent: 'space-between' },
});
