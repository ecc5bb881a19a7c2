import { use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  ScrollView,
  StyleSheet,
  TextInput,
  View,
  type GestureResponderEvent,
  type HostInstance,
} from 'react-native';

import { uiConstants } from '@/core/tokens';
import { keyboard } from '@/platform/keyboard/keyboard';

import { KeyboardAvoided } from './KeyboardAvoidingView';
import type { KeyboardAwareScrollViewProps } from './keyboardAwareScrollViewProps';
import { MissingFieldsContext, useMissingFields } from './missingFields';

const { ROOM_TO_WRITE, WRITTEN_LINE_HEIGHT } = uiConstants;

/**
 * Ends where the keyboard begins. When that comes, the focused field stays in sight down to its end, or at least the
 * line that was tapped. So does its end while the text grows; whoever writes in the middle of a long text stays there.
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
  /** What follows the cursor stays as it is while somebody writes: so far from its end the field was tapped last. */
  const tapped = useRef<{ field: HostInstance; toEnd: number }>(undefined);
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

  const rememberTap = ({ target, nativeEvent: { pageY } }: GestureResponderEvent) =>
    target.measureInWindow((_left, top, _width, height) => {
      tapped.current = { field: target, toEnd: top + height - pageY };
    });

  /** `lost` is the room that has just gone from below the field. The phone itself follows the cursor of a growing text. */
  const keepFocusedField = (lost: number, isTextGrowing = false) => {
    const field = TextInput.State.currentlyFocusedInput();
    const frame = scroller.current?.getNativeScrollRef();
    field?.measureInWindow((_left, top, _width, height) =>
      frame?.measureInWindow((_frameLeft, frameTop, _frameWidth, visibleHeight) => {
        const [end, frameEnd] = [top + height, frameTop + visibleHeight];
        // A small phone has room for the field itself before anything else.
        const roomBelow = Math.min(extraHeight, Math.max(0, visibleHeight - height));
        const hidden = end + roomBelow - frameEnd;
        const cursor = end - (tapped.current?.field === field ? tapped.current.toEnd : 0);
        const wasEndInSight = hidden <= lost + extraHeight;
        const isCursorLeftInSight = hidden <= cursor - WRITTEN_LINE_HEIGHT - frameTop;

        let toScroll = 0;
        if (wasEndInSight && isCursorLeftInSight) toScroll = hidden;
        else if (!isTextGrowing) toScroll = Math.min(cursor + WRITTEN_LINE_HEIGHT, end) - frameEnd;
        if (toScroll > 0) scroller.current?.scrollTo({ y: offset.current + toScroll, animated: true });
      }),
    );
  };

  return (
    // Something else may still move the page's end, such as a bar that goes while the keyboard is there.
    <View
      ref={page}
      onLayout={measureCovered}
      onTouchEnd={rememberTap}
      style={[styles.page, !isAvoided && { paddingBottom: coveredHeight }]}>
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
            if (height < frameHeight.current) keepFocusedField(frameHeight.current - height);
            frameHeight.current = height;
          }}
          onContentSizeChange={(width, height) => {
            onContentSizeChange?.(width, height);
            if (height > contentHeight.current) keepFocusedField(height - contentHeight.current, true);
            contentHeight.current = height;
          }}
        />
      </MissingFieldsContext>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, minHeight: ROOM_TO_WRITE } });
