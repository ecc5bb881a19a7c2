import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { AwesomeIcon } from '@/components/kit/icons';
import { Video } from '@/components/kit/pictures/Video';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { formatVideoTime } from '@/core/dates/formats';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { mediaTypes } from '@/core/vocabulary/content';
import type { VideoHandle, VideoProps } from '@/platform/video/types';

import { MediaErrorMessage } from './MediaErrorMessage';
import { playAlone } from './oneAtATime';
import { SeekBar } from './SeekBar';
import { useFadingControls } from './useFadingControls';
import { VideoMark } from './VideoMark';
import { Image } from '../Image';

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
  const fadeSoon = useEffectEvent(() => controls.fadeSoon());
  useEffect(() => {
    if (wantsToPlay) fadeSoon();
  }, [wantsToPlay]);

  const isPlaying = wantsToPlay && isOnShow;
  const makeWay = useEffectEvent(() => {
    setWantsToPlay(false);
    controls.show();
  });
  useEffect(() => (isPlaying ? playAlone(() => makeWay()) : undefined), [isPlaying]);

  const { duration = 0 } = loaded ?? {};
  const hasEnded = duration > 0 && Math.round(elapsed) === Math.round(duration);

  const play = () => setWantsToPlay(true);
  const pause = () => {
    setWantsToPlay(false);
    setIsWaiting(false);
    if (stickyControls) controls.stay();
    else controls.fadeSoon();
  };
  const seek = (seconds: number) => {
    video.current?.seek(seconds);
    setElapsed(seconds);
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
          controls.stay();
          controls.show();
          setWantsToPlay(false);
          setIsWaiting(false);
          setElapsed(duration);
        },
      };

  const height = Math.min(width / (ratio || loaded?.ratio || 1), maxHeight ?? Infinity);
  const glyph = wantsToPlay ? glyphs.pause : hasEnded ? glyphs.replay : glyphs.play;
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
        <Animated.View style={[styles.controls, { opacity: controls.opacity }, !controls.areShown && styles.untouched]}>
          <Image source={images.common.gradientDownTop} resizeMode="stretch" style={styles.gradient} />
          {!repeat && (
            <Touchable
              hitSlop={0}
              onPress={wantsToPlay ? pause : play}
              aria-label={formatVideoTime(duration - elapsed)}>
              <VideoMark width={60}>
                <AwesomeIcon {...glyph} weight="solid" color={vardumColors.white} />
              </VideoMark>
            </Touchable>
          )}
          {!hideDuration && loaded && (
            <View style={[styles.counters, { bottom: landscapeMode ? 30 : 20 }]}>
              <Text color={vardumColors.white}>{formatVideoTime(elapsed)}</Text>
              <Text color={vardumColors.white}>{formatVideoTime(duration)}</Text>
            </View>
          )}
          {!repeat && (
            <SeekBar
              elapsed={elapsed}
              duration={duration}
              onStart={() => {
                controls.stay();
                controls.show();
                setIsSeeking(true);
              }}
              onSeek={seek}
              onEnd={() => {
                setIsSeeking(false);
                controls.fadeSoon();
              }}
              style={{ bottom: landscapeMode ? 10 : 5 }}
            />
          )}
        </Animated.View>
      )}
      {isWaiting && !repeat && <Spinner size="large" color={vardumColors.white} style={styles.spinner} />}
    </Pressable>
  );
}

const glyphs = {
  // A triangle looks centred a little beside the middle.
  play: { name: 'play', size: 20, style: { left: 4 } },
  pause: { name: 'pause', size: 21 },
  replay: { name: 'sync-alt', size: 26 },
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: vardumColors.realBlack },
  controls: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  gradient: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', height: 50 },
  counters: { position: 'absolute', left: 15, right: 15, flexDirection: 'row', justifyContent: 'space-between' },
  spinner: { position: 'absolute', right: 15, bottom: 60, margin: 0 },
});
