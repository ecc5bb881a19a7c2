import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollHandle>;
  /** The room that stays below the focused field. */
  extraHeight?: number;
};

export type ScrollHandle = {
  /** Leads to the first field that is missing or wrong. */
  showMissing: () => void;
};
