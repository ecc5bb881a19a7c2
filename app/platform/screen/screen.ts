import type { DeviceScreen, ScreenOrientation } from './types';

/** A browser window has the shape that it has: it can't be locked, only watched. */
const landscape = typeof window === 'undefined' ? undefined : window.matchMedia('(orientation: landscape)');

const toOrientation = (isLandscape = false): ScreenOrientation => (isLandscape ? 'LANDSCAPE' : 'PORTRAIT');

export const deviceScreen: DeviceScreen = {
  lockPortrait: () => {},
  unlockRotation: () => {},
  getOrientation: async () => toOrientation(landscape?.matches),
  onOrientation: listener => {
    const onChange = ({ matches }: MediaQueryListEvent) => listener(toOrientation(matches));
    landscape?.addEventListener('change', onChange);
    return () => landscape?.removeEventListener('change', onChange);
  },
  keepSplash: () => {},
  hideSplash: () => {},
};
