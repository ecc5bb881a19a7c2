import { useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';

import { keyboard } from '@/platform/keyboard/keyboard';

import type { KeyboardAwareScrollViewProps } from './keyboardAwareScrollViewProps';
import { MissingFieldsContext, useMissingFields } from './missingFields';

/** Browsers keep the focused field in sight themselves. */
export function KeyboardAwareScrollView({
  ref,
  extraHeight: _extraHeight,
  ...scrollProps
}: KeyboardAwareScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  const missing = useMissingFields({
    getOffset: () => scroller.current?.getScrollableNode().scrollTop,
    scrollTo: y => scroller.current?.scrollTo({ y, animated: true }),
  });
  useImperativeHandle(ref, () => ({ showMissing: missing.show }));
  return (
    <MissingFieldsContext value={missing}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...scrollProps}
        ref={scroller}
        keyboardDismissMode={keyboard.dismissMode}
      />
    </MissingFieldsContext>
  );
}
