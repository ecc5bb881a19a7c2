import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { Image } from '../Image';
import { useZoom } from './useZoom';

type Props = {
  source: { uri?: string };
  /** A smaller form of the picture, which shows until this one has come. */
  thumbnail?: string;
  /** Width to height. */
  ratio?: number;
  minimumZoomScale?: number;
  maximumZoomScale?: number;
  onEnlarge?: (isEnlarged: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** A picture that fills its parent and can be enlarged, as those in a phone's own gallery. */
export function ZoomableImage({
  source,
  thumbnail,
  ratio = 1,
  minimumZoomScale = 1,
  maximumZoomScale = 2.5,
  onEnlarge,
  style,
}: Props) {
  const zoom = useZoom({ min: minimumZoomScale, max: maximumZoomScale, ratio });
  const navigation = use(NavigationContext);

  const follow = useEffectEvent((isEnlarged: boolean) => {
    onEnlarge?.(isEnlarged);
    // An iPhone closes a screen that is pulled down; here that would move the picture.
    navigation?.setOptions({ gestureEnabled: isEnlarged ? false : undefined });
  });
  useEffect(() => follow(zoom.isEnlarged), [zoom.isEnlarged]);

  return (
    <GestureDetector gesture={zoom.gesture} touchAction="none">
      <Animated.View style={[styles.frame, style]} onLayout={zoom.measureFrame}>
        <Animated.View style={[styles.picture, zoom.style]}>
          <View collapsable={false} style={zoom.isEnlarged ? styles.fine : styles.picture}>
            <Image
              source={source}
              placeholder={thumbnail}
              placeholderContentFit="contain"
              resizeMode="contain"
              onLoad={({ source: { width, height } }) => zoom.setRatio(width / height)}
              style={styles.picture}
            />
          </View>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  // Phones draw a picture only as finely as it is laid out. Twice as large, it is sharp enough and not too large to draw.
  fine: { position: 'absolute', inset: '-50%', transform: [{ scale: 0.5 }] },
});
