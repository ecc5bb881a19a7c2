import type { ActorRecord, MediaRecord } from '@/core/records/common';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
import { feedEventTypes } from '@/core/vocabulary/content';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { tellFailure } from '../ErrorModal';
import { handleNormalizedData } from '../normalisation/handleNormalizedData';
import { apiCommand } from '../requests/apiCommand';
import type { AppThunk } from '../thunk';
import { sendLastWish } from './sendLastWish';

type Thanks = {
  postId: string;
  /** Before the press. */
  liked?: boolean;
  /** The signed-in member. */
  actor: ActorRecord;
  /** The post's author. */
  creator?: Partial<ActorRecord> | null;
  originType?: string;
  componentName?: string;
  entityType?: string;
  entitySubType?: string;
  entitySubSubType?: string;
};

/** Thanks a post, or takes the thanks back. The member sees it at once; the server learns of it afterwards. */
export const likePost =
  ({ postId, liked = false, actor, creator, originType, ...placement }: Thanks): AppThunk<Promise<void>> =>
  async dispatch => {
    const payload: ActionPayloads['LIKE_POST'] = { postId, liked: !liked, actor };
    dispatch({ type: 'LIKE_POST', payload });
    const send = async () => {
      await dispatch(apiCommand(liked ? 'posts.unlike' : 'posts.like', { postId }));
      const { thanksAction, unThanksAction } = analytics.actionEvents;
      const buildEvent = liked ? unThanksAction : thanksAction;
      buildEvent({
        ...placement,
        actorId: actor.id,
        actorName: actor.name,
        screenCollection: originType,
        entityId: postId,
        creatorId: creator?.id,
        creatorName: creator?.name,
      }).dispatch();
    };
    try {
      await dispatch(sendLastWish(`thanks for ${postId}`, !liked, send));
    } catch (err) {
      Logger.error({ errType: 'optimisticRendering', action: 'likePost', err });
    }
  };

/** Leaves every feed of this member. */
export const hidePost = (postId: string): StoreAction => ({ type: 'HIDE_POST_FROM_FEED', payload: { postId } });

type PostId = { postId: string };

const boost =
  (type: 'BOOST_UP' | 'BOOST_DOWN', direction: '1' | '-1') =>
  ({ postId }: PostId): AppThunk =>
  dispatch => {
    dispatch(apiCommand('posts.contentQuality', { postId, direction })).catch((error: unknown) => {
      dispatch({ type: type === 'BOOST_UP' ? 'BOOST_DOWN' : 'BOOST_UP', payload: { postId } });
      tellFailure(error);
    });
    dispatch({ type, payload: { postId } });
  };

/** An administrator finds the content good, and it rises in feeds. The score moves at once, until the server refuses. */
export const boostUpPost = boost('BOOST_UP', '1');
export const boostDownPost = boost('BOOST_DOWN', '-1');

const pinThrough =
  (command: 'posts.pin' | 'posts.unpin', pinned: boolean) =>
  ({ postId }: PostId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand(command, { postId }));
    dispatch({ type: 'PIN_POST', payload: { postId, pinned } });
  };

/** Keeps a post at the top of the feed of its group or page. */
export const pinPost = pinThrough('posts.pin', true);
export const unpinPost = pinThrough('posts.unpin', false);

export type AddedPost = {
  post: PostRecord;
  /** The activation that the post answers. */
  additionalData?: { activation?: ActivationRecord };
};

/** Puts a post that the server has just created at the head of the loaded feeds of its context. */
export const addPost =
  ({ post, additionalData }: AddedPost): AppThunk =>
  dispatch => {
    const newPost = { ...post, eventType: feedEventTypes.POST };
    handleNormalizedData({ data: [newPost], normalizedSchema: 'FEED', dispatch });
    dispatch({ type: 'ADD_POST', payload: { newPost, additionalData } });
  };

/** Shows the new content of a post that the editor has saved. */
export const updatePost = (edited: Omit<ActionPayloads['UPDATE_POST'], 'scheduledDate'>): StoreAction => ({
  type: 'UPDATE_POST',
  payload: edited,
});

const removeThrough =
  (command: 'posts.delete' | 'posts.removeFromFeed') =>
  ({ postId }: PostId): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand(command, { postId }));
    dispatch({ type: 'DELETE_POST', payload: { postId } });
  };

export const deletePost = removeThrough('posts.delete');

export const removeFromFeed = removeThrough('posts.removeFromFeed');

export const updatePostMediaGallery = (payload: PostId & { mediaGallery: MediaRecord[] }): StoreAction => ({
  type: 'UPDATE_POST_MEDIA_GALLERY',
  payload,
});

/** Of the signed-in member with the post's author. */
export const updateFriendshipStatus = (payload: PostId & { friendshipStatus: number }): StoreAction => ({
  type: 'UPDATE_FRIENDSHIP_STATUS',
  payload,
});
