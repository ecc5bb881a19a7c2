import { AccessibilityInfo, type HostInstance } from 'react-native';

import type { Focus } from './types';

let pressed: HostInstance | undefined;

const enter = (view: HostInstance) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

export const focus: Focus = {
  notePress: press => {
    pressed = typeof press?.currentTarget === 'object' ? press.currentTarget : undefined;
  },
  remember: () => {
    const place = pressed;
    return () => place && enter(place);
  },
  enter,
};
