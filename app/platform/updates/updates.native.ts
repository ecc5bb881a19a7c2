import * as ExpoUpdates from 'expo-updates';
import { AppState } from 'react-native';

import type { Updates } from './types';

let isWaiting = false;

/** Starts the new code when the member next returns after long enough an absence. */
function restartOnReturn(minimumBackgroundSeconds: number) {
  if (isWaiting) return;
  isWaiting = true;
  let leftAt = Infinity;
  AppState.addEventListener('change', state => {
    if (state === 'background') leftAt = Date.now();
    if (state === 'active' && Date.now() - leftAt >= minimumBackgroundSeconds * 1000) {
      ExpoUpdates.reloadAsync().catch(() => {});
    }
  });
}

export const updates: Updates = {
  async sync({ deploymentKey, minimumBackgroundSeconds }) {
    if (!ExpoUpdates.isEnabled) return;
    await ExpoUpdates.setExtraParamAsync('deployment-key', deploymentKey);
    const { isNew, manifest } = await ExpoUpdates.fetchUpdateAsync();
    if (!isNew) return;
    const isMandatory = 'extra' in manifest && manifest.extra?.expoClient?.extra?.isMandatoryUpdate === true;
    if (isMandatory) await ExpoUpdates.reloadAsync();
    else restartOnReturn(minimumBackgroundSeconds);
  },
};
