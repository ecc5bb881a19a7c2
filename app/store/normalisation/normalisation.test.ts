import { i18n } from '@/i18n/i18n';
import { Logger } from '@/telemetry/log/Logger';

import { getEntity } from '../entityTable';
import { makeStore } from '../makeStore';
import { constructDenormalizedData, denormalize } from './denormalize';
import { handleNormalizedData } from './handleNormalizedData';
import { appendInfiniteScrollPropsToPostWithItems, getUpdatedVotesForItem } from './listItems';
import { pluralTranslateWithZero } from './pluralTranslateWithZero';
import type { SchemaKey } from './schemas';

const list = { id: 'l1', name: 'Parks' };
const shared = { id: 'p2', payload: { text: 'First' } };
const page = { id: 'pg1', name: 'Bakery' };

const share = (id: string, entityType: string, entityId: string, entity: object, highlighted?: boolean) => ({
  id,
  sharedEntity: { entityType, entityId, entity, highlighted },
});

/** Normalises an answer's list: what a slot then keeps, and the state whose tables hold the entities. */
function load(data: unknown[], normalizedSchema?: SchemaKey) {
  const store = makeStore();
  const slot = handleNormalizedData({ data, normalizedSchema, dispatch: store.dispatch });
  return { slot, state: store.getState() };
}

const display = (dataProp: unknown, state: ReturnType<typeof load>['state']) =>
  constructDenormalizedData(denormalize({ dataProp, state }));

describe('entities', () => {
  it('live once each, and come back as they were sent', () => {
    const feed = [
      share('p1', 'list', 'l1', list, true),
      share('p3', 'post', 'p2', { post: shared, note: 'Look' }),
      share('p4', 'post', 'p2', { post: shared }),
      share('p5', 'page', 'pg1', page),
    ];
    const { slot, state } = load(feed, 'FEED');
    expect(slot).toEqual(['p1', 'p3', 'p4', 'p5']);
    expect(getEntity(state.posts.byId, 'p2')).toMatchObject(shared);
    expect(state.lists.byId).toEqual({ l1: list });
    expect(feed.map(({ id }) => display(id, state))).toMatchObject(feed);
  });

  it.each<[SchemaKey, object, object]>([
    ['LISTS', list, list],
    [
      'MIXED_TYPE_ENTITIES',
      { entityType: 'list', entityId: 'l1', entity: list },
      { entityType: 'list', entityId: 'l1', entity: list },
    ],
    ['MIXED_TYPE_ENTITIES', { entityType: 'page', entity: page }, { entityType: 'page', entity: page }],
    ['MIXED_TYPE_ENTITIES', { ...page, entityType: 'page' }, { ...page, entityType: 'page' }],
  ])('come back from a slot of %s', (schema, element, expected) => {
    const { slot, state } = load([element], schema);
    expect(Array.isArray(slot) && display(slot[0], state)).toEqual(expected);
  });

  it('without an id are left out and logged, the others stay', () => {
    const log = jest.spyOn(Logger, 'error').mockImplementation();
    const nameless = { payload: { text: 'Who am I?' } };
    const feed = [nameless, { id: 7 }, null, shared, share('p1', 'post', 'p9', { post: nameless })];
    const { slot, state } = load(feed, 'FEED');
    expect(slot).toEqual(['p2', 'p1']);
    expect(getEntity(state.posts.byId, 'p2')).toMatchObject(shared);
    expect(log).toHaveBeenCalledWith(expect.objectContaining({ leftOut: 3 }));

    const entry = { entityType: 'list', entityId: 'l1' };
    const mixed = load(
      [
        { ...entry, entity: { name: 'Parks' } },
        { ...entry, entity: list },
      ],
      'MIXED_TYPE_ENTITIES',
    );
    expect(mixed.slot).toEqual([{ ...entry, entity: { id: 'l1', schema: 'list' } }]);
  });

  it('are reached through notifications', () => {
    const relatedEntity = { entityType: 'list', entityId: 'l1', entity: list };
    const { slot, state } = load([{ id: 'n1', relatedEntity }], 'NOTIFICATIONS');
    expect(slot).toEqual([{ id: 'n1', relatedEntity: { ...relatedEntity, entity: { id: 'l1', schema: 'list' } } }]);
    expect(denormalize({ dataProp: { id: 'l1', schema: 'list' }, state })).toEqual({ entity: list });
  });

  it('carry what they share in mixed lists too', () => {
    const post = share('p1', 'list', 'l1', list);
    const { state } = load([post], 'FEED');
    const dataProp = { entityType: 'post', entityId: 'p1', entity: { id: 'p1', schema: 'post' } };
    expect(denormalize({ dataProp, state })).toMatchObject({ entityType: 'post', sharedEntity: list });
  });

  it('stay as they came without a schema, and an id of nothing stays a text', () => {
    const { slot, state } = load([list]);
    expect(slot).toEqual([list]);
    expect(state.lists.byId).toEqual({});
    expect(denormalize({ dataProp: 'l1', state })).toEqual({ entity: 'l1' });
  });
});

describe("a list's items", () => {
  const [maya, noam] = [{ id: 'm1' }, { id: 'm2' }];

  it.each([
    [{ totalVotes: 1, voters: [noam] }, true, { voted: true, totalVotes: 2, voters: [maya, noam] }],
    [{ totalVotes: 2, voters: [maya, noam] }, false, { voted: false, totalVotes: 1, voters: [noam] }],
    [{ totalVotes: 2 }, false, { voted: false, totalVotes: 1 }],
  ])('count the votes of %j', (item, voted, expected) => {
    expect(getUpdatedVotesForItem({ item: { id: 'i1', ...item }, voted, voter: maya })).toEqual({
      id: 'i1',
      ...expected,
    });
  });

  it('become the first page of the list that a post shares', () => {
    const sharing = { entityType: 'list', entityId: 'l1', entity: { ...list, totalItems: 3 } } as const;
    const post = { id: 'p1', sharedEntity: sharing };
    const { sharedEntity } = appendInfiniteScrollPropsToPostWithItems({ post, data: [{ id: 'i1' }] });
    expect(sharedEntity?.entity).toMatchObject({
      name: 'Parks',
      items: { data: [{ id: 'i1' }], hasMore: true, page: 1 },
    });
  });
});

it('reads a text of its own for some counts', () => {
  const texts = [0, 2].map(count => pluralTranslateWithZero(count, 'profile.profile_relationship.1', i18n));
  expect(texts).toEqual(['In relationship', 'In relationship +2']);
});
