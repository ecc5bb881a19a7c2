import * as ScreenOrientationService from 'expo-screen-orientation';
import * as SplashScreen from 'expo-splash-screen';

import type { DeviceScreen, ScreenOrientation } from './types';

const { Orientation, OrientationLock } = ScreenOrientationService;

function toOrientation(orientation: ScreenOrientationService.Orientation): ScreenOrientation {
  if (orientation === Orientation.LANDSCAPE_LEFT || orientation === Orientation.LANDSCAPE_RIGHT) return 'LANDSCAPE';
  return orientation === Orientation.PORTRAIT_DOWN ? 'PORTRAITUPSIDEDOWN' : 'PORTRAIT';
}

const lock = (orientations: ScreenOrientationService.OrientationLock) =>
  void ScreenOrientationService.lockAsync(orientations).catch(() => {});

export const deviceScreen: DeviceScreen = {
  lockPortrait: () => lock(OrientationLock.PORTRAIT_UP),
  unlockRotation: () => lock(OrientationLock.DEFAULT),
  getOrientation: async () => toOrientation(await ScreenOrientationService.getOrientationAsync()),
  onOrientation: listener => {
    const subscription = ScreenOrientationService.addOrientationChangeListener(({ orientationInfo }) =>
      listener(toOrientation(orientationInfo.orientation)),
    );
    return () => subscription.remove();
  },
  keepSplash: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hideSplash: () => SplashScreen.hide(),
};
