import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { Video } from '@/components/kit/pictures/Video';
import { Spinner } from '@/components/kit/states/Spinner';
import { vardumColors } from '@/core/tokens';
import { mediaTypes } from '@/core/vocabulary/media';
import type { VideoHandle, VideoProps } from '@/platform/video/types';

import { MediaErrorMessage } from './MediaErrorMessage';
import { playAlone } from './oneAtATime';
import { useFadingControls } from './useFadingControls';
import { VideoControls } from './VideoControls';

type Props = Pick<VideoProps, 'poster' | 'resizeMode' | 'repeat'> & {
  url?: string;
  width: number;
  maxHeight?: number;
  /** Width to height; else the video tells it when it has loaded. */
  ratio?: number;
  /** A change of it pauses or plays. */
  paused?: boolean | null;
  /** Decides in place of an empty `paused`. */
  autoPlay?: boolean;
  hideDuration?: boolean;
  showControls?: boolean;
  /** They stay while the video is paused. */
  stickyControls?: boolean;
  /** Shows a picture from inside the video in place of its first one, which is often black. */
  isPreviewMode?: boolean;
  landscapeMode?: boolean;
  style?: StyleProp<ViewStyle>;
};

const PREVIEW = { from: 5, at: 0.4 };

/** A video with the app's own controls. It plays only while its screen is on show, and no other one beside it. */
export function VideoPlayer({
  url,
  poster,
  width,
  maxHeight,
  ratio,
  autoPlay = false,
  paused = true,
  resizeMode = 'contain',
  repeat = false,
  hideDuration = false,
  showControls = true,
  stickyControls = false,
  isPreviewMode = false,
  landscapeMode = false,
  style,
}: Props) {
  const video = useRef<VideoHandle>(null);
  const controls = useFadingControls();
  const isOnShow = useIsOnShow();
  const [isWaiting, setIsWaiting] = useState(true);
  const [isSeeking, setIsSeeking] = useState(false);
  const [elapsed, setElapsed] = useState(0);
  const [loaded, setLoaded] = useState<{ duration: number; ratio: number }>();
  const [failed, setFailed] = useState<string>();

  const ownerWants = !(paused ?? !autoPlay);
  const [lastWish, setLastWish] = useState(ownerWants);
  const [wantsToPlay, setWantsToPlay] = useState(ownerWants);
  if (ownerWants !== lastWish) {
    setLastWish(ownerWants);
    setWantsToPlay(ownerWants);
  }
  const startFading = useEffectEvent(() => controls.fadeSoon());
  useEffect(() => {
    if (wantsToPlay) startFading();
  }, [wantsToPlay]);

  const isPlaying = wantsToPlay && isOnShow;
  const makeWay = useEffectEvent(() => {
    setWantsToPlay(false);
    controls.show();
  });
  useEffect(() => (isPlaying ? playAlone(() => makeWay()) : undefined), [isPlaying]);

  const { duration = 0 } = loaded ?? {};
  const hasEnded = duration > 0 && Math.round(elapsed) === Math.round(duration);

  const leaveControls = (whilePlaying: boolean) =>
    stickyControls && !whilePlaying ? controls.stay() : controls.fadeSoon();

  const seek = (seconds: number) => {
    video.current?.seek(seconds);
    setElapsed(seconds);
  };
  const play = () => {
    if (hasEnded) seek(0);
    setWantsToPlay(true);
  };
  const pause = () => {
    setWantsToPlay(false);
    setIsWaiting(false);
    leaveControls(false);
  };
  const startSeeking = () => {
    setIsSeeking(true);
    controls.show();
  };
  const endSeeking = () => {
    setIsSeeking(false);
    leaveControls(wantsToPlay);
  };

  const pressFrame = () => {
    controls.stay();
    if (!controls.areShown || wantsToPlay) return controls.toggle();
    controls.hide();
    play();
  };

  const listeners: Partial<VideoProps> = repeat
    ? {}
    : {
        onProgress: ({ currentTime }) => {
          if (isSeeking) return;
          setElapsed(currentTime);
          setIsWaiting(false);
        },
        onBuffer: ({ isBuffering }) => {
          setIsWaiting(isBuffering);
          if (!isBuffering) return;
          controls.show();
          if (wantsToPlay) controls.fadeSoon();
        },
        onEnd: () => {
          controls.show();
          setWantsToPlay(false);
          setIsWaiting(false);
          setElapsed(duration);
        },
      };

  const height = Math.min(width / (ratio || loaded?.ratio || 1), maxHeight ?? Infinity);
  if (failed !== undefined && failed === url) {
    return <MediaErrorMessage type={mediaTypes.VIDEO} width={width} height={height} />;
  }
  return (
    <Pressable
      accessible={false}
      focusable={false}
      onPress={pressFrame}
      style={[styles.frame, { width, height }, style]}>
      <Video
        {...listeners}
        source={{ uri: url }}
        onRef={player => {
          video.current = player;
        }}
        paused={!isPlaying}
        repeat={repeat}
        resizeMode={resizeMode}
        poster={poster}
        style={StyleSheet.absoluteFill}
        onError={() => setFailed(url)}
        onLoad={({ duration: length, naturalSize }) => {
          setLoaded({ duration: length, ratio: naturalSize.width / naturalSize.height });
          setIsWaiting(false);
          if (isPreviewMode && length > PREVIEW.from) video.current?.seek(PREVIEW.at);
        }}
      />
      {showControls && (
        <VideoControls
          controls={controls}
          state={wantsToPlay ? 'playing' : hasEnded ? 'ended' : 'paused'}
          elapsed={elapsed}
          duration={loaded?.duration}
          hideDuration={hideDuration}
          repeat={repeat}
          landscapeMode={landscapeMode}
          onPlay={play}
          onPause={pause}
          onSeek={seek}
          onSeekStart={startSeeking}
          onSeekEnd={endSeeking}
        />
      )}
      {isWaiting && !repeat && <Spinner size="large" color={vardumColors.white} style={styles.spinner} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: vardumColors.realBlack },
  spinner: { position: 'absolute', right: 15, bottom: 60, margin: 0 },
});
