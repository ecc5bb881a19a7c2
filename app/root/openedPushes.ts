import { omit } from '@/core/collections';
import { safeJsonParse } from '@/core/values';
import type { OpenedPush } from '@/platform/push/types';
import { getRouteFromUrl } from '@/shell/navigation/linkRoutes';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { notePushOpened } from './appState';
import { handleUrl } from './openedLinks';

/** Leads where the push points, and tells analytics what it carried. */
export function handlePushOpened(push: OpenedPush) {
  notePushOpened();
  const link = push.l ?? push.mp_ontap?.uri;
  const route = link ? getRouteFromUrl(link) : undefined;
  if (link) handleUrl(link);
  else Logger.debug(`handlePushOpened - no URL passed to handleUrl. e - ${JSON.stringify(push)}`);

  const properties = {
    ...omit(push, 'title', 'u'),
    ...(route && { screenName: route.screenName, ...route.params }),
    ...safeJsonParse(push.u),
  };
  analytics.lifecycleEvents.pushNotificationOpened(properties).dispatch();
}
