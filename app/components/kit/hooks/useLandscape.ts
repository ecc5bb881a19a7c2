import { useEffect, useState } from 'react';

import { deviceScreen } from '@/platform/screen/screen';

/**
 * Lets the screen turn while the view is there, and tells whether it lies on its side. Everywhere else the app stands
 * upright.
 */
export function useLandscape(): boolean {
  const [isLandscape, setIsLandscape] = useState(false);

  useEffect(() => {
    deviceScreen.unlockRotation();
    const stopListening = deviceScreen.onOrientation(orientation => {
      if (orientation === 'PORTRAITUPSIDEDOWN') {
        // Turns the picture back upright; from there it may turn again.
        deviceScreen.lockPortrait();
        deviceScreen.unlockRotation();
      }
      setIsLandscape(orientation === 'LANDSCAPE');
    });
    return () => {
      deviceScreen.lockPortrait();
      stopListening();
    };
  }, []);

  return isLandscape;
}
