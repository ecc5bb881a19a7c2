import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { uiConstants } from '@/core/tokens';

type Props = {
  /** Of the picture or video, which reaches across the screen. */
  height?: number;
  /** The member types, so the form takes the picture's place. */
  isFolded?: boolean;
  children?: ReactNode;
};

/** What stands above a form; at least the room of the back button. */
export function FormTop({ height = ROOM, isFolded = false, children }: Props) {
  const openness = useAnimation({
    initialValue: isFolded ? 0 : 1,
    value: isFolded ? 0 : 1,
    duration: 300,
    useNativeDriver: false,
  });
  return (
    <Animated.View
      style={[
        styles.top,
        { height: openness.interpolate({ inputRange: [0, 1], outputRange: [ROOM, height] }), opacity: openness },
      ]}>
      {children}
    </Animated.View>
  );
}

const ROOM = uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 45;

const styles = StyleSheet.create({
  top: { justifyContent: 'flex-end', marginHorizontal: -15, overflow: 'hidden' },
});
