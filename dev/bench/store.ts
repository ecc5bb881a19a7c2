import type { ActorRecord } from '@/core/records/common';
import type { PostRecord } from '@/core/records/post';
import type { StoreAction } from '@/store/actionTypes';
import { getEntity, partOf } from '@/store/entityTable';
import { rootReducer } from '@/store/rootReducer';
import type { StoreState } from '@/store/state';

import { timeByTurns, type Result } from './measure';

const actor: ActorRecord = { id: 'm1', name: 'Maya' };

const createMany = <Item>(count: number, create: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => create(index));

const byId = <Item extends { id: string }>(items: Item[]) => Object.fromEntries(items.map(item => [item.id, item]));

const posts = createMany(5000, index => ({
  id: `p${index}`,
  actor: { id: `m${index % 300}`, name: 'Noam' },
  context: { id: `g${index % 500}`, type: 'group' },
  likes: index % 7,
  liked: false,
  likers: createMany(index % 7, liker => ({ id: `m${liker + 2}` })),
  payload: { postType: 'status update', text: 'Where do you buy good bread here?', mediaGallery: [] },
}));

const groups = createMany(500, index => ({ id: `g${index}`, name: `Group ${index}`, membersCount: index }));

const idsFrom = (start: number) => createMany(50, index => `p${(start * 25 + index) % posts.length}`);

/** Feeds of groups and boards that the member has scrolled through, and carousels and profiles that were looked at. */
const slots: StoreAction[] = [
  ...createMany(100, index => {
    const query = { params: { page: 1, perPage: 50 } };
    const payload = { reducerStatePath: `entityFeed.g${index}`, query };
    return [
      { type: 'INFINITY_SCROLL/FETCH_TOP_REQUEST' as const, payload },
      { type: 'INFINITY_SCROLL/FETCH_TOP_SUCCESS' as const, payload: { ...payload, data: { data: idsFrom(index) } } },
    ];
  }).flat(),
  ...createMany(100, index => ({
    type: 'API_QUERY_SUCCESS' as const,
    payload: {
      query: {},
      reducerStatePath: index % 2 ? `suggestedItems.mixed.c${index}` : `profile.m${index}`,
      data: createMany(20, item => ({
        entityType: 'group',
        entityId: `g${item}`,
        entity: { id: `g${item}`, schema: 'group' },
      })),
    },
  })),
];

const load = (): StoreState =>
  [{ type: 'ADD_ENTITIES' as const, payload: { data: { posts: byId(posts), groups: byId(groups) } } }, ...slots].reduce(
    rootReducer,
    rootReducer(undefined, { type: 'RESET_STORE' }),
  );

/** The same change without reducers: copies only what leads from the state to the post. */
function thankByHand(state: StoreState, id: string): StoreState {
  const { parts } = state.posts.byId;
  const part = parts[partOf(id)];
  const post: PostRecord = part?.[id] ?? { id };
  const thanked = { ...post, liked: true, likes: (post.likes ?? 0) + 1, likers: [actor, ...(post.likers ?? [])] };
  const byId = { parts: { ...parts, [partOf(id)]: { ...part, [id]: thanked } } };
  return { ...state, posts: { ...state.posts, byId } };
}

/** One thanks on a post of a member who has used the app for hours: every reducer runs, one record changes. */
export function measureStore(): Result[] {
  const state = load();
  const postId = 'p2500';
  const thank: StoreAction = { type: 'LIKE_POST', payload: { postId, liked: true, actor } };
  if (!getEntity(rootReducer(state, thank).posts.byId, postId)?.liked)
    throw new Error('The thanks has not reached the post.');

  const [reducers = 0, byHand = 0] = timeByTurns([() => rootReducer(state, thank), () => thankByHand(state, postId)]);
  return [
    { name: 'one thanks, against changing the record by hand', value: reducers / byHand, limit: 20, unit: 'times' },
    { name: 'one thanks', value: reducers, limit: 1, unit: 'ms' },
  ];
}
