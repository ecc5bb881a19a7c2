import { setTimeout as sleep } from 'node:timers/promises';

import { appConfig } from '@/core/config/appConfig';
import * as storedItems from '@/core/storage/storedItems';
import { userTypes } from '@/core/vocabulary/members';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { permissions } from '@/platform/permissions/permissions';
import { push } from '@/platform/push/push';
import { ErrorModal } from '@/store/ErrorModal';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';
import { analytics, startAnalytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { changedPassword } from './changedPassword';
import { chatService } from './chat/chatService';
import { impersonate } from './impersonation';
import { refreshUserData, setUser } from './memberState';
import { pushService } from './pushService';
import { updatePushNotificationStatus } from './pushStatus';
import { signIn } from './signIn';
import { logout } from './signOut';
import { signUp } from './signUp';
import type { Backend } from '../../../dev/backend/server';
import { startForTests } from '../../../dev/backend/startForTests';
import { memberId } from '../../../dev/backend/world/members';
import { navigationService } from '../navigation/navigationService';

jest.mock('@/platform/hostedChat/hostedChat', () => jest.requireActual('../../../dev/backend/chat/clientForTests'));

let backend: Backend;
let store: AppStore;
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(Logger, 'error').mockReturnValue(undefined);

beforeAll(async () => {
  backend = await startForTests();
  appConfig.providers.mixpanel.fireEvents = true;
  startAnalytics({ getToken: () => undefined });
});
afterAll(() => backend.close());

beforeEach(async () => {
  navigate.mockClear();
  store = makeStore();
  publishStore(store);
  await Promise.all(Object.values(storedItems).map(item => item.remove()));
});
afterEach(async () => {
  store.dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
  await chatService.resetUser();
});

type Failure = { response?: { data?: { error?: { code?: number } } } };
const codeOf = (err: unknown) => (err as Failure | undefined)?.response?.data?.error?.code;

/** Resolves with the error code that the form is told, if any. */
async function signInAs(name: string, password = 'welcome1') {
  let failure: unknown;
  const onError = (err: unknown) => (failure = err);
  await store.dispatch(signIn({ method: 'email', params: { email: `${name}@example.com`, password }, onError }));
  return codeOf(failure);
}

const getMemberId = () => store.getState().auth.user?.id;
const openedScreens = () => navigate.mock.calls.map(([name]) => name);
const requestsTo = (path: string) => backend.received.filter(request => request.path === `/v1${path}`);

/** Who gets this device's pushes, as the server and the push service know it. */
const getPushReceiver = async () => ({
  server: backend.world.accounts.deviceTokens.get((await pushService.getPushToken()) ?? ''),
  service: backend.deviceCalls.findLast(({ operation }) => operation === 'setUserId')?.arguments[0],
});

const whatIsStored = async () =>
  Object.fromEntries(
    await Promise.all(Object.entries(storedItems).map(async ([name, item]) => [name, await item.get()] as const)),
  );

describe('signing in', () => {
  it('puts the member into the store, on the device and into the members’ area', async () => {
    await signInAs('maya');
    const maya = memberId('maya');
    expect(store.getState()).toMatchObject({
      auth: { user: { id: maya, name: 'Maya Levi', community: { cityName: 'Berlin' } }, appSettings: { loaded: true } },
      notifications: { unseenNotifications: 5 },
      friendships: { friendRequestsNumber: 3 },
    });
    expect(await storedItems.user.get()).toMatchObject({ id: maya, token: store.getState().auth.user?.token });
    expect(openedScreens()).toEqual([screenGroupNames.SIGNED_IN]);
  });

  it('works on a phone that stores nothing more and has lost the flags', async () => {
    jest.spyOn(storedItems.flags, 'get').mockRejectedValueOnce(new Error('The disk is damaged'));
    const write = jest.spyOn(deviceStore, 'set').mockRejectedValue(new Error('The disk is full'));
    await signInAs('maya');
    expect(store.getState()).toMatchObject({ notifications: { unseenNotifications: 5 } });
    expect(openedScreens()).toEqual([screenGroupNames.SIGNED_IN]);
    write.mockRestore();
  });

  it('with a wrong password changes nothing', async () => {
    expect(await signInAs('maya', 'wrong')).toBe(9);
    expect(getMemberId()).toBeUndefined();
    expect(await storedItems.user.get()).toBeNull();
    expect(openedScreens()).toEqual([]);
  });

  it('before the sign-up is finished only leads back to it', async () => {
    backend.world.members.get(memberId('noa'))!.isNew = true;
    const onUnregisteredUserSignIn = jest.fn();
    const params = { email: 'noa@example.com', password: 'welcome1' };
    await store.dispatch(signIn({ method: 'email', params, onUnregisteredUserSignIn }));
    expect(onUnregisteredUserSignIn).toHaveBeenCalledWith({ user: expect.objectContaining({ id: memberId('noa') }) });
    expect(getMemberId()).toBe(memberId('noa'));
    expect(await storedItems.user.get()).toBeNull();
  });
});

describe('on a line that has gone silent', () => {
  it('lets the member in with what the sign-in has told', async () => {
    backend.trouble({ path: '/v1/flow/init', delay: 4000, times: 1 });
    await signInAs('maya');
    expect(openedScreens()).toEqual([screenGroupNames.SIGNED_IN]);
  });

  it('signs nobody in who has given up', async () => {
    const controller = new AbortController();
    const params = { email: 'maya@example.com', password: 'welcome1' };
    const answer = store.dispatch(signIn({ method: 'email', params, signal: controller.signal }));
    controller.abort();
    await answer;
    expect([getMemberId(), openedScreens()]).toEqual([undefined, []]);
  });
});

describe('signing up', () => {
  const newcomer = { email: 'zoe@example.com', password: 'secret12', firstName: 'Zoe', lastName: 'Adler' };

  it('keeps the whole record on the device, so that the next start goes on', async () => {
    const onNewUserSignUp = jest.fn();
    await store.dispatch(signUp({ method: 'email', params: newcomer, onNewUserSignUp }));
    expect(onNewUserSignUp).toHaveBeenCalledTimes(1);
    expect(await storedItems.misc.isNewUser()).toBe(true);
    expect(await storedItems.user.get()).toMatchObject({ id: getMemberId(), isEmailVerified: false });
    expect(store.getState().auth.user).not.toHaveProperty('isEmailVerified');
    expect(openedScreens()).toEqual([]);
  });

  it('tells the form which error the server has found', async () => {
    const onError = jest.fn();
    const params = { ...newcomer, email: 'maya@example.com' };
    await store.dispatch(signUp({ method: 'email', params, onError }));
    expect(codeOf(onError.mock.calls[0][0])).toBe(12);
  });

  it('signs in whoever has an account', async () => {
    await store.dispatch(signUp({ method: 'facebook', params: { accessToken: 'social-network-maya' } }));
    expect(await storedItems.user.get('id')).toBe(memberId('maya'));
    expect(openedScreens()).toEqual([screenGroupNames.SIGNED_IN]);
  });
});

describe('signing out', () => {
  it.each([
    ['before the device is cleared', '/v1/auth/logout', 150],
    ['after the member has left', '/v1/flow/init', 150],
  ])('stays final when a refresh ends %s', async (_, path, delay) => {
    await signInAs('maya');
    backend.trouble({ path, delay, times: 1 });
    const refresh = store.dispatch(refreshUserData());
    await store.dispatch(logout());
    await refresh;
    expect(store.getState().auth.user).toBeNull();
    expect(await storedItems.user.get()).toBeNull();
    expect(openedScreens()).toEqual([screenGroupNames.SIGNED_IN, screenNames.Welcome]);
  });

  it('drops the answers to what the same member asked before', async () => {
    await signInAs('maya');
    backend.trouble({ path: '/v1/flow/init', delay: 400, times: 1 });
    const refresh = store.dispatch(refreshUserData());
    await store.dispatch(logout());
    await signInAs('maya');
    const { user } = store.getState().auth;
    await refresh;
    expect(store.getState().auth.user).toBe(user);
  });

  it('leaves nothing to the next member', async () => {
    await pushService.getNonRegisteredPushToken();
    await signInAs('maya');
    const maya = memberId('maya');
    expect(await getPushReceiver()).toEqual({ server: maya, service: maya });
    const rest = { id: 'x', name: 'x' };
    await Promise.all([
      storedItems.flags.set({ feedsForAdmins: true }),
      storedItems.hiddenPinnedItems.add('p1'),
      storedItems.hiddenPosts.set({ p1: true }),
      storedItems.chat.set({ c1: 'a draft' }),
      storedItems.unsentMessages.set({ m1: { id: 'm1', cid: 'c1' } }),
      storedItems.search.set({ [maya]: ['coffee'] }),
      storedItems.commentAs.set(rest),
      storedItems.misc.update({ hasViewedDeals: true, annotations: { welcome: true }, hasOpened: true }),
    ]);

    await store.dispatch(logout());
    expect((await getPushReceiver()).server).toBeUndefined();
    const { misc, groups, richTextEditorCacheFlag, ...ofTheMember } = await whatIsStored();
    expect(new Set(Object.values(ofTheMember))).toEqual(new Set([null]));
    expect(misc).toEqual({ hasViewedDeals: true, annotations: { welcome: true }, hasOpened: true });

    await signInAs('omer');
    const omer = memberId('omer');
    await chatService.init(omer);
    expect(await getPushReceiver()).toEqual({ server: omer, service: omer });
    expect(store.getState()).toMatchObject({
      auth: { user: { id: omer }, featureFlags: { feedsForAdmins: false }, hiddenPosts: {}, hiddenPinnedItems: [] },
      inbox: { client: { userID: omer } },
    });
  });

  it('doesn’t wait long for the server, and clears the device before it answers', async () => {
    await signInAs('maya');
    backend.trouble({ path: '/v1/auth/logout', delay: 7000, times: 1 });
    const start = Date.now();
    const leaving = store.dispatch(logout());
    await new Promise(resolve => setTimeout(resolve, 500));
    expect(await storedItems.user.get()).toBeNull();
    await leaving;
    expect(Date.now() - start).toBeLessThan(6500);
    expect(store.getState().auth.user).toBeNull();
  }, 15_000);

  it('happens once when several requests find that the session has lapsed', async () => {
    await signInAs('maya');
    backend.world.sessions.clear();
    const before = requestsTo('/auth/logout').length;
    await Promise.all([store.dispatch(refreshUserData()), store.dispatch(refreshUserData())]);
    expect(store.getState().auth.user).toBeNull();
    expect(requestsTo('/auth/logout')).toHaveLength(before + 1);
  });
});

describe('a link for a forgotten password', () => {
  const showAlert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);

  const useLink = async (token: string, signal?: AbortSignal) => {
    const onError = jest.fn();
    await store.dispatch(changedPassword({ token, newPassword: 'new-secret', signal, onError }));
    return onError.mock.calls.length;
  };

  it('that is no longer valid leaves the signed-in member alone', async () => {
    await signInAs('maya');
    const { user } = store.getState().auth;
    expect(await useLink('reset-expired')).toBe(1);
    expect(store.getState().auth.user).toEqual(user);
    expect(await storedItems.user.get('token')).toBe(user?.token);
  });

  it('counts once the server has taken the new password, even if the session doesn’t open', async () => {
    const omer = memberId('omer');
    backend.world.sessions.set(`reset-${omer}`, omer);
    backend.trouble({ path: '/v1/flow/init', delay: 2500, times: 1 });
    expect(await useLink(`reset-${omer}`)).toBe(0);
    expect(openedScreens().at(-1)).toBe(screenNames.SignIn);
    expect(showAlert.mock.lastCall).toEqual(['Change Password', expect.stringContaining('updated')]);
    expect(store.getState().auth.user).toBeNull();

    await signInAs('maya');
    await sleep(1000); // the session would open now
    expect(getMemberId()).toBe(memberId('maya'));
    expect(await signInAs('omer', 'new-secret')).toBeUndefined();
  });

  it('speaks for its own member alone, and moves nobody who has gone on meanwhile', async () => {
    await signInAs('maya');
    const omer = memberId('omer');
    backend.world.sessions.set(`reset-${omer}`, omer);
    backend.trouble({ path: '/v1/users/changePassword', delay: 300, times: 1 });
    const hasLeft = new AbortController();
    const change = useLink(`reset-${omer}`, hasLeft.signal);
    hasLeft.abort();
    await store.dispatch(refreshUserData());
    expect(getMemberId()).toBe(memberId('maya'));

    expect(await change).toBe(0);
    expect(backend.world.members.get(omer)?.password).toBe('new-secret');
    expect(showAlert.mock.lastCall).toEqual(['Change Password', expect.stringContaining('updated')]);
    expect([getMemberId(), openedScreens()]).toEqual([memberId('maya'), [screenGroupNames.SIGNED_IN]]);
  });

  it('moves nobody who is signed in to its own member: they sign in anew', async () => {
    await signInAs('maya');
    await storedItems.chat.set({ c1: 'a draft of Maya' });
    const omer = memberId('omer');
    backend.world.sessions.set(`reset-${omer}`, omer);
    expect(await useLink(`reset-${omer}`)).toBe(0);
    expect([getMemberId(), await storedItems.user.get(), await storedItems.chat.get()]).toEqual([
      undefined,
      null,
      null,
    ]);
    expect(openedScreens().at(-1)).toBe(screenNames.SignIn);
  });

  it('signs its member in on a phone that is nobody’s', async () => {
    const omer = memberId('omer');
    backend.world.sessions.set(`reset-${omer}`, omer);
    expect(await useLink(`reset-${omer}`)).toBe(0);
    expect(await storedItems.user.get('id')).toBe(omer);
    expect(openedScreens().at(-1)).toBe(screenGroupNames.SIGNED_IN);
  });
});

/** What analytics has heard until now. The calls go out one after the other. */
async function hearAnalytics() {
  const getCalls = () => backend.deviceCalls.filter(({ service }) => service === 'productAnalytics');
  const countEnds = () => getCalls().filter(call => call.arguments[0] === 'App Closed').length;
  const ends = countEnds();
  analytics.lifecycleEvents.appClosed().dispatch();
  while (countEnds() === ends) await sleep(5);
  return getCalls();
}

let earlierCalls = 0;

/** Whose profile analytics reaches by this device's pushes. */
async function findReachedProfiles() {
  const reached = new Set<unknown>();
  let profile: unknown;
  for (const call of (await hearAnalytics()).slice(earlierCalls)) {
    if (call.operation === 'identify') [profile] = call.arguments;
    if (call.operation === 'setPushToken') reached.add(profile);
    if (call.operation === 'removePushToken') reached.delete(profile);
    if (call.operation === 'reset') profile = undefined;
  }
  return [...reached];
}

describe('a device that may have a new token', () => {
  const check = jest.spyOn(permissions, 'check');
  afterAll(() => check.mockRestore());

  const countRegistrations = () => backend.deviceCalls.filter(({ operation }) => operation === 'register').length;
  const isServerTold = async () => {
    while ((await getPushReceiver()).server !== memberId('maya')) await sleep(5);
    return true;
  };

  /** The phone has a token, but another than the server knows. */
  async function signInBefore() {
    await pushService.getNonRegisteredPushToken();
    await signInAs('maya');
    await isServerTold();
    backend.world.accounts.deviceTokens.clear();
    return countRegistrations();
  }

  it('tells the server at the next start, unless that might ask who has refused pushes', async () => {
    const before = await signInBefore();
    check.mockResolvedValue('denied');
    await pushService.renewRegistration(store.getState().auth.user!);
    expect(countRegistrations()).toBe(before);

    check.mockResolvedValue('granted');
    await pushService.renewRegistration(store.getState().auth.user!);
    expect(await isServerTold()).toBe(true);
    await store.dispatch(logout());
  });

  it('tells the server as soon as pushes are allowed', async () => {
    check.mockResolvedValue('denied');
    await signInBefore();
    await store.dispatch(updatePushNotificationStatus());
    check.mockResolvedValue('granted');
    await store.dispatch(updatePushNotificationStatus());
    expect(await isServerTold()).toBe(true);
    await store.dispatch(logout());
  });

  it('keeps what the push service has learned of the member since it was asked', async () => {
    check.mockResolvedValue('granted');
    await signInBefore();
    const member = store.getState().auth.user!;
    const setTags = jest.spyOn(push, 'setTags');
    const { register } = push;
    jest.spyOn(push, 'register').mockImplementationOnce(async () => {
      await store.dispatch(setUser({ ...member, name: 'Maya Stern' }));
      return register();
    });
    await pushService.renewRegistration(member);
    expect(setTags).toHaveBeenCalledTimes(2);
    expect(setTags).toHaveBeenLastCalledWith(expect.objectContaining({ lastName: 'Stern' }));
    await store.dispatch(logout());
  });
});

describe('what analytics sends', () => {
  beforeEach(async () => {
    await pushService.getNonRegisteredPushToken();
    earlierCalls = (await hearAnalytics()).length;
  });

  it('reaches the member who is signed in', async () => {
    await signInAs('maya');
    expect(await findReachedProfiles()).toEqual([memberId('maya')]);
    await store.dispatch(logout());
    expect(await findReachedProfiles()).toEqual([]);
  });

  it('reaches nobody on the phone of an administrator who acts as them', async () => {
    backend.world.members.get(memberId('tamar'))!.userType = userTypes.ADMIN;
    await signInAs('tamar');
    const ownSession = store.getState().auth.user?.token ?? '';
    await store.dispatch(impersonate({ userId: memberId('maya') }));
    await store.dispatch(refreshUserData());
    expect(await findReachedProfiles()).toEqual([]);

    // Nor do the server's own pushes come, whoever turns notifications on meanwhile.
    await pushService.register(store.getState().auth.user!);
    const receivers = backend.deviceCalls.filter(({ operation }) => operation === 'setUserId');
    expect(receivers.at(-1)?.arguments).toEqual([memberId('tamar')]);
    expect([...backend.world.accounts.deviceTokens.values()]).not.toContain(memberId('maya'));

    expect(backend.world.sessions.has(ownSession)).toBe(true);
    await store.dispatch(logout());
    expect(backend.world.sessions.has(ownSession)).toBe(false);
    await signInAs('dana');
    expect(await findReachedProfiles()).toEqual([memberId('dana')]);
    await store.dispatch(logout());
  });
});

it('lets an administrator go on as another member, with the flags of the device', async () => {
  backend.world.members.get(memberId('tamar'))!.userType = userTypes.ADMIN;
  await signInAs('tamar');
  await storedItems.flags.set({ feedsForAdmins: true });

  const alert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);
  alert.mockClear();
  backend.trouble({ path: '/v1/auth/impersonate', status: 500, times: 1 });
  await store.dispatch(impersonate({ userId: memberId('maya') }));
  expect(store.getState().auth.user?.id).toBe(memberId('tamar'));
  expect(alert).toHaveBeenCalledTimes(1);

  await store.dispatch(impersonate({ userId: memberId('maya') }));
  expect(store.getState()).toMatchObject({
    auth: { user: { id: memberId('maya') }, featureFlags: { feedsForAdmins: true } },
    general: { annotations: { welcome: true, alert: true } },
  });
  expect(await storedItems.user.get('id')).toBe(memberId('maya'));
});
