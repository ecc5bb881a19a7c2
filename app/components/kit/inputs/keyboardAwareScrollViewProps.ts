import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollHandle>;
  /** The room that stays below the focused field. */
  extraHeight?: number;
};

export type ScrollHandle = { scrollToTop: () => void };
