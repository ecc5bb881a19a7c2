import { StatusBar } from 'expo-status-bar';
import { lazy, Suspense, useEffect, useState } from 'react';

import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { navigationService } from '@/shell/navigation/navigationService';
import { screenTrackingService } from '@/shell/navigation/screenTrackingService';
import { AppTopNavigation } from '@/shell/navigators/AppTopNavigation';
import { firstScreen } from '@/shell/navigators/firstScreen';
import { beginRecord } from '@/shell/session/sessionRecording';

import { followDevice } from './followDevice';
import { useMembersPush } from './useMembersPush';

const Overlays = lazy(async () => ({ default: (await import('./Overlays')).Overlays }));

/** The first screen doesn't wait for what goes along with all of them. */
function useIsFirstScreenDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    void firstScreen.then(() => requestIdleCallback(() => setIsDrawn(true), { timeout: 1000 }));
  }, []);
  return isDrawn;
}

type Props = { Navigation?: typeof AppTopNavigation };

/** The root view: the top navigator and the overlays that every screen shares. */
export function AppRoot({ Navigation = AppTopNavigation }: Props) {
  const isFirstScreenDrawn = useIsFirstScreenDrawn();
  // Before the start-up gate tells whose use is recorded.
  useEffect(() => beginRecord(), []);
  useMembersPush();
  useEffect(() => (isFirstScreenDrawn ? followDevice() : undefined), [isFirstScreenDrawn]);

  return (
    <>
      <StatusBar style="light" />
      <ScreenErrorBoundary>
        <Navigation
          ref={navigator => navigationService.setTopLevelNavigator(navigator)}
          onNavigationStateChange={screenTrackingService.handleNavigationStateChanged}
        />
      </ScreenErrorBoundary>
      {isFirstScreenDrawn && (
        <Suspense>
          <Overlays />
        </Suspense>
      )}
    </>
  );
}
