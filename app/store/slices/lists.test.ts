import { makeAnsweringStore } from '../../../test/answeringStore';
import { createReview } from '../actions/reviewActions';
import type { StoreAction } from '../actionTypes';

const me = { id: 'me', name: 'Me' };
const ann = { id: 'ann', name: 'Ann' };

const listWith = (votes: number[], list: object = {}) => ({
  id: 'l',
  name: 'Cafes',
  totalVotes: 10,
  items: { page: 3, hasMore: true, data: votes.map((totalVotes, idx) => ({ id: `i${idx}`, idx, totalVotes })) },
  ...list,
});

const storeWith = (list: object) => makeAnsweringStore({ lists: { byId: { l: list } } }).store;
const itemsIn = (store: ReturnType<typeof storeWith>) => store.getState().lists.byId.l?.items?.data ?? [];

describe('a vote', () => {
  it.each([
    ['moves an item up, after its equals', [5, 3, 3, 2], 'i2', true, true, ['i0:5', 'i2:4', 'i1:3', 'i3:2']],
    ['puts a new equal last', [5, 4, 3], 'i1', true, true, ['i0:5', 'i1:5', 'i2:3']],
    ['taken back leaves the item before its equals', [5, 4, 4], 'i0', false, true, ['i0:4', 'i1:4', 'i2:4']],
    ['taken back moves an item down', [5, 5, 2], 'i0', false, true, ['i1:5', 'i0:4', 'i2:2']],
    ['leaves a poll in its order', [5, 3, 3], 'i2', true, false, ['i0:5', 'i1:3', 'i2:4']],
  ])('%s', (_, votes, listItemId, voted, sortByVotes, expected) => {
    const store = storeWith(listWith(votes));
    const type = voted ? 'LIST_ITEM_VOTE' : 'LIST_ITEM_UNVOTE';
    store.dispatch({ type, payload: { listId: 'l', listItemId, voted, voter: me, sortByVotes } });
    expect(itemsIn(store).map(({ id, totalVotes }) => `${id}:${totalVotes}`)).toEqual(expected);
    expect(itemsIn(store).map(({ idx }) => idx)).toEqual(votes.map((_vote, index) => index));
    expect(store.getState().lists.byId.l).toMatchObject({ totalVotes: voted ? 11 : 9, items: { page: 3 } });
  });
});

describe('the items of a list', () => {
  const item = { id: 'new', listId: 'l', idx: 1, totalItems: 4, totalContributors: 2 };
  const totals = { totalItems: 2, totalVotes: 4, totalContributors: 1 };
  it.each<[string, StoreAction, string[], object]>([
    [
      'take a new one at its place',
      { type: 'LIST_ADDED_ITEM', payload: { listId: 'l', newItem: item } },
      ['i0', 'new', 'i1', 'i2'],
      { totalItems: 4 },
    ],
    [
      'lose a deleted one',
      { type: 'LIST_ITEM_DELETE', payload: { listId: 'l', listItemId: 'i0', data: totals } },
      ['i1', 'i2'],
      { ...totals, items: { page: 2 } },
    ],
    [
      'know the rest',
      { type: 'LIST_ITEM_DELETE', payload: { listId: 'l', listItemId: 'i9', data: totals } },
      ['i0', 'i1', 'i2'],
      { totalVotes: 10 },
    ],
  ])('%s', (_, action, expected, list) => {
    const store = storeWith(listWith([3, 2, 1]));
    store.dispatch(action);
    expect(itemsIn(store).map(({ id }) => id)).toEqual(expected);
    expect(itemsIn(store).map(({ idx }) => idx)).toEqual(expected.map((_id, index) => index));
    expect(store.getState().lists.byId.l).toMatchObject(list);
  });

  it('keep their number when one is loaded alone, and hold ids of its comments', () => {
    const store = storeWith(listWith([3, 2]));
    store.dispatch({
      type: 'LIST_ITEM_LOADED',
      payload: { id: 'i1', listId: 'l', title: 'Bar', comments: [{ id: 'c' }] },
    });
    expect(itemsIn(store)[1]).toEqual({ id: 'i1', listId: 'l', idx: 1, title: 'Bar', comments: ['c'] });
  });

  it('know what the member has given their page', () => {
    const page = { id: 'p', name: 'Bar' };
    const items = { data: [{ id: 'i0', idx: 0, page }] };
    const { store } = makeAnsweringStore({
      lists: { byId: { l: { id: 'l', items } } },
      pages: { p: { data: { page } } },
    });
    store.dispatch(createReview({ pageId: 'p', payload: { id: 'r', rating: 4 } }));
    expect(itemsIn(store)[0]?.page).toEqual({ ...page, didRate: true, reviewsCount: 1 });
  });

  it('count and list the comments on them', () => {
    const store = storeWith(listWith([3, 2]));
    const item = { id: 'i1', type: 'listitem' };
    const place = { contextEntity: item, topContextEntity: item };
    const reply = { contextEntity: { id: 'c', type: 'comment' }, topContextEntity: item };
    const pending = { tempId: 't', actor: me, text: 'Nice' };
    store.dispatch({ type: 'ADD_COMMENT_PENDING', payload: { ...place, ...pending } });
    store.dispatch({ type: 'ADD_COMMENT_SUCCESS', payload: { ...place, tempId: 't', data: { data: { id: 'c' } } } });
    store.dispatch({ type: 'ADD_COMMENT_PENDING', payload: { ...reply, ...pending } });
    expect(itemsIn(store)[1]).toMatchObject({ totalComments: 2, comments: ['c'] });
    store.dispatch({ type: 'DELETE_COMMENT', payload: { ...place, commentId: 'c', numberOfCommentsDeleted: 2 } });
    expect(itemsIn(store)[1]).toMatchObject({ totalComments: 0, comments: [] });
  });

  it('stay when the list comes again with its first ones, which are updated', () => {
    const store = storeWith(listWith([3, 2, 1]));
    const items = [{ id: 'i2', totalVotes: 4 }, { id: 'i0' }];
    store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { lists: { l: { id: 'l', name: 'Bars', items } } } } });
    expect(store.getState().lists.byId.l).toMatchObject({ name: 'Bars', items: { page: 3, hasMore: true } });
    expect(itemsIn(store)).toEqual([
      { id: 'i2', idx: 0, totalVotes: 4 },
      { id: 'i0', idx: 1, totalVotes: 3 },
      { id: 'i1', idx: 2, totalVotes: 2 },
    ]);
    const before = store.getState().lists;
    store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { lists: { l: { id: 'l', name: 'Bars', items } } } } });
    expect(store.getState().lists).toBe(before);
  });

  it('still come when the list itself comes first', () => {
    const store = storeWith({ id: 'l' });
    const payload = { reducerStatePath: 'lists.byId.l.items', query: { params: { page: 1, perPage: 50 } } };
    store.dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_REQUEST', payload });
    const list = { id: 'l', name: 'Cafes', items: [{ id: 'i0' }] };
    store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { lists: { l: list } } } });
    const data = { data: [{ id: 'i0' }, { id: 'i1' }], hasMore: true };
    store.dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_SUCCESS', payload: { ...payload, data } });
    expect(store.getState().lists.byId.l?.items).toMatchObject(data);
  });
});

it.each([
  ['list', 'l', { isSaved: true, totalSaves: 3, savers: [me, ann] }],
  ['listitem', 'i1', { isSaved: false, items: { data: [{ id: 'i0' }, { id: 'i1', isSaved: true }] } }],
])('a saved %s says so', (entityType, entityId, expected) => {
  const store = storeWith(listWith([3, 2], { isSaved: false, totalSaves: 2, savers: [ann] }));
  store.dispatch({ type: 'SAVE', payload: { entityId, entityType, saved: true, actor: me, parentId: 'l' } });
  expect(store.getState().lists.byId.l).toMatchObject(expected);
});

it('keeps the lobby’s saved lists in step', () => {
  const entryOf = (id: string) => ({ entityId: id, entityType: 'list', entity: { id, schema: 'list' } });
  const savedLists = { data: [entryOf('k')], totalCount: 1 };
  const { store } = makeAnsweringStore({ lists: { byId: { l: { id: 'l' } }, savedLists } });
  const save = { entityId: 'l', entityType: 'list', actor: me };
  store.dispatch({ type: 'SAVE', payload: { ...save, saved: true } });
  expect(store.getState().lists.savedLists).toEqual({ data: [entryOf('l'), entryOf('k')], totalCount: 2 });
  store.dispatch({ type: 'UNSAVE', payload: { ...save, saved: false } });
  expect(store.getState().lists.savedLists).toEqual(savedLists);
});

it.each([
  ['ids', ['k', 'l'], ['k']],
  ['entries', [{ entityId: 'l', entityType: 'list' }], []],
])('forgets a deleted list, in a lobby of %s too', (_, lobby, left) => {
  const { store } = makeAnsweringStore({ lists: { byId: { l: listWith([]) }, data: { data: lobby } } });
  store.dispatch({ type: 'LIST_DELETE', payload: { listId: 'l' } });
  expect(store.getState().lists).toEqual({ byId: { l: null }, data: { data: left } });
});
