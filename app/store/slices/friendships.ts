import type { MemberRecord } from '@/core/records/member';

import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';
import { setInLists } from './copies/friendship';
import { putBack, removeFirst } from './copies/listEdits';

type Members = InfiniteScrollSlot<MemberRecord>;

export type FriendshipsState = {
  friends: Members;
  recommended: Partial<QuerySlot<MemberRecord[]>>;
  requests: Members;
  /** The friends shared with the member whose profile was opened last. */
  mutual?: Members;
  /** Requests that the member has received, and those of them not yet seen. */
  friendRequestsNumber: number;
  unseenFriendRequestsNumber: number;
};

const initialState: FriendshipsState = {
  friends: {},
  recommended: {},
  requests: {},
  friendRequestsNumber: 0,
  unseenFriendRequestsNumber: 0,
};

export const friendshipsReducer = createReducer<FriendshipsState>(initialState, {
  UPDATE_FRIEND_REQUESTS: (state, { friendRequests }) => {
    state.friendRequestsNumber = friendRequests;
    state.unseenFriendRequestsNumber = friendRequests;
  },
  MARK_AS_SEEN: state => {
    state.unseenFriendRequestsNumber = 0;
  },
  REMOVE_FROM_FRIEND_REQUESTS: (state, { userId }) => {
    if (!state.requests.data?.some(({ id }) => id === userId)) return;
    removeFirst(state.requests, userId);
    state.friendRequestsNumber = Math.max(0, state.friendRequestsNumber - 1);
    state.unseenFriendRequestsNumber = Math.max(0, state.unseenFriendRequestsNumber - 1);
  },
  RETURN_FRIEND_REQUEST: (state, { requester, place }) => {
    const { requests } = state;
    // The list may have been loaded with it meanwhile.
    if (!requests.data || requests.data.some(({ id }) => id === requester.id)) return;
    putBack(requests, place, requester);
    state.friendRequestsNumber += 1;
  },
  UPDATE_FRIEND_STATUS: setInLists,
});
