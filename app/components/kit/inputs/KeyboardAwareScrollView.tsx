import { useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import type { KeyboardAwareScrollViewProps } from './keyboardAwareScrollViewProps';

/** Browsers keep the focused field in sight themselves. */
export function KeyboardAwareScrollView({
  ref,
  extraHeight: _extraHeight,
  ...scrollProps
}: KeyboardAwareScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scroller.current?.scrollTo({ y: 0 }) }));
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollProps}
      ref={scroller}
      keyboardDismissMode={keyboard.dismissMode}
    />
  );
}
