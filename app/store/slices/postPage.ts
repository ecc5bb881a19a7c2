import { get } from '@/core/collections';
import type { ListItemRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { entityTypes } from '@/core/vocabulary/content';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { appendInfiniteScrollPropsToPostWithItems, getUpdatedVotesForItem } from '../normalisation/listItems';
import { changeAuthor, changesOfAuthors, type AuthorChanges } from './copies/changesOfAuthors';
import { changesOfComments } from './copies/changesOfComments';
import { changesOfPosts } from './copies/changesOfPosts';
import { copiesIn, hasCopy } from './copies/copiesIn';
import { setInLists } from './copies/friendship';
import { insertAt, removeFirst } from './copies/listEdits';
import { markHighlight } from './copies/marks';
import { storedValue } from './copies/storedValue';

/** One post that has been opened, whole as the server sent it. */
export type PostPageEntry = {
  loaded: boolean;
  loading: boolean;
  post: PostRecord | null;
  /** Ids of the comments under the post itself, in order. */
  comments: string[] | null;
  likes: unknown;
  err?: unknown;
};

/** Beside the entries stands, under a post's id and "/thankedBy", the list of who thanked it. */
export type PostPageState = Record<string, PostPageEntry>;

const emptyEntry: PostPageEntry = { loaded: false, loading: false, post: null, comments: null, likes: null };

function withPagedItems(post: PostRecord) {
  const items: unknown = get(post, 'sharedEntity.entity.items');
  return Array.isArray(items) ? appendInfiniteScrollPropsToPostWithItems({ post, data: items }) : post;
}

function changeCopiesInEntries<Kind>(state: PostPageState, id: string, change: (copy: Kind) => void) {
  for (const [postId, { post }] of Object.entries(storedValue(state))) {
    if (hasCopy(post, id)) copiesIn<Kind>(state[postId]?.post, id).forEach(change);
  }
}

type ListCopy = { totalVotes?: number; items?: { data?: ListItemRecord[] } };

const findItem = (items: ListCopy['items'], listItemId: string) => items?.data?.find(({ id }) => id === listItemId);

function onVote(state: PostPageState, { listId, listItemId, voted, voter }: ActionPayloads['LIST_ITEM_VOTE']) {
  changeCopiesInEntries<ListCopy>(state, listId, list => {
    const item = findItem(list.items, listItemId);
    if (!item) return;
    Object.assign(item, getUpdatedVotesForItem({ item, voted, voter }));
    list.totalVotes = (list.totalVotes ?? 0) + (voted ? 1 : -1);
  });
}

function changeAuthorOfOpened(state: PostPageState, author: AuthorChanges) {
  const opened = Object.entries(storedValue(state)).map(([id, { post }]) => [id, post] as const);
  changeAuthor(opened, id => state[id]?.post, author);
}

const highlight =
  (highlighted: boolean) =>
  (state: PostPageState, { entityId }: ActionPayloads['GROUP_HIGHLIGHT_ITEM']) =>
    Object.values(state).forEach(({ post }) => markHighlight(post, entityId, highlighted));

const commentChanges = changesOfComments<PostPageState>(entityTypes.POST, (state, postId, add, change) => {
  const entry = state[postId];
  if (!entry) return;
  if (entry.post) entry.post.comments = Math.max(0, (entry.post.comments ?? 0) + add);
  entry.comments = change(entry.comments ?? []);
});

export const postPageReducer = createReducer<PostPageState>(
  {},
  {
    ...changesOfPosts<PostPageState>(changeCopiesInEntries),
    ...commentChanges,
    LIST_ITEM_VOTE: onVote,
    LIST_ITEM_UNVOTE: onVote,
    LIST_ITEM_EDIT: (state, { listId, listItemId, editedItem }) =>
      changeCopiesInEntries<ListCopy>(state, listId, ({ items }) => {
        Object.assign(findItem(items, listItemId) ?? {}, editedItem);
      }),
    LIST_ADDED_ITEM: (state, { listId, newItem }) =>
      changeCopiesInEntries<ListCopy>(state, listId, list => {
        const { totalItems, idx } = newItem;
        Object.assign(list, { totalItems });
        const items = storedValue(list.items?.data);
        if (list.items && items) list.items.data = insertAt(items, idx ?? items.length, newItem);
      }),
    LIST_ITEM_DELETE: (state, { listId, listItemId, data: { totalItems, totalVotes } }) =>
      changeCopiesInEntries<ListCopy>(state, listId, list => {
        removeFirst(list.items, listItemId);
        Object.assign(list, { totalItems, totalVotes });
      }),

    UPDATE_FRIEND_STATUS: (state, payload) => {
      changeAuthorOfOpened(state, payload);
      setInLists(state, payload);
    },
    ...changesOfAuthors(changeAuthorOfOpened),
    GROUP_HIGHLIGHT_ITEM: highlight(true),
    GROUP_DEHIGHLIGHTED_ITEM: highlight(false),

    // One that has waited for its date may be open.
    ADD_POST: (state, { newPost }) => {
      Object.assign(state[newPost.id]?.post ?? {}, { scheduledDate: undefined }, newPost);
    },
    DELETE_POST: (state, { postId }) => {
      delete state[postId];
    },
    // What an earlier visit has loaded stays until it has come anew, and without a connection.
    GET_POST_PENDING: (state, { postId }) => {
      state[postId] = { ...emptyEntry, ...state[postId], loading: true, err: undefined };
    },
    GET_POST_SUCCESS: (state, payload) => {
      const { postId, post, comments = [], likes } = payload;
      const ids = comments.map(({ id }) => id);
      state[postId] = { loaded: true, loading: false, post: withPagedItems(post), comments: ids, likes };
    },
    // After a sign-out nobody waits for the post any more.
    GET_POST_FAILURE: (state, { postId, err }) => {
      Object.assign(state[postId] ?? {}, { loading: false, err });
    },
  },
);
