import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import type { KeyboardAwareScrollViewProps } from './keyboardAwareScrollViewProps';

/** Ends where the keyboard begins, and scrolls the focused field back into sight. */
export function KeyboardAwareScrollView({
  extraHeight = 20,
  onLayout,
  onScroll,
  ...scrollProps
}: KeyboardAwareScrollViewProps) {
  const page = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [coveredHeight, setCoveredHeight] = useState(0);

  useEffect(() => {
    const stopListening = [
      keyboard.onShown(() =>
        page.current?.measureInWindow((_left, top, _width, height) => {
          const end = top + height;
          setCoveredHeight(Math.max(0, end - (Keyboard.metrics()?.screenY ?? end)));
        }),
      ),
      keyboard.onHidden(() => setCoveredHeight(0)),
    ];
    return () => stopListening.forEach(stop => stop());
  }, []);

  const showFocusedField = () => {
    const frame = scroller.current?.getNativeScrollRef();
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_left, top, _width, height) =>
      frame?.measureInWindow((_frameLeft, frameTop, _frameWidth, frameHeight) => {
        const hidden = top + height + extraHeight - (frameTop + frameHeight);
        if (hidden > 0) scroller.current?.scrollTo({ y: offset.current + hidden, animated: true });
      }),
    );
  };

  return (
    <View ref={page} style={[styles.page, { paddingBottom: coveredHeight }]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...scrollProps}
        ref={scroller}
        onScroll={event => {
          offset.current = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        onLayout={event => {
          onLayout?.(event);
          showFocusedField();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
