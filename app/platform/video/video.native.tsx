import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { AppState, StyleSheet, View } from 'react-native';

import type { VideoHandle, VideoProps } from './types';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

type Props = VideoProps & { ref?: Ref<VideoHandle> };

export function Video({
  ref,
  source,
  paused = false,
  muted = false,
  repeat = false,
  volume = 1,
  rate = 1,
  resizeMode = 'contain',
  poster,
  style,
  testID,
  onLoad,
  onProgress,
  onBuffer,
  onEnd,
  onError,
}: Props) {
  const player = useVideoPlayer(source, created => {
    created.timeUpdateEventInterval = 0.5;
    // A silent video lets the music of other apps play on.
    created.audioMixingMode = 'auto';
    // Android's screen would stay on even beside a video that nobody has started.
    created.keepScreenOnWhilePlaying = false;
  });
  const [isDrawn, setIsDrawn] = useState(false);

  useImperativeHandle(ref, () => ({
    seek: seconds => {
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    Object.assign(player, { muted, volume, loop: repeat, playbackRate: rate });
  }, [player, muted, volume, repeat, rate]);

  // What only adorns a page would keep the screen on until the battery is empty.
  const isWatched = !paused && !muted && !repeat;
  useEffect(() => void Object.assign(player, { keepScreenOnWhilePlaying: isWatched }), [player, isWatched]);

  useEffect(() => {
    if (paused) return player.pause();
    // At its end it would stay there.
    if (player.duration > 0 && player.currentTime > player.duration - 0.1) player.replay();
    player.play();
    // The system has paused it when the member left the app, and leaves it at that.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') player.play();
    });
    return () => subscription.remove();
  }, [player, paused]);

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks }) =>
    onLoad?.({ duration, naturalSize: availableVideoTracks[0]?.size ?? { width: 0, height: 0 } }),
  );
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (error) onError?.(new Error(error.message));
    else onBuffer?.({ isBuffering: status === 'loading' });
  });

  return (
    <View style={[styles.frame, style]} testID={testID}>
      <VideoView
        player={player}
        contentFit={fits[resizeMode]}
        nativeControls={false}
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => setIsDrawn(true)}
      />
      {poster !== undefined && !isDrawn && <Image source={poster} contentFit="cover" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
