import { get } from '@/core/collections';
import type { PostRecord, SharedEntity } from '@/core/records/post';

import type { StoreAction } from '../actionTypes';
import { getEntity } from '../entityTable';
import { makeStore } from '../makeStore';
import { handleNormalizedData } from '../normalisation/handleNormalizedData';
import type { AppStore } from '../publishedStore';

const ann = { id: 'ann', name: 'Ann' };
const me = { id: 'me', name: 'Me' };

const thanked = { id: 'thanked', actor: ann, likes: 1, likers: [ann], contextCountryCode: ['US'] };
const event = { id: 'event', name: 'Picnic', userRSVP: 0 };
const page = { id: 'page', name: 'Bakery', totalFollowed: 3 };
const sharing = (id: string, sharedEntity: SharedEntity): PostRecord => ({ id, likes: 5, sharedEntity });
const whole = [
  thanked,
  sharing('sharesPost', { entityType: 'post', entityId: 'thanked', entity: { post: thanked } }),
  sharing('sharesEvent', { entityType: 'event', entityId: 'event', entity: event }),
  sharing('sharesEventToo', { entityType: 'event', entityId: 'event', entity: event }),
  sharing('sharesPage', { entityType: 'page', entityId: 'page', entity: { page } }),
  { id: 'other', likes: 7 },
  { id: 'recommends', likes: 3, payload: { templateData: { reviewId: 'review' } } },
];

/** Every post stands in the table, on a board that holds whole records, and on its own page. */
function loadPosts() {
  const store = makeStore();
  handleNormalizedData({ data: whole, normalizedSchema: 'FEED', dispatch: store.dispatch });
  const query = {};
  const payload = { reducerStatePath: 'results', query, options: {}, data: whole };
  store.dispatch({ type: 'API_QUERY_REQUEST', payload });
  store.dispatch({ type: 'API_QUERY_SUCCESS', payload });
  for (const post of whole) store.dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: post.id, post } });
  return store;
}

const inTable = (id: string) => `posts.byId.parts.${id.slice(-2)}.${id}`;

const copiesOfPost = [
  inTable('thanked'),
  'results.data.0',
  'results.data.1.sharedEntity.entity.post',
  'postPage.thanked.post',
  'postPage.sharesPost.post.sharedEntity.entity.post',
];
const copiesOfEvent = [
  `${inTable('sharesEvent')}.sharedEntity.entity`,
  `${inTable('sharesEventToo')}.sharedEntity.entity`,
  'results.data.2.sharedEntity.entity',
  'results.data.3.sharedEntity.entity',
  'postPage.sharesEvent.post.sharedEntity.entity',
];
const copiesOfPage = [
  `${inTable('sharesPage')}.sharedEntity.entity.page`,
  'results.data.4.sharedEntity.entity.page',
  'postPage.sharesPage.post.sharedEntity.entity.page',
];

const like = (liked: boolean): StoreAction => ({ type: 'LIKE_POST', payload: { postId: 'thanked', liked, actor: me } });
const save = { entityId: 'thanked', entityType: 'post', saved: true, actor: me };
const edit = { id: 'thanked', payload: { text: 'new' }, link: null, mentionsList: [], tags: ['food'] };
const edited = { payload: { text: 'new' }, link: null, mentions: [], tags: ['food'], edited: true };

const changes: [string, string[], StoreAction[], object][] = [
  ['a thanks', copiesOfPost, [like(true)], { liked: true, likes: 2, likers: [me, ann] }],
  ['a thanks taken back', copiesOfPost, [like(true), like(false)], { liked: false, likes: 1, likers: [ann] }],
  [
    'a thanks for a review',
    [inTable('recommends'), 'results.data.6', 'postPage.recommends.post'],
    [{ type: 'LIKE_POST', payload: { postId: 'review', liked: true, actor: me } }],
    { liked: true, likes: 4 },
  ],
  ['a save', copiesOfPost, [{ type: 'SAVE', payload: save }], { saved: true, saves: 1 }],
  ['an edit', copiesOfPost, [{ type: 'UPDATE_POST', payload: edit }], { ...edited, contextCountryCode: ['US'] }],
  [
    'an edit that opens the post to all countries',
    copiesOfPost,
    [{ type: 'UPDATE_POST', payload: { ...edit, contextCountryCode: [] } }],
    { ...edited, contextCountryCode: [] },
  ],
  ['a boost', copiesOfPost, [{ type: 'BOOST_UP', payload: { postId: 'thanked' } }], { cq: 10 }],
  [
    'a friend request to the author',
    copiesOfPost,
    [{ type: 'UPDATE_FRIENDSHIP_STATUS', payload: { postId: 'thanked', friendshipStatus: 2 } }],
    { actor: { ...ann, friendshipStatus: 2 } },
  ],
  [
    'a friendship that began elsewhere',
    [inTable('thanked'), 'postPage.thanked.post'],
    [{ type: 'UPDATE_FRIEND_STATUS', payload: { userId: 'ann', friendshipStatus: 1 } }],
    { actor: { ...ann, friendshipStatus: 1 } },
  ],
  [
    'an answer to an event',
    copiesOfEvent,
    [{ type: 'EVENT_SET_RSVP', payload: { eventId: 'event', rsvpStatus: 1, rsvpCounts: { yes: 4 } } }],
    { name: 'Picnic', userRSVP: 1, rsvpCounts: { yes: 4 } },
  ],
  [
    "a page's change",
    copiesOfPage,
    [
      {
        type: 'PAGES/PATCH_PAGE',
        payload: {
          pageId: 'page',
          patch: copy => ({ totalFollowed: (copy.page.totalFollowed ?? 0) + 1 }),
        },
      },
    ],
    { name: 'Bakery', totalFollowed: 4 },
  ],
];

it.each(changes)('%s reaches every loaded copy and nothing else', (_, copies, actions, expected) => {
  const store = loadPosts();
  const before = store.getState();
  actions.forEach(store.dispatch);
  const after = store.getState();

  for (const path of copies) expect([path, get(after, path)]).toEqual([path, expect.objectContaining(expected)]);
  for (const path of [inTable('other'), 'results.data.5', 'postPage.other', 'posts.holders', 'newsFeed', 'comments']) {
    expect([path, get(after, path) === get(before, path)]).toEqual([path, true]);
  }
  expect(get(after, 'results.data.1.likes')).toBe(5);
});

it('changes nothing for a post that is not loaded', () => {
  const store = loadPosts();
  const before = store.getState();
  store.dispatch({ type: 'LIKE_POST', payload: { postId: 'unknown', liked: true, actor: me } });
  expect(store.getState()).toBe(before);
});

describe('the table of posts', () => {
  const postOf = (store: AppStore, id: string) => getEntity(store.getState().posts.byId, id);

  const load = (...posts: { id: string }[]) => {
    const store = makeStore();
    for (const post of posts) {
      store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { posts: { [post.id]: post } } } });
    }
    return store;
  };

  it('merges a post that comes again, and replaces its lists whole', () => {
    const stored = { id: 'p', payload: { text: 'a', title: 'b' }, likers: [ann, me], mentions: [{}] };
    const store = load(stored, { id: 'p', payload: { text: 'c' }, likers: [me] } as { id: string });
    expect(postOf(store, 'p')).toEqual({ id: 'p', payload: { text: 'c', title: 'b' }, likers: [me], mentions: [] });
  });

  it('keeps a merged post in step under both of its ids', () => {
    const store = load({ id: 'p', mergedId: 'm' } as { id: string });
    store.dispatch({ type: 'LIKE_POST', payload: { postId: 'p', liked: true, actor: me } });
    expect(postOf(store, 'p')).toMatchObject({ id: 'p', liked: true, likes: 1 });
    expect(postOf(store, 'm')).toEqual(postOf(store, 'p'));
  });

  it('shows a post that presents an entity as saved with it', () => {
    const store = load({ id: 'p', payload: { templateData: { entity: { id: 'list' } } } } as { id: string });
    const payload = { entityId: 'list', entityType: 'list', saved: true, actor: me };
    store.dispatch({ type: 'SAVE', payload });
    const saved = { saves: 1, savers: [me] };
    expect(postOf(store, 'p')).toMatchObject({
      ...saved,
      saved: true,
      payload: { templateData: { entity: { ...saved, isSaved: true } } },
    });
  });

  const sharedEvent: SharedEntity = { entityType: 'event', entityId: 'event', entity: event };
  const sharedPost: SharedEntity = { entityType: 'post', entityId: 'thanked', entity: { post: thanked } };
  const both = { highlighted: true, sharedEntity: { highlighted: true } };

  it.each([
    ['the post itself', sharedEvent, 'post', 'p', { highlighted: true }],
    ['an event that it shares', sharedEvent, 'event', 'event', both],
    ['a post that it shares', sharedPost, 'post', 'thanked', both],
  ])('marks a highlight of %s, once', (_, sharedEntity, entityType, entityId, expected) => {
    const post = sharing('p', sharedEntity);
    const store = load(post);
    store.dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: 'p', post } });
    const payload = { groupId: 'g', entityType, entityId };
    store.dispatch({ type: 'GROUP_HIGHLIGHT_ITEM', payload });
    store.dispatch({ type: 'GROUP_HIGHLIGHT_ITEM', payload });
    expect(postOf(store, 'p')).toMatchObject(expected);
    expect(store.getState().postPage.p?.post).toMatchObject(expected);
    store.dispatch({ type: 'GROUP_DEHIGHLIGHTED_ITEM', payload });
    expect(postOf(store, 'p')).toMatchObject({ highlighted: false });
  });

  it('takes over what its own page has counted, and how its author is called now', () => {
    const post = { id: 'p', likes: 1, comments: 0, actor: me, payload: { text: 'a' } };
    const store = load(post);
    store.dispatch({ type: 'AUTH/SET_USER', payload: me });
    store.dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: 'p', post: { ...post, likes: 4, comments: 2 } } });
    store.dispatch({ type: 'PROFILE_UPDATE', payload: { userId: 'me', data: { user: { name: 'Mia' } } } });
    store.dispatch({ type: 'PROFILE/EDIT_IMAGE', payload: { userId: 'me', media: { thumbnail: 'new' } } });
    const expected = { likes: 4, comments: 2, actor: { name: 'Mia', media: { thumbnail: 'new' } } };
    expect(postOf(store, 'p')).toMatchObject(expected);
    expect(store.getState().postPage.p?.post).toMatchObject(expected);
  });

  it('keeps what an edit does not name', () => {
    const post = {
      id: 'p',
      payload: { text: 'a' },
      mentions: [{ entityType: 'user' }],
      tags: ['food'],
      link: { url: 'a' },
    };
    const store = load(post);
    store.dispatch({ type: 'UPDATE_POST', payload: { id: 'p', payload: { text: 'b' } } });
    expect(postOf(store, 'p')).toEqual({ ...post, payload: { text: 'b' }, edited: true });
  });

  it.each([
    ['a new date', 'UPDATE_SCHEDULED_POST' as const, 'later', 'later'],
    ['none once it is published', 'UPDATE_POST' as const, undefined, undefined],
  ])('gives an edited scheduled post %s', (_, type, scheduledDate, expected) => {
    const store = load({ id: 'p', scheduledDate: 'soon' } as { id: string });
    store.dispatch({ type, payload: { id: 'p', payload: {}, scheduledDate } });
    expect(postOf(store, 'p')?.scheduledDate).toBe(expected);
  });
});
