import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import type { StoreState } from '@/store/state';

import { useIsOnShow } from './useIsOnShow';

/** Runs when the member comes back to the view's screen and has had something done by the server meanwhile. */
export function useReturnFromSteps(onReturn: () => void) {
  const { getState } = useStore<StoreState>();
  const isOnShow = useIsOnShow();
  const commandsAtLeaving = useRef<object>(undefined);
  const goOn = useEffectEvent(onReturn);
  useEffect(() => {
    const { apiCommands } = getState();
    if (isOnShow && commandsAtLeaving.current && commandsAtLeaving.current !== apiCommands) goOn();
    commandsAtLeaving.current = isOnShow ? undefined : apiCommands;
  }, [isOnShow, getState]);
}
