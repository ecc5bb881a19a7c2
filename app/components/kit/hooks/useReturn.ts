import { useIsOnShow } from './useIsOnShow';
import { useReturnOf } from './useReturnOf';

/** Runs when the member comes back to the view's screen, not when it opens. */
export const useReturn = (onReturn: () => void) => useReturnOf(useIsOnShow(), onReturn);
