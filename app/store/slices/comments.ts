import { without } from '@/core/collections';
import type { CommentRecord, CommentThread } from '@/core/records/comment';
import { entityTypes } from '@/core/vocabulary/content';

import type { CommentContext, ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { setInLists } from './copies/friendship';

/** Comments and replies by id. Beside them stands, under a comment's id and "/likeBy", the list of who liked it. */
export type CommentsState = Record<string, CommentRecord>;

function storeThreads(state: CommentsState, { comments = [] }: { comments?: CommentThread[] }) {
  for (const { comments: replies = [], ...comment } of comments) {
    for (const reply of replies) state[reply.id] = { ...reply, answeredId: comment.id };
    state[comment.id] = { ...comment, comments: replies.map(({ id }) => id) };
  }
}

const getAnsweredId = ({ type, id }: CommentContext) => (type === entityTypes.COMMENT ? id : undefined);

/** A reply stands in the list of the comment that it answers. */
function changeReplies(state: CommentsState, context: CommentContext, change: (replies: string[]) => string[]) {
  const parent = state[getAnsweredId(context) ?? ''];
  if (parent) parent.comments = change(parent.comments ?? []);
}

function remove(state: CommentsState, { commentId, contextEntity }: ActionPayloads['ADD_COMMENT_FAILED']) {
  changeReplies(state, contextEntity, replies => without(replies, commentId));
  state[commentId]?.comments?.forEach(replyId => delete state[replyId]);
  delete state[commentId];
}

export const commentsReducer = createReducer<CommentsState>(
  {},
  {
    GET_POST_SUCCESS: storeThreads,
    LIST_ITEM_LOADED: storeThreads,
    'PAGES/REVIEW_COMMENTS_LOADED': storeThreads,

    ADD_COMMENT_PENDING: (state, payload) => {
      const { tempId, actor, text, mentions, media, contextEntity } = payload;
      const sent = { id: tempId, actor, text, mentions, media, posting: true };
      const answeredId = getAnsweredId(contextEntity);
      state[tempId] = { ...sent, answeredId, eventTime: '', likes: 0, liked: false, comments: [] };
      changeReplies(state, contextEntity, replies => [...replies, tempId]);
    },
    ADD_COMMENT_SUCCESS: (state, { tempId, contextEntity, data }) => {
      const { id, actor, text, media, eventTime, hasPermissions, mentions } = data.data;
      delete state[tempId];
      const answeredId = getAnsweredId(contextEntity);
      const created = { id, actor, text, media, eventTime, hasPermissions, mentions };
      state[id] = { ...created, answeredId, likes: 0, liked: false, comments: [] };
      changeReplies(state, contextEntity, replies => [...without(replies, tempId, id), id]);
    },
    ADD_COMMENT_FAILED: remove,
    DELETE_COMMENT: remove,

    LIKE_COMMENT: (state, { commentId, liked }) => {
      const comment = state[commentId];
      if (!comment) return;
      // A notification may not know that the member has liked it elsewhere.
      const step = Number(liked) - Number(Boolean(comment.liked));
      Object.assign(comment, { liked, likes: Math.max(0, (comment.likes ?? 0) + step) });
    },
    UPDATE_FRIEND_STATUS: setInLists,
    UPDATE_COMMENT: (state, payload) => {
      const comment = state[payload.commentId];
      if (comment) Object.assign(comment, { text: payload.text, mentions: payload.mentionsList });
    },
  },
);
