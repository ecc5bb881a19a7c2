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
    requests: { data: [ann] },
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
    ['stays when the request fails otherwise', new Error('500'), 2, false, 1, 1, 0],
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

it.each([
  [approveFriendRequest, 'friendships.approve', 1, true],
  [declineFriendRequest, 'friendships.unfriend', 0, false],
])('an answered request leaves the list, and a failure is told', async (respond, command, status, isApproved) => {
  for (const answers of [{ [command]: {} }, {}]) {
    events.mockClear();
    alert.mockClear();
    const { store, statusesOfAnn } = load(answers);
    await store.dispatch(respond({ userId: 'ann', name: 'Ann' }));
    await store.dispatch(respond({ userId: 'cem' }));
    expect(statusesOfAnn()).toEqual([status, status, status]);
    expect(store.getState().friendships).toMatchObject({
      requests: { data: [] },
      friendRequestsNumber: 3,
      unseenFriendRequestsNumber: 0,
    });
    expect(events.mock.calls[0]?.[1]).toEqual(
      command in answers ? { requestorId: 'ann', requestorName: 'Ann', isApproved } : undefined,
    );
    expect(alert).toHaveBeenCalledTimes(command in answers ? 0 : 2);
  }
});
