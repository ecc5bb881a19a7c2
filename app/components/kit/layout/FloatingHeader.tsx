import type { ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';

import { useAnimatedLayout } from '../hooks/useAnimatedLayout';

type Props = {
  showFloatingHeader: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  height?: number;
  contentStyle?: StyleProp<ViewStyle>;
};

const { Types, Properties } = LayoutAnimation;
const fadeIn = {
  duration: 400,
  create: { type: Types.linear, property: Properties.opacity },
  update: { type: Types.easeIn },
};

/** A bar that comes in over a screen once its content has scrolled past a breakpoint. */
export function FloatingHeader({
  showFloatingHeader,
  children,
  style,
  height = 45 + uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
  contentStyle,
}: Props) {
  useAnimatedLayout(showFloatingHeader, fadeIn);
  if (!showFloatingHeader) return null;
  return (
    <View style={[styles.bar, style]}>
      <View style={[styles.row, { height }, contentStyle]}>{children}</View>
    </View>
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
