import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { useLandscape } from '@/components/kit/hooks/useLandscape';
import { uiConstants } from '@/core/tokens';

import { usePages } from './usePages';
import { ViewerScreen } from './ViewerScreen';
import { ZoomableImage } from './ZoomableImage';
import { ImageCredits } from '../ImageCredits';
import { getStill, getVideoAddress, isPlayable, isVideo, type MediaItem } from '../mediaItem';
import { SurroundingSwipe } from '../surroundingSwipe';
import { VideoPlayer } from '../video/VideoPlayer';
import { VideoThumbnail } from '../video/VideoThumbnail';

type Props = { gallery?: MediaItem[]; initialSlide?: number };

/** Pictures and videos over the whole screen, one at a time. The phone may be turned here. */
export function FullScreenMediaGallerySlider({ gallery = [], initialSlide = 0 }: Props) {
  const isLandscape = useLandscape();
  const { width } = useWindowDimensions();
  const [isEnlarged, setIsEnlarged] = useState(false);
  const { current, swipe, lineStyle } = usePages({
    count: gallery.length,
    initial: initialSlide,
    width,
    isLocked: isEnlarged,
  });
  return (
    <ViewerScreen hidesStatusBar hasCloseButton={!isLandscape}>
      <SurroundingSwipe value={swipe}>
        <GestureDetector gesture={swipe} touchAction="none">
          <View style={styles.frame}>
            <Animated.View style={[styles.line, lineStyle]}>
              {gallery.map((media, index) => {
                const isCurrent = index === current;
                // The others are neither seen nor needed soon.
                if (Math.abs(index - current) > 1) return null;
                return (
                  <View
                    key={index}
                    aria-hidden={!isCurrent}
                    style={[styles.slide, { width, left: index * width }, !isCurrent && styles.aside]}>
                    <Slide media={media} isCurrent={isCurrent} isLandscape={isLandscape} onEnlarge={setIsEnlarged} />
                  </View>
                );
              })}
            </Animated.View>
          </View>
        </GestureDetector>
      </SurroundingSwipe>
    </ViewerScreen>
  );
}

type SlideProps = {
  media: MediaItem;
  isCurrent: boolean;
  isLandscape: boolean;
  onEnlarge: (isEnlarged: boolean) => void;
};

function Slide({ media, isCurrent, isLandscape, onEnlarge }: SlideProps) {
  const { width, height } = useWindowDimensions();
  const { url, localUri, ratio, extraInfo } = media;
  const maxHeight = isLandscape ? height : height - 150;
  return (
    <>
      {media.err ? null : !isVideo(media) ? (
        <ZoomableImage
          source={{ uri: url || localUri }}
          thumbnail={getStill(media)}
          ratio={ratio}
          onEnlarge={onEnlarge}
        />
      ) : isPlayable(media) ? (
        <VideoPlayer
          url={getVideoAddress(media)}
          poster={getStill(media)}
          width={width}
          maxHeight={maxHeight}
          ratio={ratio}
          paused={!isCurrent}
          landscapeMode={isLandscape}
        />
      ) : (
        <VideoThumbnail media={media} width={width} maxHeight={Math.min(width, maxHeight)} onlyThumbnail />
      )}
      {extraInfo && <ImageCredits extraInfo={extraInfo} marginBottom={uiConstants.FOOTER_MARGIN_BOTTOM} />}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  line: { flex: 1 },
  slide: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  aside: { pointerEvents: 'none' },
});
