import { without } from '@/core/collections';

import type { ActionPayloads, CommentContext } from '../../actionTypes';

/** Changes how many comments an entity has, and the ids of those that are listed; nothing where it isn't loaded. */
type Change<State> = (state: State, entityId: string, add: number, change: (ids: string[]) => string[]) => void;

/** Every comment under an entity counts, replies too; only comments on the entity itself are listed. */
export function changesOfComments<State>(entityType: string, change: Change<State>) {
  const isOwn = ({ type }: CommentContext) => type === entityType;

  const remove = (state: State, { id, type }: CommentContext, commentId: string, count: number) => {
    if (type === entityType) change(state, id, -count, ids => without(ids, commentId));
  };

  return {
    ADD_COMMENT_PENDING: (state: State, payload: ActionPayloads['ADD_COMMENT_PENDING']) => {
      const { topContextEntity, contextEntity, tempId } = payload;
      if (!isOwn(topContextEntity)) return;
      change(state, topContextEntity.id, 1, ids => (isOwn(contextEntity) ? [...ids, tempId] : ids));
    },
    ADD_COMMENT_SUCCESS: (state: State, { contextEntity, tempId, data }: ActionPayloads['ADD_COMMENT_SUCCESS']) => {
      const { id } = data.data;
      if (isOwn(contextEntity)) change(state, contextEntity.id, 0, ids => [...without(ids, tempId, id), id]);
    },
    ADD_COMMENT_FAILED: (state: State, { topContextEntity, commentId }: ActionPayloads['ADD_COMMENT_FAILED']) =>
      remove(state, topContextEntity, commentId, 1),
    DELETE_COMMENT: (state: State, payload: ActionPayloads['DELETE_COMMENT']) =>
      remove(state, payload.topContextEntity, payload.commentId, payload.numberOfCommentsDeleted),
  };
}
