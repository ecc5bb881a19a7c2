import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';

import { hasNativeDriver } from '../layout/nativeDriver';

type Props = {
  /** The owner clears it in `onComplete`. */
  showToast: boolean;
  color?: string;
  /** Where the bar rests; a negative one hides it. */
  toastTopPosition?: number;
  /** How far the bar comes down. */
  toastBottomPosition?: number;
  onComplete?: (result: Record<string, never>) => void;
  children?: ReactNode;
};

const SLIDE = 300;
const STAY = 3000;

/** A coloured bar that slides into view for three seconds. */
export function Toast({
  showToast,
  color = vardumColors.green,
  toastTopPosition = 0,
  toastBottomPosition = 45 + uiConstants.PHONE_BAR_HEIGHT,
  onComplete,
  children,
}: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const wasShown = useRef<boolean>(undefined);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const slideTo = (toValue: number) =>
    Animated.timing(offset, { toValue, duration: SLIDE, useNativeDriver: hasNativeDriver });

  const complete = useEffectEvent(() => onComplete?.({}));

  // Every update while it is shown starts the three seconds anew.
  useEffect(() => {
    const before = wasShown.current;
    wasShown.current = showToast;
    if (before === undefined || (!before && !showToast)) return;
    clearTimeout(hideTimer.current);
    const hide = () => slideTo(0).start(complete);
    if (showToast) {
      slideTo(toastBottomPosition).start();
      hideTimer.current = setTimeout(hide, STAY);
    } else hide();
  });

  useEffect(() => () => clearTimeout(hideTimer.current), []);

  return (
    <Animated.View
      aria-hidden={!showToast}
      style={[styles.bar, { top: toastTopPosition, backgroundColor: color, transform: [{ translateY: offset }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, height: 40, paddingHorizontal: 15, paddingVertical: 10, zIndex: 3 },
});
