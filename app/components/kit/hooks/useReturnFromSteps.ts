import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { useAppSelector } from '@/store/hooks';
import type { StoreState } from '@/store/state';

import { useIsOnShow } from './useIsOnShow';

/**
 * Runs when the member comes back to the view's screen and has had something done by the server meanwhile; without a
 * connection, once that is back.
 */
export function useReturnFromSteps(onReturn: () => void) {
  const { getState } = useStore<StoreState>();
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const isBack = useIsOnShow() && isOnline;
  const commandsAtLeaving = useRef<object>(undefined);
  const goOn = useEffectEvent(onReturn);
  useEffect(() => {
    const { apiCommands } = getState();
    if (isBack && commandsAtLeaving.current && commandsAtLeaving.current !== apiCommands) goOn();
    commandsAtLeaving.current = isBack ? undefined : apiCommands;
  }, [isBack, getState]);
}
