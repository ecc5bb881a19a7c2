import { AxiosError, AxiosHeaders } from 'axios';

import { dialogs } from '@/platform/dialogs/dialogs';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { makeAnsweringStore } from '../../../test/answeringStore';
import { setCurrentScreenReader } from '../currentScreen';
import { approveFriendRequest, declineFriendRequest, inviteFriendRequest } from './friendshipActions';

const ann = { id: 'ann', name: 'Ann', friendshipStatus: 0 };
const ben = { id: 'ben', name: 'Ben', friendshipStatus: 0 };

const loaded = {
  friendships: {
    recommended: { data: [ann, ben] },
    requests: { data: [ann, ben] },
    friendRequestsNumber: 4,
    unseenFriendRequestsNumber: 0,
  },
  users: { results: { data: [ann, ben] } },
  profile: { ann: { data: { user: ann } } },
};

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const log = jest.spyOn(Logger, 'error').mockReturnValue(undefined);
const events = jest.fn();
for (const name of ['friendRequest', 'friendRequestResponse'] as const) {
  jest
    .spyOn(analytics.actionEvents, name)
    .mockImplementation((params: object) => ({ name, params, dispatch: () => events(name, params) }));
}
setCurrentScreenReader(() => 'PeopleTab');

beforeEach(() => jest.clearAllMocks());

function load(answers: Record<string, object> = {}) {
  const { store } = makeAnsweringStore(loaded, answers);
  const before = store.getState();
  const statusesOfAnn = () => {
    const { friendships, users, profile } = store.getState();
    // Nobody else's row is drawn again.
    expect(friendships.recommended.data?.[1]).toBe(before.friendships.recommended.data?.[1]);
    return [friendships.recommended.data?.[0], users.results?.data?.[0], profile.ann?.data].map(
      copy => copy?.friendshipStatus,
    );
  };
  return { store, statusesOfAnn };
}

const limit = { error: { code: 19 } };
const config = { headers: new AxiosHeaders() };
const refusedForLimit = new AxiosError(
  '400',
  '400',
  config,
  {},
  { data: limit, status: 400, statusText: '', headers: {}, config },
);

describe('a friend request', () => {
  it.each([
    ['is shown as sent at once', {}, 2, false, 0, 0, 1],
    ['is taken back at the limit', limit, 0, true, 0, 0, 0],
    ['is taken back when the limit comes as a failure', refusedForLimit, 0, true, 0, 1, 0],
    ['is taken back when the request fails otherwise', new Error('500'), 0, false, 1, 1, 0],
  ])('%s', async (_, answer, status, isLimitShown, alerts, logs, told) => {
    const { store, statusesOfAnn } = load({ 'friendships.invite': answer });
    const sending = store.dispatch(inviteFriendRequest({ userId: 'ann', userName: 'Ann' }));
    expect(statusesOfAnn()).toEqual([2, 2, 2]);
    const response = await sending;
    expect(response?.data).toEqual(answer instanceof Error ? undefined : answer);
    expect(statusesOfAnn()).toEqual([status, status, status]);
    expect(store.getState().general.showFriendRequestLimitModal).toBe(isLimitShown);
    expect(alert).toHaveBeenCalledTimes(alerts);
    expect(log.mock.calls.filter(([record]) => JSON.stringify(record).includes('optimisticRendering'))).toHaveLength(
      logs,
    );
    const event = ['friendRequest', expect.objectContaining({ friendId: 'ann', screenName: 'PeopleTab' })];
    expect(events.mock.calls).toEqual(told ? [event] : []);
  });
});

describe.each([
  [approveFriendRequest, 'friendships.approve', 1, true],
  [declineFriendRequest, 'friendships.unfriend', 0, false],
])('an answered request', (respond, command, status, isApproved) => {
  it.each([
    ['leaves the list', { [command]: {} }, status, ['ben'], 3, 0],
    ['is back in its place after a failure', {}, 2, ['ann', 'ben'], 4, 1],
  ])('%s', async (_, answers, shown, left, count, alerts) => {
    const { store, statusesOfAnn } = load(answers);
    const answering = store.dispatch(respond({ userId: 'ann', name: 'Ann', friendshipStatus: 2 }));
    expect(statusesOfAnn()).toEqual([status, status, status]);
    await answering;
    expect(statusesOfAnn()).toEqual([shown, shown, shown]);
    const { requests, ...counts } = store.getState().friendships;
    expect(requests.data?.map(({ id }) => id)).toEqual(left);
    expect(counts).toMatchObject({ friendRequestsNumber: count, unseenFriendRequestsNumber: 0 });
    expect(events.mock.calls.map(([, params]) => params)).toEqual(
      alerts ? [] : [{ requestorId: 'ann', requestorName: 'Ann', isApproved }],
    );
    expect(alert).toHaveBeenCalledTimes(alerts);
  });
});
