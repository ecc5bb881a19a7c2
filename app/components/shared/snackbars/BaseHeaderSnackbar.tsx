import { StatusBar } from 'expo-status-bar';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

export type BaseHeaderSnackbarProps = {
  isVisible?: boolean;
  onPress?: () => void;
  onClickClose?: () => void;
  hideCloseButton?: boolean;
  /** What follows in the column moves down, so that the bar covers nothing. */
  makesRoom?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const OUT_OF_SIGHT = -9999;

/** The bar that slides down over the top of the screen. Its content appears a little after it, and goes first. */
export function BaseHeaderSnackbar({
  isVisible = false,
  onPress,
  onClickClose,
  hideCloseButton = false,
  makesRoom = false,
  style,
  children,
}: BaseHeaderSnackbarProps) {
  const { t } = useTexts();
  const [offset] = useState(() => new Animated.Value(OUT_OF_SIGHT));
  const [opacity] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState<number>();
  const [isAway, setIsAway] = useState(!isVisible);
  if (isVisible && isAway) setIsAway(false);

  const room = useAnimation({
    initialValue: 0,
    // The system's bar has its own room on every screen.
    value: makesRoom && isVisible && height ? height - uiConstants.PHONE_BAR_HEIGHT : 0,
    duration: 200,
    useNativeDriver: false,
  });

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    if (!measured || measured === height) return;
    offset.setValue(-measured);
    setHeight(measured);
  };

  useEffect(() => {
    if (height === undefined) return;
    const slide = Animated.spring(offset, {
      toValue: isVisible ? 0 : -height,
      bounciness: 1,
      useNativeDriver: hasNativeDriver,
    });
    const fade = Animated.spring(opacity, { toValue: isVisible ? 1 : 0, useNativeDriver: hasNativeDriver });
    const motion = isVisible ? Animated.stagger(250, [slide, fade]) : Animated.stagger(150, [fade, slide]);
    motion.start(({ finished }) => finished && setIsAway(!isVisible));
    return () => motion.stop();
  }, [isVisible, height, offset, opacity]);

  const look = [styles.body, style];
  const content = <Animated.View style={[styles.content, { opacity }]}>{!isAway && children}</Animated.View>;
  return (
    <>
      <Animated.View style={{ height: room }} />
      <Animated.View
        testID="snackbar"
        aria-live="polite"
        onLayout={onLayout}
        style={[styles.bar, isAway && styles.away, { transform: [{ translateY: offset }] }]}>
        {isVisible && <StatusBar style="light" />}
        {onPress ? (
          <Touchable activeOpacity={0.9} onPress={onPress} style={look}>
            {content}
          </Touchable>
        ) : (
          <View style={look}>{content}</View>
        )}
        {!hideCloseButton && (
          <IconButton
            name="close"
            iconColor="white"
            aria-label={t('common.buttons.close')}
            onPress={onClickClose}
            style={styles.close}
          />
        )}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 100 },
  // Out of sight it can't be reached by a screen reader or a keyboard either.
  away: { display: 'none' },
  body: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: uiConstants.NAVBAR_HEIGHT,
    paddingTop: uiConstants.STATUS_BAR_HEIGHT,
    paddingHorizontal: 15,
    paddingBottom: 10,
    backgroundColor: vardumColors.white,
  },
  content: { flex: 1 },
  close: { position: 'absolute', top: uiConstants.STATUS_BAR_HEIGHT - 5, right: 10 },
});
