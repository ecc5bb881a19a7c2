import { makeStore } from '../makeStore';
import { endSession } from '../session';
import { apiClient } from './apiClient';
import { apiCommand } from './apiCommand';
import { apiQuery, type QueryDescriptor } from './apiQuery';
import { idOf } from '../../../dev/backend/world/ids';

type Ending = { accept: (data?: unknown) => void; refuse: () => void };

const [me, ann] = [idOf('member', 'me'), idOf('member', 'ann')];
const [group, post] = [idOf('group', 'g'), idOf('post', 'p')];

/** A member's store, and the server's side: what has arrived, by address, and how each request ends. */
function meet() {
  const arrived: [address: string | undefined, ending: Ending][] = [];
  jest.spyOn(apiClient, 'request').mockImplementation(
    ({ url }) =>
      new Promise((resolve, reject) => {
        const accept = (data: unknown = {}) => resolve({ data: { data } });
        arrived.push([url, { accept, refuse: () => reject(new Error('500')) }]);
      }),
  );
  const { dispatch } = makeStore();
  dispatch({ type: 'AUTH/SET_USER', payload: { id: me, name: 'Me' } });

  const settle = () => new Promise(setImmediate);
  return {
    addresses: () => arrived.map(([address]) => address),
    end: async (place: number, how: keyof Ending, data?: unknown) => {
      arrived[place]?.[1][how](data);
      await settle();
    },
    join: () => dispatch(apiCommand('groups.join', { groupId: group })).catch(() => {}),
    redeem: () => dispatch(apiCommand('refProgram.redeem', { userIdsToRedeem: [ann] })),
    countOnIcon: () => dispatch(apiCommand('users.setBadgeNumber', { badgeNumber: 1 })),
    comment: () => {
      const contextEntity = { type: 'post', id: post, postType: 'tipRequest' };
      return dispatch(apiCommand('comments.create', { contextEntity, publisherId: me, publisherType: 'user' }));
    },
    read: async (query: QueryDescriptor) => (await dispatch(apiQuery({ query }))).data.data,
  };
}

const getGroup = (groupId: string): QueryDescriptor => ({ domain: 'groups', key: 'getGroup', params: { groupId } });
const theGroup = getGroup(group);
const allGroups: QueryDescriptor = { domain: 'groups', key: 'getSuggested' };
const referrers: QueryDescriptor = { domain: 'users', key: 'getReferrers' };
const groupsAtHome: QueryDescriptor = { domain: 'groups', key: 'getUserGroupsOrFeaturedGroups' };
const savedDeals: QueryDescriptor = { domain: 'posts', key: 'getPosts', params: { savedByUser: true } };
const tips: QueryDescriptor = { domain: 'posts', key: 'getPosts', params: { postType: 'tipRequest' } };
const ownGroups: QueryDescriptor = { domain: 'groups', key: 'getMembered', params: { userId: me } };

test.each<[string, QueryDescriptor, unknown, 'join' | 'redeem']>([
  ['what was asked for', theGroup, {}, 'join'],
  ['what names it', allGroups, [{ id: group }], 'join'],
  ['what names it by another word than the step', referrers, [{ id: ann }], 'redeem'],
  ['what it comes to', ownGroups, [], 'join'],
  ['what it comes to, and names nobody', groupsAtHome, [], 'join'],
  ['what it comes to by one of its filters', savedDeals, [], 'join'],
])('no answer from before a step undoes it: %s', async (_, query, before, step) => {
  for (const isReadFirst of [true, false]) {
    const server = meet();
    if (!isReadFirst) void server[step]();
    const answer = server.read(query);
    if (isReadFirst) void server[step]();
    const place = isReadFirst ? 0 : 1;
    await server.end(place, 'accept', before);
    expect(server.addresses()).toHaveLength(2);
    await server.end(1 - place, 'accept');
    expect(server.addresses()[2]).toBe(server.addresses()[place]);
    await server.end(2, 'accept', 'after');
    expect(await answer).toEqual('after');
  }
});

test('an answer counts as it is when it tells of something else, or the step has failed', async () => {
  const server = meet();
  const answers = [server.read(getGroup('other')), server.read(theGroup)];
  void server.join();
  await server.end(0, 'accept', 'other');
  expect(await answers[0]).toEqual('other');
  await server.end(1, 'accept', 'before');
  await server.end(2, 'refuse');
  expect(await answers[1]).toEqual('before');
  expect(server.addresses()).toHaveLength(3);
});

test.each<[string, QueryDescriptor, unknown, 'countOnIcon' | 'comment']>([
  ['what the app does by itself', ownGroups, 'own', 'countOnIcon'],
  ['a comment, by which no group comes to the member', ownGroups, 'own', 'comment'],
  ['a comment, where its writer is named', theGroup, { lastMembers: [{ id: me }] }, 'comment'],
  ['a comment, where posts of the same type are asked for', tips, [], 'comment'],
])('no answer waits for %s', async (_, query, told, step) => {
  const server = meet();
  const answer = server.read(query);
  void server[step]();
  await server.end(0, 'accept', told);
  expect(await answer).toEqual(told);
});

test('a step that hangs keeps nobody waiting for long, and counts once it is taken', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const server = meet();
  const answers = [server.read(theGroup), server.read(theGroup)];
  void server.join();
  await server.end(0, 'accept', 'before');
  jest.runAllTimers();
  expect(await answers[0]).toEqual('before');
  await server.end(2, 'accept');
  await server.end(1, 'accept', 'before');
  await server.end(3, 'accept', 'after');
  expect(await answers[1]).toEqual('after');
  jest.useRealTimers();
});

test('nothing is asked for anew once the member has signed out', async () => {
  const server = meet();
  const answer = server.read(theGroup);
  void server.join();
  await server.end(0, 'accept', 'before');
  endSession();
  const refusal = expect(answer).rejects.toThrow('signed out');
  await server.end(1, 'accept');
  await refusal;
  expect(server.addresses()).toHaveLength(2);
});
