import { useState } from 'react';

import { friendshipStatusType } from '@/core/vocabulary/codes';
import { inviteFriendRequest, withdrawFriendRequest } from '@/store/actions/friendshipActions';
import { useAppDispatch } from '@/store/hooks';

export type FriendRequest = {
  /** Of the post's author. */
  userId: string;
  userName: string;
  /** A code of `friendshipStatusType`, as it is when the control appears. */
  friendshipStatus?: number;
};

const { REQUEST_SENT, REJECTED } = friendshipStatusType;

/** Asks the author of a post to be a friend, or takes that back. Who has been turned down can't ask again. */
export function useFriendRequest({ userId, userName, friendshipStatus }: FriendRequest) {
  const dispatch = useAppDispatch();
  const [isRequested, setIsRequested] = useState(friendshipStatus === REQUEST_SENT);
  const isRejected = friendshipStatus === REJECTED;

  const toggle = () => {
    setIsRequested(!isRequested);
    if (isRequested) void dispatch(withdrawFriendRequest({ userId }));
    else void dispatch(inviteFriendRequest({ userId, userName }));
  };
  return { isRequested, isRejected, toggle: isRejected ? undefined : toggle };
}
