import { get } from '@/core/collections';

import type { StoreAction } from '../actionTypes';
import { makeStore } from '../makeStore';

/** A list of the given elements at each path. */
function load(lists: Record<string, unknown[]>) {
  const store = makeStore();
  for (const [reducerStatePath, data] of Object.entries(lists)) {
    const payload = { reducerStatePath, query: { params: { page: 1, perPage: 10 } } };
    store.dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_REQUEST', payload });
    store.dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_SUCCESS', payload: { ...payload, data: { data } } });
  }
  return store;
}

const paths = [
  'newsFeed',
  'communityFeed',
  'personalizedFeed',
  'entityFeed.group',
  'entityFeed.page',
  'neighborhoodFeed.group',
  'deals',
  'deals.exclusive',
  'results',
  'pages.deals.page',
  'groups.highlightedEntities.group',
  'posts.savedPosts',
  'suggestedItems.mixed.carousel',
  'themes.savedThemeItems.me.food',
  'scheduledPosts',
];

const readLists = (store: ReturnType<typeof makeStore>) =>
  Object.fromEntries(paths.map(path => [path, get(store.getState(), `${path}.data`)]));

const everywhere = Object.fromEntries(paths.map(path => [path, ['a', 'b', 'a']]));

const newPost = { id: 'new', context: { id: 'group', type: 'group' } };
const exclusive = { ...newPost, payload: { templateData: { isVardumExclusive: true } } };
const withNew = ['new', 'a', 'b', 'a'];

const gone = ['b', 'a'];
const feeds = [
  'newsFeed',
  'communityFeed',
  'personalizedFeed',
  'entityFeed.group',
  'entityFeed.page',
  'neighborhoodFeed.group',
];
const goneFrom = (lists: string[]) => Object.fromEntries(lists.map(path => [path, gone]));

it.each<[string, StoreAction, object]>([
  [
    'a new post heads the feeds of its context',
    { type: 'ADD_POST', payload: { newPost } },
    {
      newsFeed: withNew,
      communityFeed: withNew,
      personalizedFeed: withNew,
      'entityFeed.group': withNew,
      'neighborhoodFeed.group': withNew,
    },
  ],
  ['a hidden post leaves the feeds', { type: 'HIDE_POST_FROM_FEED', payload: { postId: 'a' } }, goneFrom(feeds)],
  ['a post hidden earlier leaves the feeds', { type: 'ADD_HIDDEN_POST', payload: { postId: 'a' } }, goneFrom(feeds)],
  [
    'a deleted post leaves every list',
    { type: 'DELETE_POST', payload: { postId: 'a' } },
    { ...goneFrom(paths), scheduledPosts: everywhere.scheduledPosts },
  ],
  [
    'a new scheduled post heads its list',
    { type: 'ADD_SCHEDULED_POST', payload: { newPost } },
    { scheduledPosts: withNew },
  ],
  [
    'a deleted scheduled post leaves its list',
    { type: 'DELETE_SCHEDULED_POST', payload: { postId: 'a' } },
    { scheduledPosts: gone },
  ],
])('%s', (_, action, changed) => {
  const store = load(everywhere);
  store.dispatch(action);
  expect(readLists(store)).toEqual({ ...everywhere, ...changed });
});

it('shows a new post at home, and an exclusive deal, before these lists have loaded', () => {
  const store = makeStore();
  store.dispatch({ type: 'ADD_POST', payload: { newPost: exclusive } });
  const unloaded = Object.fromEntries(paths.map(path => [path, undefined]));
  expect(readLists(store)).toEqual({ ...unloaded, newsFeed: ['new'], 'deals.exclusive': ['new'] });
});

it('takes a deleted post off a board that holds whole records', () => {
  const store = load({ results: [{ id: 'a' }, { id: 'b' }] });
  store.dispatch({ type: 'DELETE_POST', payload: { postId: 'a' } });
  expect(store.getState().results.data).toEqual([{ id: 'b' }]);
});

describe('the stories at home', () => {
  const shown = { id: 's', text: 'a', active: true };

  it.each<[string, StoreAction, unknown[] | undefined, unknown[] | undefined]>([
    [
      'take a new story first',
      { type: 'CREATE_STORY', payload: { id: 'n', data: { id: 'n' } } },
      [shown],
      [{ id: 'n' }, shown],
    ],
    [
      'take the first story',
      { type: 'CREATE_STORY', payload: { id: 'n', data: { id: 'n' } } },
      undefined,
      [{ id: 'n' }],
    ],
    [
      'show an edited one anew',
      { type: 'EDIT_STORY', payload: { id: 's', data: { text: 'b' } } },
      [shown],
      [{ ...shown, text: 'b' }],
    ],
    [
      'lose one that was switched off',
      { type: 'EDIT_STORY', payload: { id: 's', data: { active: false } } },
      [shown],
      [],
    ],
    ['lose a deleted one', { type: 'DELETE_STORY', payload: { id: 's' } }, [shown], []],
    [
      'ignore one that was never on',
      { type: 'CREATE_STORY', payload: { id: 'n', data: { active: false } } },
      undefined,
      undefined,
    ],
  ])('%s', (_, action, before, after) => {
    const store = load(before ? { stories: before } : {});
    store.dispatch(action);
    expect(store.getState().stories.data).toEqual(after);
  });
});
