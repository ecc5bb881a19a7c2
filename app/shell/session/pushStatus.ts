import { misc } from '@/core/storage/storedItems';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { PermissionsHelper } from './PermissionsHelper';
import { pushService } from './pushService';

const { actionEvents, lifecycleEvents } = analytics;

/** Tells analytics where it reaches the member. `nonRegistered` gives a device without a token one first. */
export const addAnalyticsPushToken =
  (nonRegistered = false): AppThunk<Promise<void>> =>
  async () => {
    try {
      const token = await (nonRegistered ? pushService.getNonRegisteredPushToken() : pushService.getPushToken());
      if (token) lifecycleEvents.addPushToken({ token }).dispatch();
    } catch (err) {
      Logger.error({ message: 'Failed to add analytics push token', err });
    }
  };

/** Notices when the member has allowed or forbidden notifications since the last look. */
export const updatePushNotificationStatus = (): AppThunk<Promise<void>> => async () => {
  try {
    const isPushPermitted = await PermissionsHelper.isPermitted('notification');
    actionEvents.updateUsersPushNotificationStatus({ pushEnabled: isPushPermitted }).dispatch();

    const before = await misc.get('isPushPermitted');
    if (before !== undefined && before !== isPushPermitted) {
      (isPushPermitted ? actionEvents.notificationTurnedOn() : actionEvents.notificationTurnedOff()).dispatch();
    }
    await misc.update({ isPushPermitted });
  } catch (err) {
    Logger.error({ err, message: 'Failed to update push notifications status' });
  }
};
