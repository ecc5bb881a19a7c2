import type { Misc } from '@/core/storage/MiscItem';
import * as storedItems from '@/core/storage/storedItems';
import type { StoredUser } from '@/core/storage/UserItem';
import { navigationService } from '@/shell/navigation/navigationService';
import { signIn } from '@/shell/session/signIn';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

import { restoreSession } from './restoreSession';
import { demoAccount } from '../../../dev/backend/demoAccount';
import type { Backend } from '../../../dev/backend/server';
import { startForTests } from '../../../dev/backend/startForTests';

jest.mock('@/shell/session/chat/chatService', () => ({
  chatService: { init: async () => {}, resetUser: async () => {} },
}));

let backend: Backend;
let member: StoredUser | null;
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(Logger, 'error').mockReturnValue(undefined);

function startStore() {
  const store = makeStore();
  publishStore(store);
  return store;
}

beforeAll(async () => {
  backend = await startForTests();
  await startStore().dispatch(signIn({ method: 'email', params: demoAccount }));
  member = await storedItems.user.get();
});
afterAll(() => backend.close());

/** Starts the app on a device that holds this. Answers where it leads, and whether the server is asked before. */
async function start(device: { user?: StoredUser | null; misc?: Misc }) {
  await Promise.all(Object.values(storedItems).map(item => item.remove()));
  if (device.user) await storedItems.user.set(device.user);
  if (device.misc) await storedItems.misc.set(device.misc);
  const store = startStore();
  navigate.mockClear();
  const goOn = await store.dispatch(restoreSession());
  goOn?.();
  return {
    opened: navigate.mock.calls.map(([name, params, options]) => ({ name, params, ...options })),
    isRefreshed: 'auth.refreshUserData' in store.getState().apiCommands,
    member: store.getState().auth.user?.id,
  };
}

const nationalityChoices = { originCountry: { countryCode: 250 } };
const wizardStart = { name: 'SignUpWizard', initialScreen: 'SetUserNationality' };

it('leaves a visitor where they are', async () => {
  expect(await start({})).toEqual({ opened: [], isRefreshed: false, member: undefined });
});

it('takes a member to the members’ side with fresh data', async () => {
  expect(await start({ user: member, misc: {} })).toEqual({
    opened: [{ name: 'SignedIn', params: {}, noPush: true }],
    isRefreshed: true,
    member: member?.id,
  });
});

it('resumes an unfinished sign-up', async () => {
  expect(await start({ misc: { nationalityChoices } })).toEqual({
    opened: [{ ...wizardStart, params: nationalityChoices }],
    isRefreshed: false,
    member: undefined,
  });
  expect(await start({ user: member, misc: { isNewUser: true } })).toMatchObject({
    opened: [{ ...wizardStart, params: {} }],
    isRefreshed: false,
    member: member?.id,
  });
  const step = { isNewUser: true, onboardingPersistentScreen: 'OnBoardingAddFriends' };
  expect(await start({ user: member, misc: step })).toMatchObject({
    opened: [{ name: 'SignUpWizard', params: {}, initialScreen: 'OnBoardingAddFriends' }],
    isRefreshed: true,
  });
});

it('tells the server of a sign-up that has ended without it', async () => {
  const newcomer = backend.world.members.get(member?.id ?? '');
  if (newcomer) newcomer.isNew = true;
  await start({ user: member, misc: { isNewToServer: true } });
  while (await storedItems.misc.get('isNewToServer')) await new Promise(resolve => setTimeout(resolve, 20));
  expect(newcomer?.isNew).toBe(false);
});

it('lets no member wait for a slow server, whose answer still ends a lapsed session', async () => {
  backend.trouble({ path: '/v1/flow/init', delay: 1000, status: 401, times: 1 });
  const begin = Date.now();
  const { opened } = await start({ user: member, misc: {} });
  expect(Date.now() - begin).toBeLessThan(900);
  expect(opened.map(({ name }) => name)).toEqual(['SignedIn']);

  while (navigate.mock.calls.length < 2) await new Promise(resolve => setTimeout(resolve, 20));
  expect(navigate).toHaveBeenLastCalledWith('Welcome', {}, { noPush: true });
});

it('shows a member whose session has lapsed to the welcome screen', async () => {
  backend.trouble({ path: '/v1/flow/init', status: 401, times: 1 });
  const { opened, member: signedIn } = await start({ user: member });
  expect(opened).toEqual([{ name: 'Welcome', params: {}, noPush: true }]);
  expect(signedIn).toBeUndefined();
});
