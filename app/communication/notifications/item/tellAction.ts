import { originTypes } from '@/core/vocabulary/analytics';
import { analytics } from '@/telemetry/analytics';

/** `action`: one of `notificationAnalyticEvents`. */
export const tellAction = (action: string) =>
  analytics.actionEvents.clickedNotificationAction({ action, originType: originTypes.NOTIFICATIONS_CENTER }).dispatch();
