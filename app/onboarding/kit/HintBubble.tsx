import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Triangle } from '@/components/kit/layout/Triangle';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { vardumColors } from '@/core/tokens';

type Props = {
  isVisible: boolean;
  /** The pointer is on the left, where a right-to-left row ends. */
  isRightToLeft: boolean;
  /** A catalog text or a view. */
  children: ReactNode;
};

/** An explanation above the row whose last icon asks for it. */
export function HintBubble({ isVisible, isRightToLeft, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(isVisible ? 1 : 0));
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const fade = Animated.spring(opacity, {
      toValue: isVisible ? 1 : 0,
      overshootClamping: true,
      useNativeDriver: hasNativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished && !isVisible) setIsDrawn(false);
    });
    return () => fade.stop();
  }, [opacity, isVisible]);

  if (!isDrawn) return null;
  return (
    <Animated.View
      aria-hidden={!isVisible}
      // Whoever reads it closes nothing below it.
      onStartShouldSetResponder={() => true}
      style={[styles.bubble, { opacity }]}>
      {typeof children === 'string' ? (
        <TranslatedText alignLocale size={15} lineHeight={19} color={vardumColors.white}>
          {children}
        </TranslatedText>
      ) : (
        children
      )}
      <Triangle
        direction="down"
        width={POINTER.width}
        height={POINTER.height}
        color={vardumColors.b30}
        style={[styles.pointer, isRightToLeft ? styles.left : styles.right]}
      />
    </Animated.View>
  );
}

const POINTER = { width: 12, height: 6 };

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    marginBottom: POINTER.height,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 5,
    backgroundColor: vardumColors.b30,
    zIndex: 1,
  },
  pointer: { position: 'absolute', bottom: -POINTER.height },
  left: { left: 5 },
  right: { right: 5 },
});
