import { compact, pick } from '@/core/collections';
import type { NeighborhoodRecord } from '@/core/records/member';
import type { PostRecord } from '@/core/records/post';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { emptyTable, getEntity, setEntity, type EntityTable } from '../entityTable';
import { changeAuthor, changesOfAuthors, type AuthorChanges } from './copies/changesOfAuthors';
import { changesOfPosts, countComments } from './copies/changesOfPosts';
import { copiesIn } from './copies/copiesIn';
import { removeFirst } from './copies/listEdits';
import { markHighlight, setMark } from './copies/marks';
import { mergeRecords } from './copies/mergeEntities';
import { onEntityGone } from './copies/onEntityGone';
import { storedValue } from './copies/storedValue';
import type { InfiniteScrollSlot } from '../slots/types';

export type PostsState = {
  /** Every entry of every feed: posts, activation prompts and suggested blocks, told apart by `eventType`. */
  byId: EntityTable<PostRecord>;
  /** By an entity's id, under which ids posts stand that share or present it: nobody has to search the table. */
  holders: EntityTable<string[]>;
  savedPosts?: InfiniteScrollSlot;
  /** The neighborhoods of a board's posts. */
  hoods?: InfiniteScrollSlot<NeighborhoodRecord>;
};

const holdersOf = ({ byId, holders }: PostsState, entityId: string) =>
  compact((getEntity(holders, entityId) ?? []).map(postId => getEntity(byId, postId)));

function changeCopiesInTable<Kind>(state: PostsState, id: string, change: (copy: Kind) => void) {
  [getEntity(state.byId, id), ...holdersOf(state, id)].flatMap(post => copiesIn<Kind>(post, id)).forEach(change);
}

function addHolder({ holders }: PostsState, entityId: string | undefined, postId: string) {
  if (!entityId) return;
  const postIds = getEntity(storedValue(holders), entityId) ?? [];
  if (!postIds.includes(postId)) setEntity(holders, entityId, [...postIds, postId]);
}

function changeAuthorInTable({ byId }: PostsState, author: AuthorChanges) {
  const posts = Object.values(storedValue(byId).parts).flatMap(part => Object.entries(part));
  changeAuthor(posts, id => getEntity(byId, id), author);
}

const counters = ['likes', 'liked', 'likers', 'comments', 'views', 'shares', 'saves', 'saved', 'savers'] as const;

const changes = changesOfPosts<PostsState>(changeCopiesInTable);

const savePresented: typeof changes.SAVE = (state, payload) => {
  changes.SAVE(state, payload);
  const { entityId, saved, actor } = payload;
  for (const post of holdersOf(state, entityId)) {
    const entity = post.payload?.templateData?.entity;
    if (entity?.id !== entityId) continue;
    entity.savers ??= [];
    setMark(entity, { flag: 'isSaved', count: 'saves', actors: 'savers' }, saved, actor);
    // The post is shown as what it presents.
    Object.assign(post, { saved, saves: entity.saves, savers: entity.savers });
  }
};

/** Whoever has shared it goes on saying so, of something that isn't there any more. */
function forgetShared(state: PostsState, entityId: string) {
  for (const { sharedEntity } of holdersOf(state, entityId)) {
    if (sharedEntity?.entityId === entityId) delete sharedEntity.entity;
  }
}

const highlight =
  (highlighted: boolean) =>
  (state: PostsState, { entityId }: ActionPayloads['GROUP_HIGHLIGHT_ITEM']) => {
    const posts = [getEntity(state.byId, entityId), ...holdersOf(state, entityId)];
    posts.forEach(post => markHighlight(post, entityId, highlighted));
  };

export const postsReducer = createReducer<PostsState>(
  { byId: emptyTable, holders: emptyTable },
  {
    ...changes,
    ...countComments<PostsState>(changeCopiesInTable),
    SAVE: savePresented,
    UNSAVE: savePresented,
    ...onEntityGone(forgetShared),
    DELETE_POST: ({ savedPosts }, { postId }) => removeFirst(savedPosts, postId),
    UPDATE_FRIEND_STATUS: changeAuthorInTable,
    ...changesOfAuthors(changeAuthorInTable),
    // Whoever comes back from the post's page has seen these.
    GET_POST_SUCCESS: ({ byId }, { postId, post }) => {
      Object.assign(getEntity(byId, postId) ?? {}, pick(post, counters));
    },
    GROUP_HIGHLIGHT_ITEM: highlight(true),
    GROUP_DEHIGHLIGHTED_ITEM: highlight(false),

    ADD_ENTITIES: (state, { data: { posts = {} } }) => {
      const stored = storedValue(state.byId);
      for (const post of Object.values(posts)) {
        const { id, mergedId, sharedEntity, payload } = post;
        // A post that comes without mentions, or without a date to be published on, has lost what it had. Where it is
        // pinned each feed knows for itself.
        const known = {
          mentions: post.mentions ?? [],
          scheduledDate: post.scheduledDate,
          injectedPinnedPost: undefined,
        };
        const merged = mergeRecords(getEntity(stored, id), { ...post, ...known });
        setEntity(state.byId, id, merged);
        if (mergedId) {
          setEntity(state.byId, mergedId, mergeRecords(getEntity(stored, mergedId), merged));
          addHolder(state, id, mergedId);
        }
        addHolder(state, sharedEntity?.entityId, id);
        addHolder(state, payload?.templateData?.entity?.id, id);
        addHolder(state, payload?.templateData?.reviewId, id);
      }
    },
  },
);
