import { StatusBar } from 'expo-status-bar';
import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnderWindows } from '@/components/kit/sheets/UnderWindows';
import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { waitAtMost } from '@/core/values';
import { deviceScreen } from '@/platform/screen/screen';
import { AppTopNavigation } from '@/root/navigators/AppTopNavigation';
import { firstScreen } from '@/root/navigators/firstScreen';
import { navigationService } from '@/shell/navigation/navigationService';
import { screenTrackingService } from '@/shell/navigation/screenTrackingService';
import { beginRecord } from '@/shell/session/sessionRecording';

import { followDevice } from './followDevice';
import { useMembersPush } from './useMembersPush';

const ConnectionHeader = lazy(async () => ({
  default: (await import('@/components/shared/ConnectionHeader')).ConnectionHeader,
}));
const Overlays = lazy(async () => ({ default: (await import('./Overlays')).Overlays }));

/** Whoever waits longer sees how far the app has come. */
const LONGEST_SPLASH = 5000;

/** The first screen doesn't wait for what goes along with all of them. */
function useIsFirstScreenDrawn() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    void waitAtMost(LONGEST_SPLASH, firstScreen).then(() => deviceScreen.hideSplash());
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
    <UnderWindows>
      {/* Screens that begin with a colour or a picture say so themselves. */}
      <StatusBar style="dark" />
      {isFirstScreenDrawn && (
        <Suspense>
          <ConnectionHeader />
        </Suspense>
      )}
      <View style={styles.screens}>
        <ScreenErrorBoundary>
          <Navigation
            ref={navigator => navigationService.setTopLevelNavigator(navigator)}
            onNavigationStateChange={screenTrackingService.handleNavigationStateChanged}
          />
        </ScreenErrorBoundary>
      </View>
      {isFirstScreenDrawn && (
        <Suspense>
          <Overlays />
        </Suspense>
      )}
    </UnderWindows>
  );
}

const styles = StyleSheet.create({
  // They fill what the notice of a lost connection leaves them.
  screens: { flex: 1 },
});
