import { isAxiosError } from 'axios';

import { get } from '@/core/collections';
import { friendshipStatusType } from '@/core/vocabulary/members';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { getCurrentScreenName } from '../currentScreen';
import { ErrorModal, tellFailure } from '../ErrorModal';
import { apiCommand } from '../requests/apiCommand';
import type { ApiResponse } from '../requests/response';
import { SignedOutError } from '../session';
import type { AppThunk } from '../thunk';
import { showFriendRequestLimitModal } from './generalActions';
import { updateFriendshipStatus } from './postActions';
import { sendLastWish } from './sendLastWish';

/** The server's code for a member who has sent too many friend requests. */
const LIMIT_REACHED = 19;

/** Whether the server has refused a friend request for the member's limit; it may do so with a success status. */
export const isInviteFriendRequestGotError = (response: unknown) => get(response, 'data.error.code') === LIMIT_REACHED;

export const updateFriendRequests = (friendRequests = 0): StoreAction => ({
  type: 'UPDATE_FRIEND_REQUESTS',
  payload: { friendRequests },
});

/** The member has looked at the received requests. */
export const markAsSeen = (): StoreAction => ({ type: 'MARK_AS_SEEN' });

/** The member looks at the loaded requests, and the server has told how many there are by now. */
export const countFriendRequests = (): AppThunk => (dispatch, getState) => {
  const { requests, friendRequestsNumber } = getState().friendships;
  dispatch(updateFriendRequests(requests.totalCount ?? friendRequestsNumber));
  dispatch(markAsSeen());
};

/** Of the signed-in member with another, wherever the store has them. */
export const updateFriendStatus = (payload: ActionPayloads['UPDATE_FRIEND_STATUS']): StoreAction => ({
  type: 'UPDATE_FRIEND_STATUS',
  payload,
});

type Other = {
  userId: string;
  name?: string;
  /** The post by that member from which the signed-in one acts. */
  postId?: string;
  /** How the two stand before. */
  friendshipStatus?: number;
};

/** Shows how the two stand from now on, also on the post. After a failure all is as before, ready for another try. */
const changeFriendship =
  <Result>(
    { userId, postId, friendshipStatus: before }: Other & { friendshipStatus: number },
    friendshipStatus: number,
    send: AppThunk<Promise<Result>>,
  ): AppThunk<Promise<Result | undefined>> =>
  (dispatch, getState) => {
    const requests = getState().friendships.requests.data ?? [];
    const place = requests.findIndex(({ id }) => id === userId);
    const requester = requests[place];

    const show = (status: number) => {
      dispatch(updateFriendStatus({ userId, friendshipStatus: status }));
      if (postId) dispatch(updateFriendshipStatus({ postId, friendshipStatus: status }));
      if (status !== before) dispatch({ type: 'REMOVE_FROM_FRIEND_REQUESTS', payload: { userId } });
      else if (requester) dispatch({ type: 'RETURN_FRIEND_REQUEST', payload: { requester, place } });
    };
    return dispatch(sendLastWish(`friendship with ${userId}`, friendshipStatus, send, { before, show }));
  };

const respond =
  (action: string, command: 'friendships.approve' | 'friendships.unfriend', friendshipStatus: number) =>
  ({ friendshipStatus: before = friendshipStatusType.REQUEST_RECEIVED, ...other }: Other): AppThunk<Promise<void>> =>
  async dispatch => {
    const { userId, name } = other;
    const send = async () => {
      await dispatch(apiCommand(command, { toId: userId }));
      const isApproved = friendshipStatus === friendshipStatusType.FRIENDS;
      analytics.actionEvents.friendRequestResponse({ requestorId: userId, requestorName: name, isApproved }).dispatch();
    };
    try {
      await dispatch(changeFriendship({ ...other, friendshipStatus: before }, friendshipStatus, send));
    } catch (err) {
      tellFailure(err);
      Logger.error({ errType: 'optimisticRendering', action, err });
    }
  };

export const approveFriendRequest = respond(
  'approveFriendRequest',
  'friendships.approve',
  friendshipStatusType.FRIENDS,
);

/** Also takes back a request that the member has sent, and ends a friendship. */
export const declineFriendRequest = respond(
  'declineFriendRequest',
  'friendships.unfriend',
  friendshipStatusType.NOT_FRIENDS,
);

/** Takes back a request that the member has sent. */
export const withdrawFriendRequest =
  ({ userId }: { userId: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    const sent = { userId, friendshipStatus: friendshipStatusType.REQUEST_SENT };
    const send = apiCommand('friendships.unfriend', { toId: userId });
    await dispatch(changeFriendship(sent, friendshipStatusType.NOT_FRIENDS, send)).catch(tellFailure);
  };

type Invitation = Omit<Other, 'name'> & {
  userName?: string;
  /** How many friends the two have in common. */
  mutualFriends?: number;
  /** Of the post from which the request is sent. */
  postType?: string;
  screenName?: string;
};

const refuse =
  (userId: string): AppThunk =>
  dispatch => {
    dispatch(showFriendRequestLimitModal());
    dispatch(updateFriendStatus({ userId, friendshipStatus: friendshipStatusType.NOT_FRIENDS }));
  };

/** Shows the request as sent at once. Resolves with the server's answer, and without one after a failure. */
export const inviteFriendRequest =
  ({
    userId,
    userName,
    mutualFriends,
    postId,
    postType,
    screenName,
    friendshipStatus = friendshipStatusType.NOT_FRIENDS,
  }: Invitation): AppThunk<Promise<ApiResponse | undefined>> =>
  async dispatch => {
    const before = { userId, postId, friendshipStatus };
    const send = async () => {
      const response = await dispatch(apiCommand('friendships.invite', { toIds: [userId] }));
      if (isInviteFriendRequestGotError(response)) {
        dispatch(refuse(userId));
        return response;
      }
      analytics.actionEvents
        .friendRequest({
          friendId: userId,
          friendName: userName,
          totalMutualFriends: mutualFriends,
          screenName: screenName ?? getCurrentScreenName(),
          postType,
        })
        .dispatch();
      return response;
    };
    try {
      return await dispatch(changeFriendship(before, friendshipStatusType.REQUEST_SENT, send));
    } catch (err) {
      if (err instanceof SignedOutError) return undefined;
      if (isAxiosError(err) && isInviteFriendRequestGotError(err.response)) dispatch(refuse(userId));
      else ErrorModal.showAlert();
      Logger.error({ errType: 'optimisticRendering', action: 'inviteFriendRequest', err });
      return undefined;
    }
  };
