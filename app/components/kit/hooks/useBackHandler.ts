import { useEffect } from 'react';

import { back } from '@/platform/back/back';

import { useIsOnShow } from './useIsOnShow';
import { useIsUnderSheet } from '../sheets/useIsUnderSheet';

/** Android's back button, while the screen is in front. Answering true ends the press there. */
export function useBackHandler(handler: () => boolean): void {
  const isOnShow = useIsOnShow();
  const isUnderSheet = useIsUnderSheet();
  useEffect(() => (isOnShow && !isUnderSheet ? back.onPress(handler) : undefined));
}
