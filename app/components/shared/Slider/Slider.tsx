import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { sideways } from '@/components/kit/layout/sideways';
import { vardumColors } from '@/core/tokens';

import { usePaging } from './usePaging';

/** What a slide may need to know. */
export type SlideInputs = {
  width: number;
  /** The line's offset at rest. */
  position: number;
  currentSlide: number;
  isScrolling: boolean;
  /** The gap after each slide, if there is one. */
  marginRight?: number;
};

type Props = {
  /** Draws the slides, in their order. */
  children: (inputs: SlideInputs) => ReactNode;
  numberOfSlides: number;
  /** Of one slide. */
  sliderWidth: number;
  /** The gap after each slide. */
  slidePadding?: number;
  initialSlide?: number;
  /** Goes on by itself, up to the last slide. */
  autoPlay?: boolean;
  showBullets?: boolean;
  /** Told where the pager goes by itself. */
  onScrollToSlide?: (slide: number) => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const AUTO_PLAY_PAUSE = 3500;

/** Slides side by side, one in front at a time. */
export function Slider({
  children,
  numberOfSlides,
  sliderWidth,
  slidePadding = 0,
  initialSlide = 0,
  autoPlay = false,
  showBullets = false,
  onScrollToSlide,
  style,
  contentContainerStyle,
}: Props) {
  const scroller = useRef<ScrollView>(null);
  const [isScrolling, setIsScrolling] = useState(false);
  const [place, setPlace] = useState({
    slide: initialSlide,
    offset: initialSlide * sliderWidth,
    sliderWidth,
  });

  // A turn of the phone keeps the slide in front.
  if (place.sliderWidth !== sliderWidth && !isScrolling) {
    setPlace({ slide: place.slide, offset: place.slide * sliderWidth, sliderWidth });
  }
  const standAtSlide = useEffectEvent(() => {
    if (place.offset > 0) scroller.current?.scrollTo({ x: place.offset, animated: false });
  });
  useLayoutEffect(() => standAtSlide(), [place.sliderWidth]);

  const rest = (offset: number) => {
    setIsScrolling(false);
    setPlace(last => ({
      ...last,
      offset,
      slide: last.slide + Math.round((offset - last.offset) / last.sliderWidth),
    }));
  };
  const paging = usePaging({
    scroller,
    interval: sliderWidth + slidePadding,
    onStart: () => setIsScrolling(true),
    // A line that hasn't moved doesn't come to rest either.
    onRelease: offset => offset === place.offset && setIsScrolling(false),
    onRest: rest,
  });

  const goOn = useEffectEvent(() => {
    const next = place.slide + 1;
    const offset = next * sliderWidth;
    scroller.current?.scrollTo({ x: offset, animated: true });
    rest(offset); // Android doesn't tell when it has come there.
    onScrollToSlide?.(next);
  });
  const isWaiting = autoPlay && !isScrolling && place.slide + 1 < numberOfSlides;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => goOn(), AUTO_PLAY_PAUSE);
    return () => clearTimeout(timer);
  }, [isWaiting, place.slide]);

  return (
    <View style={[styles.slider, style]}>
      <ScrollView ref={scroller} {...sideways} contentContainerStyle={contentContainerStyle} {...paging}>
        {children({
          width: sliderWidth,
          position: place.offset,
          currentSlide: place.slide,
          isScrolling,
          ...(slidePadding !== 0 && { marginRight: slidePadding }),
        })}
      </ScrollView>
      {showBullets && <Bullets count={numberOfSlides} current={place.slide} />}
    </View>
  );
}

const Bullets = ({ count, current }: { count: number; current: number }) => (
  <View style={styles.bullets}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.bullet, index === current && styles.currentBullet]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  slider: { flex: 1 },
  bullets: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'center',
    gap: 2,
    minWidth: 61,
    height: 7,
    marginTop: 15,
    marginBottom: 30,
  },
  bullet: { width: 7, height: 7, borderRadius: 7, backgroundColor: vardumColors.disabledGrey },
  currentBullet: { backgroundColor: vardumColors.green },
});
