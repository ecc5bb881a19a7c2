import { useUser } from '@/components/kit/hooks/useUser';
import type { MemberRecord } from '@/core/records/member';
import { isAppAdmin } from '@/core/roles';
import { friendshipStatusType } from '@/core/vocabulary/members';
import {
  approveFriendRequest,
  declineFriendRequest,
  inviteFriendRequest,
  withdrawFriendRequest,
} from '@/store/actions/friendshipActions';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';
import { isChatRequestsAllowed, isFriendRequestsAllowed } from '@/store/selectors/member';

import { cancelFriendRequestActionSheetDefinition, confirmOrDeleteFriendshipRequest } from './friendshipSheets';

type Other = Partial<
  Pick<MemberRecord, 'id' | 'name' | 'friendshipStatus' | 'privacyPermissions' | 'numOfMutualFriends'>
>;

/** The post from which the member acts, which shows the new state too. */
type Place = { postId?: string; postType?: string };

/** Administrators may do what others may not; a mark on the button says so. */
export type Right = { isOffered: boolean; isForAdmins: boolean };

const { FRIENDS, REQUEST_SENT, REQUEST_RECEIVED, REJECTED } = friendshipStatusType;

const states = {
  [FRIENDS]: 'friends',
  [REQUEST_SENT]: 'sent',
  [REQUEST_RECEIVED]: 'received',
  [REJECTED]: 'rejected',
} as const;

const isSettled = (status?: number): status is keyof typeof states => status !== undefined && status in states;

/** How the signed-in member stands with another, and what can be done about it. The store shows each step at once. */
export function useFriendship(other: Other, { postId, postType }: Place = {}) {
  const dispatch = useAppDispatch();
  const isAdmin = isAppAdmin(useUser());
  const { id: userId = '', name, friendshipStatus, numOfMutualFriends: mutualFriends } = other;
  const toRight = (isAllowed: boolean): Right => ({ isOffered: isAllowed || isAdmin, isForAdmins: !isAllowed });

  const known = { userId, name, postId, friendshipStatus };
  const approve = () => void dispatch(approveFriendRequest(known));
  /** Declines, takes back or ends: whatever there is between the two. */
  const end = () => void dispatch(declineFriendRequest(known));

  return {
    /** A rejected request reads as sent, and can't be taken back. */
    state: isSettled(friendshipStatus) ? states[friendshipStatus] : ('none' as const),
    request: toRight(isFriendRequestsAllowed(other)),
    message: toRight(isChatRequestsAllowed(other)),

    invite: () => void dispatch(inviteFriendRequest({ ...known, userName: name, mutualFriends, postType })),
    withdraw: () => void dispatch(withdrawFriendRequest({ userId })),
    approve,
    end,
    askToCancel: () =>
      void dispatch(openActionSheet(cancelFriendRequestActionSheetDefinition({ cancelFriendRequest: end }))),
    askToRespond: () =>
      void dispatch(
        openActionSheet(
          confirmOrDeleteFriendshipRequest({ confirmFriendshipRequest: approve, deleteFriendshipRequest: end }),
        ),
      ),
  };
}
