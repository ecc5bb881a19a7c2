import { useState } from 'react';

import { useFriendship } from '@/components/shared/entity/people/useFriendship';

export type FriendRequest = {
  /** Of the post's author. */
  userId: string;
  userName: string;
  /** A code of `friendshipStatusType`. */
  friendshipStatus?: number;
};

/** Asks the author of a post to be a friend, or takes that back. Who has been turned down can't ask again. */
export function useFriendRequest({ userId, userName, friendshipStatus }: FriendRequest) {
  const { state, invite, withdraw } = useFriendship({ id: userId, name: userName, friendshipStatus });
  const isRejected = state === 'rejected';

  // A press shows at once, until the post tells how the two stand now.
  const [{ isRequested, toldState }, setRequest] = useState({ isRequested: state === 'sent', toldState: state });
  if (toldState !== state) setRequest({ isRequested: state === 'sent', toldState: state });

  const toggle = () => {
    setRequest({ isRequested: !isRequested, toldState });
    if (isRequested) withdraw();
    else invite();
  };
  return { isRequested, isRejected, toggle: isRejected ? undefined : toggle };
}
