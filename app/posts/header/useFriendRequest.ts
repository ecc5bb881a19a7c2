import { useState } from 'react';

import { useFriendship } from '@/components/shared/entity/people/useFriendship';

export type FriendRequest = {
  /** Of the post's author. */
  userId: string;
  userName: string;
  /** A code of `friendshipStatusType`, as it is when the control appears. */
  friendshipStatus?: number;
};

/** Asks the author of a post to be a friend, or takes that back. Who has been turned down can't ask again. */
export function useFriendRequest({ userId, userName, friendshipStatus }: FriendRequest) {
  const { state, invite, withdraw } = useFriendship({ id: userId, name: userName, friendshipStatus });
  const [isRequested, setIsRequested] = useState(state === 'sent');
  const isRejected = state === 'rejected';

  const toggle = () => {
    setIsRequested(!isRequested);
    if (isRequested) withdraw();
    else invite();
  };
  return { isRequested, isRejected, toggle: isRejected ? undefined : toggle };
}
