import { isEmpty, uniqueId } from '@/core/collections';
import type { CommentRecord, MentionRecord } from '@/core/records/comment';
import type { ActorRecord, MediaRecord } from '@/core/records/common';
import type { Mention } from '@/core/records/search';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { analytics } from '@/telemetry/analytics';

import type { CommentContext } from '../actionTypes';
import { apiCommand } from '../requests/apiCommand';
import { noteChange } from '../requests/readUpToDate';
import type { ApiResponse } from '../requests/response';
import type { AppThunk } from '../thunk';
import { sendLastWish } from './sendLastWish';

type Place = {
  /** What the comment answers: an entity, or another comment of its thread. */
  contextEntity: CommentContext;
  /** What the whole thread is about, and what counts its comments. */
  topContextEntity: CommentContext;
  /** The group or page in which a post stands. */
  feedContextId?: string;
};

type NewComment = Place & {
  actor: ActorRecord;
  /** With mention tokens. */
  text: string;
  mentions: Mention[];
  mediaUrl?: string;
  extraMediaInfo?: object;
  /** A page of the member, or the member. */
  publisherId?: string;
  publisherType?: string;
};

/** As the server tells whom a text mentions. */
const toRecords = (mentions: Mention[]): MentionRecord[] =>
  mentions.map(({ entity: { objectID, id = objectID, entityType, name } }) => ({ entityType, entity: { id, name } }));

/** A post's page counts its comments itself; this is for all its other copies. */
const countInFeeds =
  ({ type, id: postId }: CommentContext, add: number): AppThunk =>
  dispatch => {
    if (type === entityTypes.POST) dispatch({ type: 'UPDATE_COMMENTS_COUNTER', payload: { postId, add } });
  };

function tellCreated({ id, actor, text, mentions }: CommentRecord, { actor: writer, ...place }: NewComment) {
  const { contextEntity, topContextEntity, feedContextId } = place;
  analytics.actionEvents
    .comment({
      commentId: id,
      commentCreatorId: actor?.id,
      commentCreatorName: actor?.name,
      commentCreatorType: actor?.type,
      commentNumberOfChars: text?.length,
      postId: topContextEntity.id,
      postCreatorId: writer.id,
      postCreatorName: writer.name,
      entityType: topContextEntity.type,
      postType: topContextEntity.postType ?? contextEntity.postType,
      postSubType: topContextEntity.postSubType ?? contextEntity.postSubType,
      isReply: contextEntity.type === entityTypes.COMMENT,
      postContextId: feedContextId,
      postContextName: contextEntity.name,
      hasMentions: !isEmpty(mentions),
      mentions,
    })
    .dispatch();
}

/** The comment shows at once, and disappears again when the server refuses it. */
export const createComment =
  (comment: NewComment): AppThunk<Promise<void>> =>
  async dispatch => {
    const { contextEntity, topContextEntity, actor, text, mediaUrl } = comment;
    const { extraMediaInfo, publisherId, publisherType } = comment;
    const place = { contextEntity, topContextEntity };
    const tempId = uniqueId('tempId');
    const mentions = toRecords(comment.mentions);
    const media: MediaRecord | undefined = mediaUrl ? { type: mediaTypes.IMAGE, url: mediaUrl } : undefined;
    dispatch({ type: 'ADD_COMMENT_PENDING', payload: { ...place, tempId, actor, text, mentions, media } });
    try {
      const sent = { contextEntity, text, mediaUrl, extraMediaInfo, publisherId, publisherType };
      const { data } = await noteChange(topContextEntity.id, dispatch(apiCommand('comments.create', sent)));
      dispatch({ type: 'ADD_COMMENT_SUCCESS', payload: { ...place, tempId, data } });
      dispatch(countInFeeds(topContextEntity, 1));
      tellCreated(data.data, comment);
    } catch (error) {
      dispatch({ type: 'ADD_COMMENT_FAILED', payload: { ...place, commentId: tempId } });
      throw error;
    }
  };

/** Likes a comment, or takes the like back. It shows at once, and stays when the server can't be reached. */
export const likeComment =
  ({
    comment,
    originType,
  }: {
    comment: CommentRecord;
    originType?: string;
  }): AppThunk<Promise<ApiResponse | undefined>> =>
  async dispatch => {
    const { id: commentId, actor, text, liked = false } = comment;
    dispatch({ type: 'LIKE_COMMENT', payload: { commentId, liked: !liked } });
    const send = async () => {
      const response = await dispatch(apiCommand(liked ? 'comments.unlike' : 'comments.like', { commentId }));
      if (liked) return response;
      const creator = { commentCreatorId: actor?.id, commentCreatorName: actor?.name };
      analytics.actionEvents.commentLike({ commentId, ...creator, numberOfChars: text?.length, originType }).dispatch();
      return response;
    };
    return dispatch(sendLastWish(`like of ${commentId}`, !liked, send));
  };

type Deletion = Place & { commentId: string; replies?: string[] };

/** Its replies, given by their ids, go with it. */
export const deleteComment =
  ({ commentId, replies = [], contextEntity, topContextEntity }: Deletion): AppThunk<Promise<void>> =>
  async dispatch => {
    await noteChange(topContextEntity.id, dispatch(apiCommand('comments.delete', { commentId })));
    const numberOfCommentsDeleted = replies.length + 1;
    const payload = { commentId, contextEntity, topContextEntity, numberOfCommentsDeleted };
    dispatch({ type: 'DELETE_COMMENT', payload });
    dispatch(countInFeeds(topContextEntity, -numberOfCommentsDeleted));
  };

export type CommentEdit = { text: string; mentionsList: Mention[] };

export const editComment =
  ({ commentId, text, mentionsList }: CommentEdit & { commentId: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('comments.edit', { commentId, text }));
    dispatch({ type: 'UPDATE_COMMENT', payload: { commentId, text, mentionsList: toRecords(mentionsList) } });
  };
