import { useRef, type ComponentProps } from 'react';
import type { View } from 'react-native';

import { AlertCard } from './AlertCard';
import { useAlertHint } from './useAlertHint';

/** The alert of a board. Who sees such a card for the first time is told what it is for. */
export function BoardAlert(card: Pick<ComponentProps<typeof AlertCard>, 'postType' | 'initialFilters' | 'onPress'>) {
  const view = useRef<View>(null);
  const { isCovered, start } = useAlertHint(view, card.postType);
  return <AlertCard {...card} ref={view} isCovered={isCovered} onLayout={start} />;
}
