import { use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import { KeyboardAvoided } from './KeyboardAvoidingView';
import type { KeyboardAwareScrollViewProps } from './keyboardAwareScrollViewProps';
import { MissingFieldsContext, useMissingFields } from './missingFields';

/**
 * Ends where the keyboard begins. The end of the focused field stays in sight when the keyboard comes, or the text
 * grows; whoever writes in the middle of a long text isn't taken away from there.
 */
export function KeyboardAwareScrollView({
  ref,
  extraHeight = 20,
  onLayout,
  onScroll,
  onContentSizeChange,
  ...scrollProps
}: KeyboardAwareScrollViewProps) {
  const page = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const frameHeight = useRef(Infinity);
  const contentHeight = useRef(0);
  const isAvoided = use(KeyboardAvoided);
  const [coveredHeight, setCoveredHeight] = useState(0);
  const missing = useMissingFields({
    getOffset: () => offset.current,
    scrollTo: y => scroller.current?.scrollTo({ y, animated: true }),
  });
  useImperativeHandle(ref, () => ({ showMissing: missing.show }));

  const measureCovered = () =>
    page.current?.measureInWindow((_left, top, _width, height) => {
      const end = top + height;
      setCoveredHeight(Math.max(0, end - (Keyboard.metrics()?.screenY ?? end)));
    });

  useEffect(() => {
    const stopListening = [keyboard.onShown(measureCovered), keyboard.onHidden(() => setCoveredHeight(0))];
    return () => stopListening.forEach(stop => stop());
  }, []);

  /** `lost` is the room that has just gone from below the field. */
  const keepFocusedField = (lost: number) => {
    const frame = scroller.current?.getNativeScrollRef();
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_left, top, _width, height) =>
      frame?.measureInWindow((_frameLeft, frameTop, _frameWidth, visibleHeight) => {
        // A small phone has room for the field itself before anything else.
        const roomBelow = Math.min(extraHeight, Math.max(0, visibleHeight - height));
        const hidden = top + height + roomBelow - (frameTop + visibleHeight);
        if (hidden > 0 && hidden <= lost + extraHeight)
          scroller.current?.scrollTo({ y: offset.current + hidden, animated: true });
      }),
    );
  };

  return (
    // Something else may still move the page's end, such as a bar that goes while the keyboard is there.
    <View ref={page} onLayout={measureCovered} style={[styles.page, !isAvoided && { paddingBottom: coveredHeight }]}>
      <MissingFieldsContext value={missing}>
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
            const { height } = event.nativeEvent.layout;
            keepFocusedField(frameHeight.current - height);
            frameHeight.current = height;
          }}
          onContentSizeChange={(width, height) => {
            onContentSizeChange?.(width, height);
            if (height > contentHeight.current) keepFocusedField(height - contentHeight.current);
            contentHeight.current = height;
          }}
        />
      </MissingFieldsContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
