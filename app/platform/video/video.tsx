import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoHandle, VideoProps } from './types';
import { toAddress } from '../assetSource';

const PROGRESS_INTERVAL = 500;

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
  const element = useRef<HTMLVideoElement>(null);
  const address = toAddress(source);

  useImperativeHandle(ref, () => ({
    seek: seconds => {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  const tellLoaded = ({ duration, videoWidth: width, videoHeight: height }: HTMLVideoElement) =>
    onLoad?.({ duration, naturalSize: { width, height } });
  // A cached video has loaded before it stands on the page, where its events are first heard.
  const tellEarlyLoading = useEffectEvent(() => {
    const video = element.current;
    if (video && video.readyState >= video.HAVE_METADATA) tellLoaded(video);
  });
  useEffect(() => tellEarlyLoading(), [address]);

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    Object.assign(video, { volume, playbackRate: rate });
  }, [volume, rate]);

  useEffect(() => {
    const video = element.current;
    if (paused) video?.pause();
    // A browser refuses to start sound that nobody asked for; the member can still press play.
    else video?.play().catch(() => {});
  }, [paused, address]);

  const report = useEffectEvent((video: HTMLVideoElement) => onProgress?.({ currentTime: video.currentTime }));
  useEffect(() => {
    if (paused) return;
    const timer = setInterval(() => {
      const video = element.current;
      if (video && !video.paused) report(video);
    }, PROGRESS_INTERVAL);
    return () => clearInterval(timer);
  }, [paused]);

  return (
    <View style={[styles.frame, style]} testID={testID}>
      <video
        ref={element}
        src={address}
        poster={poster}
        muted={muted}
        loop={repeat}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: fits[resizeMode] }}
        onLoadedMetadata={({ currentTarget }) => tellLoaded(currentTarget)}
        onWaiting={() => onBuffer?.({ isBuffering: true })}
        onPlaying={() => onBuffer?.({ isBuffering: false })}
        onEnded={onEnd}
        onError={({ currentTarget: { error } }) => onError?.(new Error(error?.message ?? 'The video did not load'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
