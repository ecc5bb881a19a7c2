import type { IdentityRecord } from '@/core/records/common';
import type { MemberRecord, NeighborhoodRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';
import { emptyLists } from '../slots/emptied';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { setInLists } from './copies/friendship';

type Members = InfiniteScrollSlot<MemberRecord>;

/** The lists of the people screens. */
export type UsersState = {
  /** By the name of a place. */
  around: Record<string, Members>;
  /** Whom the member may act as: fetched for each choice, and empty before. */
  hookedEntities: Partial<QuerySlot<IdentityRecord[]>>;
  /** What a people search has found. */
  results?: Members;
  /** The neighborhoods to filter people by. */
  hoods?: InfiniteScrollSlot<NeighborhoodRecord>;
  /** Those whom the member has brought into the app. */
  referrers?: QuerySlot<MemberRecord[]>;
};

const initialState: UsersState = { around: {}, hookedEntities: { data: [] } };

/** A group that was left, deleted or renamed isn't offered any more as it was. */
const forgetChoices = (state: UsersState) => {
  if (state.hookedEntities.data?.length) state.hookedEntities = initialState.hookedEntities;
};

export const usersReducer = createReducer<UsersState>(initialState, {
  GROUP_JOIN_OR_LEAVE: forgetChoices,
  GROUP_EDIT: forgetChoices,
  GROUP_DELETE: forgetChoices,
  RESET_USERS: ({ results }) => emptyLists(results),
  UPDATE_FRIEND_STATUS: setInLists,
});
