import { useEffect, useEffectEvent, useState } from 'react';

import { addToWaitingList } from '@/shell/session/onboarding';
import { useAppDispatch } from '@/store/hooks';

type Waiting = {
  userId?: string;
  /** The member's own address, if it can be written to. */
  ownEmail: string;
  fromCountry?: string;
  toCountry?: string;
};

/**
 * Puts the member on the list at once, and again for each new address. Every address is sent once; after a failure it
 * may be sent anew.
 */
export function useWaitingList({ userId, ownEmail, fromCountry, toCountry }: Waiting) {
  const dispatch = useAppDispatch();
  const [requests] = useState(() => new Map<string, Promise<unknown>>());

  const waitAt = (email: string) => {
    const request = requests.get(email) ?? dispatch(addToWaitingList({ userId, fromCountry, toCountry, email }));
    requests.set(email, request);
    request.catch(() => requests.delete(email));
    return request;
  };

  const waitAtOwnEmail = useEffectEvent(() => {
    // The failure has been reported, and the member's next step tries again.
    if (ownEmail) waitAt(ownEmail).catch(() => {});
  });
  useEffect(() => waitAtOwnEmail(), []);

  return waitAt;
}
