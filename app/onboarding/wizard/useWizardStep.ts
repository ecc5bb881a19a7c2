import { useEffect } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { misc } from '@/core/storage/storedItems';

/** The wizard goes on only: while the step is on show, Android's back button does nothing. */
export const useNoWayBack = () => useBackHandler(() => true);

/** A step at which the wizard goes on when the app has been closed in the middle. */
export function useResumedStep(screenName: string) {
  useNoWayBack();
  useEffect(() => {
    // A failed write has been reported by the stored item.
    misc.update({ onboardingPersistentScreen: screenName }).catch(() => {});
  }, [screenName]);
}
