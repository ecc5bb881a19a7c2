import type { StoreAction } from '../actionTypes';
import { makeStore } from '../makeStore';

const ann = { id: 'ann', name: 'Ann' };
const post = { type: 'post', id: 'post' };
const comment = { type: 'comment', id: 'c1' };

/** A post with two comments, the first of which has two replies. */
function load() {
  const store = makeStore();
  const comments = [{ id: 'c1', likes: 1, comments: [{ id: 'r1' }, { id: 'r2' }] }, { id: 'c2' }];
  store.dispatch({
    type: 'GET_POST_SUCCESS',
    payload: { postId: 'post', post: { id: 'post', comments: 4 }, comments },
  });
  return store;
}

const read = ({ postPage, comments }: ReturnType<ReturnType<typeof makeStore>['getState']>) => ({
  total: postPage.post?.post?.comments,
  listed: postPage.post?.comments,
  replies: comments.c1?.comments,
  stored: Object.keys(comments).sort(),
});

const loaded = { total: 4, listed: ['c1', 'c2'], replies: ['r1', 'r2'], stored: ['c1', 'c2', 'r1', 'r2'] };

const place = (contextEntity: typeof post) => ({ contextEntity, topContextEntity: post });
const send = (contextEntity: typeof post): StoreAction => ({
  type: 'ADD_COMMENT_PENDING',
  payload: { ...place(contextEntity), tempId: 'tempId1', actor: ann, text: 'Hi' },
});
const arrive = (contextEntity: typeof post): StoreAction => ({
  type: 'ADD_COMMENT_SUCCESS',
  payload: { ...place(contextEntity), tempId: 'tempId1', data: { data: { id: 'new', actor: ann, text: 'Hi' } } },
});
const fail = (contextEntity: typeof post): StoreAction => ({
  type: 'ADD_COMMENT_FAILED',
  payload: { ...place(contextEntity), commentId: 'tempId1' },
});
const remove = (contextEntity: typeof post, commentId: string, numberOfCommentsDeleted: number): StoreAction => ({
  type: 'DELETE_COMMENT',
  payload: { ...place(contextEntity), commentId, numberOfCommentsDeleted },
});

it.each<[string, StoreAction[], Partial<typeof loaded>]>([
  ['are stored flat, replies by their ids', [], {}],
  [
    'count and show while they are sent',
    [send(post)],
    { total: 5, listed: ['c1', 'c2', 'tempId1'], stored: ['c1', 'c2', 'r1', 'r2', 'tempId1'] },
  ],
  [
    'take their own id once they have arrived',
    [send(post), arrive(post)],
    { total: 5, listed: ['c1', 'c2', 'new'], stored: ['c1', 'c2', 'new', 'r1', 'r2'] },
  ],
  ['disappear when they could not be sent', [send(post), fail(post)], {}],
  [
    'count as replies without being listed',
    [send(comment), arrive(comment)],
    { total: 5, replies: ['r1', 'r2', 'new'], stored: ['c1', 'c2', 'new', 'r1', 'r2'] },
  ],
  ['leave the parent as it was when a reply could not be sent', [send(comment), fail(comment)], {}],
  ['go with their replies', [remove(post, 'c1', 3)], { total: 1, listed: ['c2'], replies: undefined, stored: ['c2'] }],
  ['go alone as replies', [remove(comment, 'r1', 1)], { total: 3, replies: ['r2'], stored: ['c1', 'c2', 'r2'] }],
])('comments %s', (_, actions, changed) => {
  const store = load();
  actions.forEach(store.dispatch);
  expect(read(store.getState())).toEqual({ ...loaded, ...changed });
});

it('changes a liked and an edited comment, and nothing for an unknown one', () => {
  const store = load();
  store.dispatch({ type: 'LIKE_COMMENT', payload: { commentId: 'c1', liked: true } });
  store.dispatch({ type: 'LIKE_COMMENT', payload: { commentId: 'c1', liked: true } });
  store.dispatch({ type: 'UPDATE_COMMENT', payload: { commentId: 'c1', text: 'New', mentionsList: [] } });
  const before = store.getState();
  expect(before.comments.c1).toMatchObject({ liked: true, likes: 2, text: 'New', mentions: [] });
  store.dispatch({ type: 'LIKE_COMMENT', payload: { commentId: 'gone', liked: true } });
  expect(store.getState()).toBe(before);
});

describe('a post that shares a list', () => {
  const items = [
    { id: 'i1', totalVotes: 2, voters: [ann] },
    { id: 'i2', totalVotes: 1 },
  ];
  const shared = {
    entityType: 'list' as const,
    entityId: 'list',
    entity: { id: 'list', name: 'Parks', totalItems: 3, totalVotes: 3, items },
  };

  it('shows its first items as the first page, and the votes for them', () => {
    const store = makeStore();
    const opened = { id: 'post', sharedEntity: shared };
    store.dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: 'post', post: opened } });
    const readList = () => store.getState().postPage.post?.post?.sharedEntity?.entity;
    expect(readList()).toMatchObject({ items: { data: items, hasMore: true, page: 1 } });

    const vote = { listId: 'list', listItemId: 'i1', voter: { id: 'me' } };
    store.dispatch({ type: 'LIST_ITEM_VOTE', payload: { ...vote, voted: true } });
    const voted = { id: 'i1', voted: true, totalVotes: 3, voters: [{ id: 'me' }, ann] };
    expect(readList()).toMatchObject({ totalVotes: 4, items: { data: [voted, items[1]] } });
    store.dispatch({ type: 'LIST_ITEM_UNVOTE', payload: { ...vote, voted: false } });
    expect(readList()).toMatchObject({ totalVotes: 3, items: { data: [{ ...items[0], voted: false }, items[1]] } });

    const ids = { listId: 'list', listItemId: 'i1' };
    store.dispatch({ type: 'LIST_ITEM_DELETE', payload: { ...ids, data: { totalItems: 2, totalVotes: 1 } } });
    expect(readList()).toMatchObject({ totalItems: 2, totalVotes: 1, items: { data: [items[1]] } });

    const added = { id: 'i4', idx: 0, totalItems: 3 };
    store.dispatch({ type: 'LIST_ADDED_ITEM', payload: { listId: 'list', newItem: added } });
    expect(readList()).toMatchObject({ totalItems: 3, items: { data: [{ id: 'i4' }, items[1]] } });
  });
});
