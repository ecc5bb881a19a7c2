import type { ActionPayloads } from '../actionTypes';
import { createReducer, type Handlers } from '../createReducer';
import { insertFirst, removeFirst } from './copies/listEdits';
import type { InfiniteScrollSlot } from '../slots/types';

/** What feeds have in common: they hold ids of the posts' table, which the paged list loads. */

/** The handlers of the three actions by which a post leaves the feeds. */
export function onPostGone<State>(remove: (state: State, postId: string) => void) {
  const handler = (state: State, { postId }: ActionPayloads['DELETE_POST']) => remove(state, postId);
  return { ADD_HIDDEN_POST: handler, HIDE_POST_FROM_FEED: handler, DELETE_POST: handler };
}

export type FeedsByEntity = Record<string, InfiniteScrollSlot>;

/** Of feeds that belong to an entity each: a new post joins the feed of its context. */
export const createFeedsByEntityReducer = (ownHandlers: Handlers<FeedsByEntity> = {}) =>
  createReducer<FeedsByEntity>(
    {},
    {
      ADD_POST: (feeds, { newPost }) => {
        if (newPost.context?.id) insertFirst(feeds[newPost.context.id], newPost.id);
      },
      ...onPostGone((feeds: FeedsByEntity, postId) => {
        Object.values(feeds).forEach(feed => removeFirst(feed, postId));
      }),
      ...ownHandlers,
    },
  );
