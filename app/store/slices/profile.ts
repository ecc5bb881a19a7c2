/*
 * Keeps the opened profiles and the activations shown on them. Edits of a member write into that
 * member's slot and do nothing where no profile is loaded. Changes of a post, such as likes and
 * comments, reach the posts that answer activations by way of `changeAnswers`, while new and
 * vanished posts add or remove whole activations.
 */
import type { ProfileRecord } from '@/core/records/member';
import type { ActivationRecord } from '@/core/records/post';
import { friendshipStatusType } from '@/core/vocabulary/members';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { changeInSlots } from './copies/changeInSlots';
import type { Reach } from './copies/changesOfEntities';
import { changesOfPosts, countComments } from './copies/changesOfPosts';
import { onPostGone } from './feeds';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';

type Activations = Record<string, InfiniteScrollSlot<ActivationRecord>>;

/** Each opened profile has a slot under the member's id; beside them stand the members' activations, by member too. */
export type ProfileState = { activations?: Activations } & { [memberId: string]: Partial<QuerySlot<ProfileRecord>> };

/** Answered activations stand by their rank, before those that wait for an answer. */
function addAnswer({ activations }: ProfileState, { newPost, additionalData }: ActionPayloads['ADD_POST']) {
  // A list that isn't loaded is not begun here, and a post without an activation changes nothing.
  const answered = activations?.[newPost.actor?.id ?? '']?.data;
  if (!answered || !additionalData?.activation) return;
  const activation = { ...additionalData.activation, post: newPost };
  const { profileAppearanceRank: newRank = 0 } = activation;
  // The ranks run from high to low, so 5 among 9, 6 and 2 gets index 2. Equal ranks stay ahead of
  // the new one, and a missing rank counts as 0.
  const next = answered.findIndex(({ post, profileAppearanceRank = 0 }) => !post || profileAppearanceRank < newRank);
  // Without a later neighbour the activation goes to the end; splicing at -1 would put it before
  // the last one.
  answered.splice(next < 0 ? answered.length : next, 0, activation);
}

function removeActivation({ activations = {} }: ProfileState, postId: string) {
  for (const { data } of Object.values(activations)) {
    // Once answered, an activation is matched by its post's id and no longer by its own.
    const index = data?.findIndex(({ id, post }) => (post ? post.id : id) === postId) ?? -1;
    if (index >= 0) data?.splice(index, 1);
  }
}

/** Answers to activations are whole posts, which stand in the member's feed too. */
const changeAnswers: Reach<ProfileState> = ({ activations = {} }, id, change) => changeInSlots(activations, id, change);

const areFriends = (friendshipStatus?: number) => friendshipStatus === friendshipStatusType.FRIENDS;

export const profileReducer = createReducer<ProfileState>(
  {},
  {
    'PROFILE/EDIT_IMAGE': (state, { userId, media }) => {
      const profile = state[userId]?.data;
      if (profile) profile.user.media = media;
    },
    PROFILE_UPDATE: (state, { userId, data: { user, ...data } }) => {
      const profile = state[userId]?.data;
      if (!profile) return;
      // The answer has these two within `user`, the profile has them beside it as well. Where the
      // answer leaves them out they become null, unlike other fields, which stay as they were.
      const { aroundCurrent = null, aroundCommunity = null } = user;
      Object.assign(profile, data, { aroundCurrent, aroundCommunity });
      Object.assign(profile.user, user);
    },
    SET_INSTAGRAM_TOKEN: (state, { userId, token }) => {
      const profile = state[userId]?.data;
      if (profile) profile.user.instagramV2Token = token;
    },
    DELETE_INSTAGRAM_TOKEN: (state, { userId }) => {
      const profile = state[userId]?.data;
      // Clears both tokens, though SET_INSTAGRAM_TOKEN writes only one of them.
      if (profile) Object.assign(profile.user, { instagramToken: null, instagramV2Token: null });
    },
    UPDATE_FRIEND_STATUS: (state, { userId, friendshipStatus }) => {
      const profile = state[userId]?.data;
      if (!profile) return;
      // Gives 1 for a new friend, -1 for a lost one and 0 if nothing changes, as when the same
      // status comes twice. It needs the old status, so it has to precede the assignment.
      const step = Number(areFriends(friendshipStatus)) - Number(areFriends(profile.friendshipStatus));
      // A missing count starts at 0, and losing a friend at 0 leaves 0.
      Object.assign(profile, { friendshipStatus, numOfFriends: Math.max(0, (profile.numOfFriends ?? 0) + step) });
    },

    ...changesOfPosts<ProfileState>(changeAnswers),
    ...countComments<ProfileState>(changeAnswers),
    ADD_POST: addAnswer,
    ...onPostGone(removeActivation),
  },
);
