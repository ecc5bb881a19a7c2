import type { ScrollViewProps } from 'react-native';

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  /** The room that stays below the focused field. */
  extraHeight?: number;
};
