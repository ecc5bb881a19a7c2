import type { NativeSyntheticEvent } from 'react-native';

import type { Selection } from '../mentions/mentionRanges';

/** Phones tell of the selection with the change itself. */
export const selectionAfter = ({ nativeEvent }: NativeSyntheticEvent<{ text: string; selection?: Selection }>) =>
  nativeEvent.selection;
