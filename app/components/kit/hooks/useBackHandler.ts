import { use, useEffect } from 'react';

import { back } from '@/platform/back/back';

import { useIsOnShow } from './useIsOnShow';
import { UnderSheet } from '../sheets/UnderSheet';

/** Android's back button, while the screen is in front. Answering true ends the press there. */
export function useBackHandler(handler: () => boolean): void {
  const isOnShow = useIsOnShow();
  const isUnderSheet = use(UnderSheet);
  useEffect(() => (isOnShow && !isUnderSheet ? back.onPress(handler) : undefined));
}
