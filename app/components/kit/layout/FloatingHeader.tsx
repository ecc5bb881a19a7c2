import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';

import { useAnimation } from '../hooks/useAnimation';

type Props = {
  showFloatingHeader: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  height?: number;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A bar that comes in over a screen once its content has scrolled past a breakpoint. */
export const FloatingHeader = ({ showFloatingHeader, ...bar }: Props) => showFloatingHeader && <Bar {...bar} />;

function Bar({
  children,
  style,
  height = 45 + uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
  contentStyle,
}: Omit<Props, 'showFloatingHeader'>) {
  const opacity = useAnimation({ initialValue: 0, value: 1, duration: 400 });
  return (
    <Animated.View style={[styles.bar, style, { opacity }]}>
      <View style={[styles.row, { height }, contentStyle]}>{children}</View>
    </Animated.View>
  );
}

/** The scroll offset at which the header shows, on a phone with a notch as on others. */
FloatingHeader.getAdjustedBreakpoint = (breakpoint = 75) => breakpoint + uiConstants.NAVBAR_TOP_MARGIN;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 15,
    backgroundColor: vardumColors.white,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
});
