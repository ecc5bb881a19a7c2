import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type Paging = {
  scroller: RefObject<ScrollView | null>;
  /** From the start of one slide to the start of the next. */
  interval: number;
  onStart: () => void;
  /** The finger is lifted; the line may run on. */
  onRelease: (offset: number) => void;
  onRest: (offset: number) => void;
};

/** Lets a line stop slide by slide, and tells when it moves. The answer goes to the `ScrollView`. */
export type UsePaging = (paging: Paging) => ScrollViewProps;
