import { useEffect, useState, type ComponentProps } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Video } from '@/components/kit/pictures/Video';

const DELAY = 1000;
const HOLD = 3000;
const FADE_OUT = 500;

/** Somebody waves at a member who has a picture, once, and goes. */
export function Greeting({ clip }: { clip: ComponentProps<typeof Video>['source'] }) {
  const { width } = useWindowDimensions();
  const [opacity] = useState(() => new Animated.Value(1));
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 0,
      delay: HOLD,
      duration: FADE_OUT,
      useNativeDriver: hasNativeDriver,
    });
    const timer = setTimeout(() => {
      setIsShown(true);
      fade.start(({ finished }) => finished && setIsShown(false));
    }, DELAY);
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [opacity]);

  return (
    isShown && (
      <Animated.View style={[styles.place, { right: width / 2 - 130, opacity }]}>
        <Video source={clip} muted volume={0} resizeMode="cover" style={styles.clip} />
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: -30,
    width: 166,
    height: 50,
    zIndex: 2,
    transform: [{ rotate: '12deg' }],
    pointerEvents: 'none',
  },
  clip: { width: '100%', height: '100%', borderRadius: 50 },
});
