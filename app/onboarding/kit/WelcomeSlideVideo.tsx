import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Video } from '@/components/kit/pictures/Video';
import type { SlideInputs } from '@/components/shared/Slider/Slider';
import { uiConstants, vardumColors } from '@/core/tokens';
import { videoAssets } from '@/core/videoAssets';
import type { VideoHandle } from '@/platform/video/types';

const clips = () => [videoAssets.welcome.video1, videoAssets.welcome.video2, videoAssets.welcome.video3];

type Props = Pick<SlideInputs, 'currentSlide' | 'isScrolling' | 'width'> & {
  slide: number;
  /** Without it, its place stays free. */
  withClip?: boolean;
  /** Plays the clip over and over. */
  repeat?: boolean;
  /** Stands above the clip. */
  children?: ReactNode;
};

const ASPECT_RATIO = 1.25;

/** Low windows get a smaller clip, so that the text above and the buttons below keep their room. */
export function getClipWidth(slideWidth: number, windowHeight: number) {
  const fits = (width: number) => windowHeight > width / ASPECT_RATIO + 320;
  if (windowHeight <= uiConstants.SMALL_DEVICE_HEIGHT || !fits(slideWidth - 50)) return slideWidth - 150;
  return windowHeight <= uiConstants.NORMAL_DEVICE_HEIGHT || !fits(slideWidth) ? slideWidth - 50 : slideWidth;
}

/** One slide of the welcome screen. Its clip plays while the slide is in front, each time from the start. */
export function WelcomeSlideVideo({
  slide,
  currentSlide,
  isScrolling,
  width,
  withClip = true,
  repeat,
  children,
}: Props) {
  const { height } = useWindowDimensions();
  const player = useRef<VideoHandle>(null);
  const clipWidth = getClipWidth(width, height);
  // The first clip doesn't share the line with the last one.
  const isNext = slide <= currentSlide + 1;

  useEffect(() => player.current?.seek(0), [currentSlide]);

  return (
    <View style={[styles.slide, { width }]}>
      {children}
      <View style={{ width: clipWidth, height: clipWidth / ASPECT_RATIO }}>
        {withClip && isNext && (
          <Video
            onRef={handle => {
              player.current = handle;
            }}
            source={clips()[slide]}
            paused={isScrolling || currentSlide !== slide}
            muted
            volume={0}
            repeat={repeat}
            style={styles.clip}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { flex: 1 },
  slide: { height: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.white },
});
