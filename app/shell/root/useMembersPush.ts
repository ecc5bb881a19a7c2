import { useEffect } from 'react';

import { isAndroid } from '@/core/device';
import type { UserRecord } from '@/core/records/member';
import { pushService } from '@/shell/session/pushService';
import { useAppSelector } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

async function enablePushNotifications(member: UserRecord) {
  try {
    if (!(await pushService.getPushToken())) await pushService.register(member);
  } catch (err) {
    Logger.error({ message: 'Failed to enable push notifications', err });
  }
}

/** On Android a device gets its pushes as soon as it has a member; iPhones ask the member first, when signing up. */
export function useMembersPush() {
  const member = useAppSelector(({ auth }) => auth.user);
  const hasMember = Boolean(member?.id);
  useEffect(() => {
    if (isAndroid && hasMember && member) void enablePushNotifications(member);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each member, not for each change of one
  }, [hasMember]);
}
