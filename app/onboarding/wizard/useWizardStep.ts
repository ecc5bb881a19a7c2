import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';

import { misc } from '@/core/storage/storedItems';
import { back } from '@/platform/back/back';

const takeBackPresses = () => back.onPress(() => true);

/** The wizard goes on only: while the step is on show, Android's back button does nothing. */
export const useNoWayBack = () => useFocusEffect(takeBackPresses);

/** A step at which the wizard goes on when the app has been closed in the middle. */
export function useResumedStep(screenName: string) {
  useNoWayBack();
  useEffect(() => {
    // A failed write has been reported by the stored item.
    misc.update({ onboardingPersistentScreen: screenName }).catch(() => {});
  }, [screenName]);
}
