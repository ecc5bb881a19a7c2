import type { DeviceLocation } from './types';

export const deviceLocation: DeviceLocation = {
  getPosition: ({ timeout, highAccuracy } = {}) =>
    new Promise((resolve, reject) => {
      if (typeof navigator === 'undefined' || !('geolocation' in navigator)) throw new Error('No location here');
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve([coords.longitude, coords.latitude]),
        ({ message }) => reject(new Error(message)),
        { timeout, enableHighAccuracy: highAccuracy },
      );
    }),
};
