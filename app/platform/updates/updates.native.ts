import * as ExpoUpdates from 'expo-updates';
import { AppState, TextInput } from 'react-native';

import type { Updates } from './types';

type Restart = { minimumBackgroundSeconds: number; isBusy: () => boolean };

const isWriting = () => TextInput.State.currentlyFocusedInput() !== null;

let isWaiting = false;

/** Starts the new code when the member returns after long enough an absence, and to nothing unfinished. */
function restartOnReturn({ minimumBackgroundSeconds, isBusy }: Restart) {
  if (isWaiting) return;
  isWaiting = true;
  let leftAt = Infinity;
  AppState.addEventListener('change', state => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active' || Date.now() - leftAt < minimumBackgroundSeconds * 1000) return;
    if (!isWriting() && !isBusy()) ExpoUpdates.reloadAsync().catch(() => {});
  });
}

/** Answers whether the build takes updates at all. */
async function prepare(deploymentKey: string) {
  if (ExpoUpdates.isEnabled) await ExpoUpdates.setExtraParamAsync('deployment-key', deploymentKey);
  return ExpoUpdates.isEnabled;
}

export const updates: Updates = {
  check: async ({ deploymentKey }) =>
    (await prepare(deploymentKey)) && (await ExpoUpdates.checkForUpdateAsync()).isAvailable,

  async install({ deploymentKey }) {
    if (!(await prepare(deploymentKey))) return;
    await ExpoUpdates.fetchUpdateAsync();
    await ExpoUpdates.reloadAsync();
  },

  async sync({ deploymentKey, minimumBackgroundSeconds, isBusy }) {
    if (!(await prepare(deploymentKey))) return;
    const { isNew, manifest } = await ExpoUpdates.fetchUpdateAsync();
    if (!isNew) return;
    const isMandatory = 'extra' in manifest && manifest.extra?.expoClient?.extra?.isMandatoryUpdate === true;
    if (isMandatory && !isWriting() && !isBusy()) await ExpoUpdates.reloadAsync();
    else restartOnReturn({ minimumBackgroundSeconds: isMandatory ? 0 : minimumBackgroundSeconds, isBusy });
  },
};
