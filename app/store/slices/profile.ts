import type { ProfileRecord } from '@/core/records/member';
import type { ActivationRecord } from '@/core/records/post';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { onPostGone } from './feeds';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';

type Activations = Record<string, InfiniteScrollSlot<ActivationRecord>>;

/** Each opened profile has a slot under the member's id; beside them stand the members' activations, by member too. */
export type ProfileState = { activations?: Activations } & { [memberId: string]: Partial<QuerySlot<ProfileRecord>> };

/** Answered activations stand by their rank, before those that wait for an answer. */
function addAnswer({ activations }: ProfileState, { newPost, additionalData }: ActionPayloads['ADD_POST']) {
  const answered = activations?.[newPost.actor?.id ?? '']?.data;
  if (!answered || !additionalData?.activation) return;
  const activation = { ...additionalData.activation, post: newPost };
  const { profileAppearanceRank: newRank = 0 } = activation;
  const next = answered.findIndex(({ post, profileAppearanceRank = 0 }) => !post || profileAppearanceRank < newRank);
  answered.splice(next < 0 ? answered.length : next, 0, activation);
}

function removeActivation({ activations = {} }: ProfileState, postId: string) {
  for (const { data } of Object.values(activations)) {
    const index = data?.findIndex(({ id, post }) => (post ? post.id : id) === postId) ?? -1;
    if (index >= 0) data?.splice(index, 1);
  }
}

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
      if (profile) Object.assign(profile.user, { instagramToken: null, instagramV2Token: null });
    },
    UPDATE_FRIEND_STATUS: (state, { userId, friendshipStatus }) => {
      const profile = state[userId]?.data;
      if (profile) profile.friendshipStatus = friendshipStatus;
    },

    ADD_POST: addAnswer,
    ...onPostGone(removeActivation),
  },
);
