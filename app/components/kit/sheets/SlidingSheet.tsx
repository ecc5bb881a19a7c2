import { useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { ModalWindow } from './ModalWindow';
import { KeyboardAvoidingView } from '../inputs/KeyboardAvoidingView';
import { Cover } from '../layout/ArrivalCover';
import { hasNativeDriver } from '../layout/nativeDriver';

type Props = {
  /** Once, when the sheet has gone: its owner then stops drawing it. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  /** What it leaves free above itself, however much it holds. */
  roomAbove?: number;
  /** Is given what lets the sheet slide away. */
  children: (close: () => void) => ReactNode;
};

/** A white sheet that comes from below over the dimmed screen as soon as it is drawn. A tap beside it closes it. */
export function SlidingSheet({ onClose, style, roomAbove, children }: Props) {
  const { t } = useTexts();
  const { height } = useWindowDimensions();
  const [level] = useState(() => new Animated.Value(0));
  const [isClosing, setIsClosing] = useState(false);

  const slide = (toValue: number, duration: number) =>
    Animated.timing(level, { toValue, duration, useNativeDriver: hasNativeDriver });
  const close = () => {
    if (isClosing) return;
    setIsClosing(true);
    // Another screen may take the window away half-way: then too the sheet has gone.
    slide(0, 400).start(() => onClose());
  };
  const translateY = level.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <ModalWindow isOpen fades={false} arrival={350} onShow={() => slide(1, 350).start()}>
      <Animated.View style={[styles.backdrop, { opacity: level }]}>
        <Pressable
          role="button"
          aria-label={t('common.buttons.close')}
          onPress={close}
          style={StyleSheet.absoluteFill}
          testID="sheetBackdrop"
        />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.place, roomAbove !== undefined && { paddingTop: roomAbove }]}>
        <Animated.View style={[styles.sheet, style, { transform: [{ translateY }] }]}>{children(close)}</Animated.View>
      </KeyboardAvoidingView>
      {isClosing && <Cover />}
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: vardumColors.paleBlack },
  place: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20,
    pointerEvents: 'box-none',
  },
  sheet: {
    flexShrink: 1,
    paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: vardumColors.white,
  },
});
