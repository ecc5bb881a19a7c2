import { ScrollView } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './keyboardAwareScrollViewProps';

/** Browsers keep the focused field in sight themselves. */
export const KeyboardAwareScrollView = ({
  extraHeight: _extraHeight,
  ...scrollProps
}: KeyboardAwareScrollViewProps) => <ScrollView keyboardShouldPersistTaps="handled" {...scrollProps} />;
