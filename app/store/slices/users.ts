import type { MemberRecord, NeighborhoodRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot } from '../slots/types';
import { changeInSlots } from './copies/changeInSlots';

type Members = InfiniteScrollSlot<MemberRecord>;

/** The lists of the people screens. */
export type UsersState = {
  /** By the name of a place. */
  around: Record<string, Members>;
  /** Groups, pages and whatever else the member owns or follows. */
  hookedEntities: InfiniteScrollSlot<unknown>;
  /** What a people search has found. */
  results?: Members;
  /** The neighborhoods to filter people by. */
  hoods?: InfiniteScrollSlot<NeighborhoodRecord>;
  /** Those whom the member has brought into the app. */
  referrers?: Members;
};

export const usersReducer = createReducer<UsersState>(
  { around: {}, hookedEntities: { data: [] } },
  {
    RESET_USERS: ({ results }) => emptyLists(results),
    UPDATE_FRIEND_STATUS: (state, { userId, friendshipStatus }) =>
      changeInSlots<MemberRecord>(state, userId, member => {
        member.friendshipStatus = friendshipStatus;
      }),
  },
);
