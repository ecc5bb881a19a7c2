import { useEffect } from 'react';

import { pushService } from '@/shell/session/pushService';
import { useAppSelector } from '@/store/hooks';

/** On Android a device gets its pushes as soon as it has a member; iPhones ask the member first, when signing up. */
export function useMembersPush() {
  const member = useAppSelector(({ auth }) => auth.user);
  const hasMember = Boolean(member?.id);
  useEffect(() => {
    if (hasMember && member) void pushService.renewRegistration(member);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each member, not for each change of one
  }, [hasMember]);
}
