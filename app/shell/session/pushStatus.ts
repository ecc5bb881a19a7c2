import { misc } from '@/core/storage/storedItems';
import { waitAtMost } from '@/core/values';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { PermissionsHelper } from './PermissionsHelper';
import { isAdministratorsDevice, pushService } from './pushService';

const { actionEvents, lifecycleEvents } = analytics;

/** Tells analytics where it reaches the member. `nonRegistered` gives a device without a token one first. */
export const addAnalyticsPushToken =
  (nonRegistered = false): AppThunk<Promise<void>> =>
  async () => {
    try {
      if (await isAdministratorsDevice()) return;
      const token = await (nonRegistered ? pushService.getNonRegisteredPushToken() : pushService.getPushToken());
      if (token) lifecycleEvents.addPushToken({ token }).dispatch();
    } catch (err) {
      Logger.error({ message: 'Failed to add analytics push token', err });
    }
  };

/** What a device that is slow to tell its token may take. */
const LONGEST_WAIT = 500;

/** What `endAnalyticsSession` takes back. Never fails. */
export const findPushToken = () => waitAtMost(LONGEST_WAIT, pushService.getPushToken()).catch(() => undefined);

/** The next member of the device has the same token, and mustn't get what analytics sends to this one. */
export function endAnalyticsSession(pushToken: string | null | undefined) {
  lifecycleEvents.removePushToken({ token: pushToken }).dispatch();
  lifecycleEvents.endSession().dispatch();
}

/** Notices when the member has allowed or forbidden notifications since the last look. */
export const updatePushNotificationStatus = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  try {
    const isPushPermitted = await PermissionsHelper.isPermitted('notification');
    actionEvents.updateUsersPushNotificationStatus({ pushEnabled: isPushPermitted }).dispatch();

    const before = await misc.get('isPushPermitted');
    if (before !== undefined && before !== isPushPermitted) {
      (isPushPermitted ? actionEvents.notificationTurnedOn() : actionEvents.notificationTurnedOff()).dispatch();
      const { user } = getState().auth;
      // The token may have changed since the last start at which they were allowed.
      if (isPushPermitted && user) void pushService.register(user);
    }
    await misc.update({ isPushPermitted });
  } catch (err) {
    Logger.error({ err, message: 'Failed to update push notifications status' });
  }
};
