import { AccessibilityInfo } from 'react-native';

import type { Focus } from './types';

/** A phone doesn't tell where its screen reader is, which finds its own way back. */
export const focus: Focus = {
  remember: () => () => {},
  enter: view => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
