import { groups as storedGroups } from '@/core/storage/storedItems';
import { dialogs } from '@/platform/dialogs/dialogs';
import { analytics } from '@/telemetry/analytics';

import {
  createGroup,
  dehighlightEntity,
  deleteGroup,
  editGroup,
  highlightEntity,
  joinGroup,
  leaveGroup,
  setGroupLastVisit,
  setGroupsLastVisit,
} from './groupActions';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { denormalize } from '../normalisation/denormalize';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);

const me = { id: 'me', name: 'Me', email: 'a@b.c' };
const ann = { id: 'ann', name: 'Ann' };
const group = { id: 'g', name: 'Hikers', membersCount: 5, pendingCount: 1, lastMembers: [ann] };

const groupIn = (store: ReturnType<typeof makeAnsweringStore>['store']) => store.getState().groups.byId.g;

describe('the members of a group', () => {
  const asMember = { memberType: '2', lastMembers: [me, ann] };
  it.each([
    [
      'grow by who joins',
      joinGroup,
      { memberType: '4' },
      '2',
      { membersCount: 6, lastMembers: [{ id: 'me', name: 'Me' }, ann] },
    ],
    [
      'wait for approval',
      joinGroup,
      { memberType: '4' },
      '3',
      { membersCount: 5, lastMembers: [ann], memberType: '3' },
    ],
    [
      'are counted where nobody is listed',
      joinGroup,
      { lastMembers: null },
      '2',
      { membersCount: 6, lastMembers: null },
    ],
    ['shrink by who leaves', leaveGroup, asMember, undefined, { membersCount: 4, lastMembers: [ann], memberType: '4' }],
    [
      'stay when a request is withdrawn',
      leaveGroup,
      { memberType: '3' },
      undefined,
      { membersCount: 5, memberType: '4' },
    ],
  ])('%s', async (_, action, before, memberType, expected) => {
    const answer = { data: { membersCount: 99, pendingCount: 2, members: [{ memberType }] } };
    const answers = { 'groups.join': answer, 'groups.leave': answer };
    const { store } = makeAnsweringStore({ groups: { byId: { g: { ...group, ...before } } } }, answers);
    await store.dispatch(action({ groupId: 'g', user: me }));
    expect(groupIn(store)).toMatchObject({ pendingCount: 2, ...expected });
  });

  it('stay as they were when the server refuses', async () => {
    const { store } = makeAnsweringStore({ groups: { byId: { g: group } } });
    const before = store.getState().groups;
    await expect(store.dispatch(joinGroup({ groupId: 'g', user: me }))).rejects.toThrow('refused');
    expect(store.getState().groups).toBe(before);
  });
});

it("joins the lists of the member's own groups and leaves them, and changes in every list", async () => {
  const outside = { ...group, memberType: '4' };
  const loaded = {
    groups: {
      byId: { g: outside },
      myGroups: { data: ['a'] },
      homeCarousel: { data: [{ id: 'a' }] },
      memberedInTypeGroup: { data: [{ id: 'a' }] },
      suggested: { data: [outside] },
    },
    users: { hookedEntities: { data: [{ id: 'g' }] } },
    entityFeed: { g: { data: ['post'] } },
  };
  const answers = {
    'groups.join': { data: { pendingCount: 1, members: [{ memberType: '2' }] } },
    'groups.leave': { data: { pendingCount: 1 } },
    'groups.edit': { data: { name: 'Walkers' } },
    'groups.delete': {},
  };
  const { store } = makeAnsweringStore(loaded, answers);
  const idsIn = (slot?: { data?: ({ id: string } | string)[] | null }) =>
    slot?.data?.map(element => (typeof element === 'string' ? element : element.id));
  const expectOwn = (expected: string[]) => {
    const { myGroups, homeCarousel, memberedInTypeGroup } = store.getState().groups;
    expect([myGroups, homeCarousel, memberedInTypeGroup].map(idsIn)).toEqual([expected, expected, expected]);
  };
  const suggested = () => store.getState().groups.suggested?.data?.[0];

  await store.dispatch(joinGroup({ groupId: 'g', user: me }));
  expectOwn(['g', 'a']);
  expect(suggested()).toMatchObject({ memberType: '2', membersCount: 6 });

  await store.dispatch(editGroup({ groupId: 'g', name: 'Walkers' }));
  expect([suggested()?.name, store.getState().groups.homeCarousel?.data?.[0]?.name]).toEqual(['Walkers', 'Walkers']);

  await store.dispatch(leaveGroup({ groupId: 'g', user: me }));
  expectOwn(['a']);
  expect(suggested()).toMatchObject({ memberType: '4', membersCount: 5 });
  expect(store.getState()).toMatchObject({
    users: { hookedEntities: { data: [] } },
    entityFeed: { g: { data: null } },
  });

  await store.dispatch(deleteGroup({ groupId: 'g' }));
  expect(idsIn(store.getState().groups.suggested)).toEqual([]);
});

it('takes over from the answer what an edit has changed, and nothing else', async () => {
  const answers = { 'groups.edit': { data: { name: 'Walkers', tags: ['b'], membersCount: 99 } } };
  const { store } = makeAnsweringStore({ groups: { byId: { g: group } } }, answers);
  await store.dispatch(editGroup({ groupId: 'g', name: 'walkers' }));
  expect(groupIn(store)).toEqual({ ...group, name: 'Walkers', tags: ['b'] });
});

it('tells analytics of a new group, and of one that the server refused', async () => {
  const events = jest.fn();
  jest
    .spyOn(analytics.actionEvents, 'groupCreation')
    .mockImplementation(params => ({ name: '', params, dispatch: () => events(params) }));
  const answers: Record<string, object> = { 'groups.create': { data: group } };
  const { store } = makeAnsweringStore({ groups: { myGroups: { data: ['a'] } } }, answers);
  await store.dispatch(createGroup({ name: 'Hikers', mediaUrl: 'm' }));
  expect(store.getState().groups).toMatchObject({ myGroups: { data: ['g', 'a'] }, byId: { g: group } });

  answers['groups.create'] = new Error('400');
  await expect(store.dispatch(createGroup({ name: 'Hikers' }))).rejects.toThrow('400');
  expect(events.mock.calls).toEqual([
    [expect.objectContaining({ success: true, groupId: 'g', totalMembers: 5, containsMedia: true })],
    [{ success: false, failureReason: 'Error: 400' }],
  ]);
});

describe('the highlights of a group', () => {
  const settle = () => new Promise(setImmediate);
  const loaded = {
    groups: { byId: { h: { id: 'h', name: 'Hikers' } }, highlightedEntities: { g: { data: [] } } },
    events: { byId: { known: { id: 'known', name: 'Known' } } },
  };

  it.each([
    ['event', 'e', 'Picnic'],
    ['event', 'known', 'Known'],
    ['group', 'h', 'Hikers'],
    ['page', 'p', 'Picnic'],
  ])('show a %s as what it is', (entityType, entityId, name) => {
    const { store } = makeAnsweringStore(loaded);
    const entityData = { id: entityId, name: 'Picnic' };
    store.dispatch(highlightEntity({ groupId: 'g', entityId, entityType, entityData }));
    const [dataProp] = store.getState().groups.highlightedEntities.g?.data ?? [];
    const { entity } = denormalize({ dataProp, state: store.getState() });
    expect(entityType === 'page' ? dataProp?.entity : entity).toMatchObject({ id: entityId, name });

    store.dispatch(dehighlightEntity({ groupId: 'g', entityId, entityType }));
    expect(store.getState().groups.highlightedEntities.g?.data).toEqual([]);
  });

  it('are as they were when a change is refused', async () => {
    const { store } = makeAnsweringStore(loaded);
    const picnic = { groupId: 'g', entityId: 'e', entityType: 'event', entityData: { id: 'e', name: 'Picnic' } };
    alert.mockClear();
    const getShown = () => store.getState().groups.highlightedEntities.g?.data?.map(({ entityId }) => entityId);
    store.dispatch(highlightEntity(picnic));
    expect(getShown()).toEqual(['e']);
    await settle();
    expect(getShown()).toEqual([]);
    expect(alert).toHaveBeenCalledTimes(1);

    const { store: other } = makeAnsweringStore(loaded, { 'groups.highlightEntity': {} });
    other.dispatch(highlightEntity(picnic));
    other.dispatch(dehighlightEntity(picnic));
    await settle();
    expect(other.getState().groups.highlightedEntities.g?.data).toHaveLength(1);
  });

  it('stay unloaded until somebody has opened the group', () => {
    const { store, requests } = makeAnsweringStore();
    store.dispatch(highlightEntity({ groupId: 'g', entityId: 'p', entityType: 'page' }));
    expect(store.getState().groups.highlightedEntities).toEqual({});
    expect(requests).toHaveLength(1);
  });
});

it('keeps the last visit of each group, member by member', async () => {
  const ofAnn = { g: 'Thu, 01 Jan 2026 00:00:00 GMT' };
  await storedGroups.set({ byUserId: { ann: ofAnn } });
  const { store } = makeAnsweringStore({ auth: { user: me } });
  await Promise.all([
    store.dispatch(setGroupLastVisit({ groupId: 'g' })),
    store.dispatch(setGroupLastVisit({ groupId: 'h' })),
  ]);
  const today = expect.stringMatching(/^\w{3}, \d\d .* GMT$/);
  expect(store.getState().groups.visitedGroups).toEqual({ g: today, h: today });
  expect(await storedGroups.get('byUserId')).toEqual({ ann: ofAnn, me: { g: today, h: today } });

  await store.dispatch(setGroupsLastVisit('ben'));
  expect(store.getState().groups.visitedGroups).toBeUndefined();
});
