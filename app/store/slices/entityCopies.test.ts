import { get } from '@/core/collections';
import type { PostRecord } from '@/core/records/post';

import { makeAnsweringStore } from '../../../test/answeringStore';
import { unfollowPage } from '../actions/pageActions';
import { saveToThemes, unsave } from '../actions/savingActions';
import type { StoreAction } from '../actionTypes';
import { getEntity } from '../entityTable';

const me = { id: 'me', name: 'Me' };
const page = { id: 'page', name: 'Bakery', saved: false, totalSaves: 7, followed: false, totalFollowed: 3 };
const other = { id: 'other', name: 'Bank', totalFollowed: 9 };
const entryOf = (entity: { id: string }, entityType = 'page') => ({ entityId: entity.id, entityType, entity });
const reference = entryOf({ id: 'list', schema: 'list' } as { id: string }, 'list');

const loaded = {
  auth: { user: me },
  pages: {
    page: { data: { page } },
    other: { data: { page: other } },
    experts: { data: [other, page] },
    owned: { data: [other] },
  },
  results: { data: [page, other] },
  suggestedItems: { mixed: { carousel: { data: [entryOf(page), entryOf(other)] } } },
  groups: { byId: { group: { id: 'group' } }, highlightedEntities: { group: { data: [reference, entryOf(page)] } } },
  themes: {
    savedThemes: [
      { tag: 'food', total: 2 },
      { tag: 'home', total: 5 },
      { tag: 'work', total: 0 },
    ],
    allThemeItems: { me: { food: { data: [entryOf(page), reference] } }, ann: { food: { data: [entryOf(other)] } } },
  },
  lists: { byId: { list: { id: 'list', isSaved: false, totalSaves: 1, savers: [{ id: 'ann' }] } } },
  events: { byId: { event: { id: 'event' } } },
};

const copies = [
  'pages.page.data.page',
  'pages.experts.data.1',
  'results.data.0',
  'suggestedItems.mixed.carousel.data.0.entity',
  'groups.highlightedEntities.group.data.1.entity',
  'themes.allThemeItems.me.food.data.0.entity',
];
const untouched = [
  'pages.other',
  'pages.owned',
  'pages.experts.data.0',
  'results.data.1',
  'groups.byId',
  'groups.highlightedEntities.group.data.0',
  'themes.allThemeItems.ann',
  'events',
  'posts',
];

const answers = {
  'themes.save': {},
  'themes.unsave': { data: { removedTags: ['food'] } },
  'pages.unfollow': {},
};

const saving = { entityId: 'page', entityType: 'page', actor: me };

it('changes every loaded copy of a page, and copies nothing else', async () => {
  const { store } = makeAnsweringStore(loaded, answers);
  const before = store.getState();
  const expectCopies = (expected: object) => {
    for (const path of copies)
      expect([path, get(store.getState(), path)]).toEqual([path, expect.objectContaining(expected)]);
    for (const path of untouched)
      expect([path, get(store.getState(), path) === get(before, path)]).toEqual([path, true]);
  };

  await store.dispatch(saveToThemes({ ...saving, themes: ['food', 'work'] }));
  expectCopies({ saved: true, totalSaves: '8', followed: true, totalFollowed: 4 });
  expect(store.getState().themes.savedThemes.map(({ total }) => total)).toEqual([3, 5, 1]);

  // A page that is followed already gets no second follower.
  await store.dispatch(saveToThemes({ ...saving, themes: ['food'] }));
  expectCopies({ totalSaves: '8', totalFollowed: 4 });

  await store.dispatch(unsave(saving));
  expectCopies({ saved: false, totalSaves: '7', followed: true, totalFollowed: 4 });
  expect(store.getState().themes.savedThemes.map(({ total }) => total)).toEqual([3, 5, 1]);

  await store.dispatch(unfollowPage({ pageId: 'page' }));
  expectCopies({ followed: false, totalFollowed: 3 });
});

const joining = { member: me, addMember: true, patch: { memberType: '2' } };

it.each<[string, StoreAction, object]>([
  ['events', { type: 'EVENT_EDIT', payload: { eventId: 'e', patch: { name: 'New' } } }, { name: 'New' }],
  ['groups', { type: 'GROUP_EDIT', payload: { groupId: 'e', patch: { name: 'New' } } }, { name: 'New' }],
  [
    'groups',
    { type: 'GROUP_JOIN_OR_LEAVE', payload: { groupId: 'e', ...joining } },
    { memberType: '2', membersCount: 3 },
  ],
  ['lists', { type: 'LIST_UPDATE', payload: { listId: 'e', delta: { name: 'New' } } }, { name: 'New' }],
])('changes %s in their table and lists, and in the posts that share them (%j)', (slice, action, expected) => {
  const entity = { id: 'e', name: 'Old', membersCount: 2 };
  const post = { id: 'p', sharedEntity: { entityId: 'e', entity } };
  const list = { data: [entryOf(entity)] };
  const state = { byId: { e: entity }, data: list, others: list };
  const { store } = makeAnsweringStore({ [slice]: state, results: { data: [post] } });
  store.dispatch(action);
  const changed = { ...entity, ...expected };
  expect(get(store.getState(), [slice, 'byId', 'e'])).toEqual(changed);
  for (const name of ['data', 'others'])
    expect(get(store.getState(), [slice, name, 'data', '0', 'entity'])).toEqual(changed);
  expect(get(store.getState(), 'results.data.0.sharedEntity.entity')).toEqual(changed);

  const { store: empty } = makeAnsweringStore();
  const before = empty.getState();
  empty.dispatch(action);
  expect(empty.getState()).toBe(before);
});

it.each<StoreAction>([
  { type: 'EVENT_DELETE', payload: { eventId: 'e' } },
  { type: 'GROUP_DELETE', payload: { groupId: 'e' } },
  { type: 'LIST_DELETE', payload: { listId: 'e' } },
  { type: 'PAGES/DELETE_PAGE', payload: { pageId: 'e' } },
])('shows what was deleted nowhere ($type)', action => {
  const entity = { id: 'e', name: 'Old' };
  const { store } = makeAnsweringStore({
    suggestedItems: { mixed: { carousel: { data: [entryOf(entity), entryOf(other)] } } },
    themes: { allThemeItems: { me: { food: { data: [entryOf(entity)] } } } },
    search: { searchStack: { main: { results: [{ objectID: 'e' }, { objectID: 'other' }] } } },
    groups: { highlightedEntities: { g: { data: [entryOf(entity), entryOf(other)] } } },
  });
  const post: PostRecord = { id: 'p', sharedEntity: { entityId: 'e', entityType: 'event', entity } };
  store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { posts: { p: post } } } });
  store.dispatch(action);

  const { posts, suggestedItems, themes, search, groups } = store.getState();
  expect(getEntity(posts.byId, 'p')?.sharedEntity).toEqual({ entityId: 'e', entityType: 'event' });
  expect(suggestedItems.mixed?.carousel?.data).toEqual([entryOf(other)]);
  expect(get(themes, 'allThemeItems.me.food.data')).toEqual([]);
  expect(get(search, 'searchStack.main.results')).toEqual([{ objectID: 'other' }]);
  expect(groups.highlightedEntities.g?.data).toEqual([entryOf(other)]);
});
