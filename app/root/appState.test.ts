import type { AppStateStatus } from 'react-native';

import { postViewTracker } from '@/components/lists/postViewTracker';
import { misc, user } from '@/core/storage/storedItems';
import { navigationService } from '@/shell/navigation/navigationService';
import { LocationCache } from '@/shell/session/LocationCache';
import * as memberState from '@/shell/session/memberState';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';

import { handleAppStateChanged, handlePushReceived, handleScreensStarted } from './appState';
import { handlePushOpened } from './openedPushes';

const MINUTE = 60_000;

const reset = jest.spyOn(navigationService, 'navigateToReset').mockResolvedValue(undefined);
const refresh = jest.spyOn(memberState, 'refreshUserData').mockReturnValue(async () => {});
const locate = jest.spyOn(LocationCache, 'setCachedLocation').mockResolvedValue(undefined);

let store: AppStore;
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  store = makeStore();
  publishStore(store);
  await user.set({ id: 'm1', token: 't' });
  await misc.set({});
  await handleAppStateChanged('active');
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

async function beAway(time: number, states: AppStateStatus[] = ['inactive', 'background']) {
  for (const state of states) await handleAppStateChanged(state);
  await pass(time);
}

const comeBack = () => handleAppStateChanged('active');

it('begins anew after more than five minutes away, and refreshes the member at every return', async () => {
  await beAway(5 * MINUTE);
  await comeBack();
  expect(reset).not.toHaveBeenCalled();
  expect(refresh).toHaveBeenCalledTimes(1);

  await beAway(5 * MINUTE + 1);
  await comeBack();
  expect(reset).toHaveBeenCalledTimes(1);
  expect(refresh).toHaveBeenCalledTimes(2);
  expect(locate).toHaveBeenCalledTimes(1);
});

it('takes new screens for no return, and notices the next one', async () => {
  await beAway(6 * MINUTE);
  await handleScreensStarted('active');
  await pass(1000);
  expect(reset).not.toHaveBeenCalled();

  await beAway(6 * MINUTE);
  await comeBack();
  expect(reset).toHaveBeenCalledTimes(1);
});

it('takes who opens the app for back from an absence, hours after a push has started it', async () => {
  await handleScreensStarted('background');
  await pass(60 * MINUTE);
  await comeBack();
  expect(reset).toHaveBeenCalledTimes(1);
  expect(refresh).toHaveBeenCalledTimes(1);
});

it('refreshes after the reset, which would empty what the refresh brings', async () => {
  let endReset = () => {};
  reset.mockImplementationOnce(() => new Promise(resolve => (endReset = resolve)));
  await beAway(6 * MINUTE);
  await comeBack();
  await pass(1000);
  expect(refresh).not.toHaveBeenCalled();
  endReset();
  await pass(0);
  expect(refresh).toHaveBeenCalledTimes(1);
});

it('lets an opened push lead the way, and waits a moment for one that arrived', async () => {
  await beAway(6 * MINUTE);
  handlePushReceived();
  await comeBack();
  await pass(200);
  handlePushOpened({});
  await pass(1000);
  expect(reset).not.toHaveBeenCalled();

  await beAway(6 * MINUTE);
  handlePushReceived();
  await comeBack();
  await pass(299);
  expect(reset).not.toHaveBeenCalled();
  await pass(1);
  expect(reset).toHaveBeenCalledTimes(1);
});

it('refreshes nobody while an administrator looks at another nationality', async () => {
  store.dispatch({ type: 'SET_SELECTED_NATIONALITY', payload: { selectedNationalityGroup: { id: 'n1' } } });
  reset.mockImplementationOnce(async action => void action());
  await beAway(6 * MINUTE);
  await comeBack();
  await pass(300);
  expect(reset).toHaveBeenCalledTimes(1);
  expect(refresh).not.toHaveBeenCalled();
});

it.each([
  ['a visitor', () => user.remove()],
  ['a member who is still signing up', () => misc.set({ isNewUser: true })],
])('leaves %s alone', async (_who, prepare) => {
  await prepare();
  await beAway(60 * MINUTE);
  await comeBack();
  expect(reset).not.toHaveBeenCalled();
  expect(refresh).not.toHaveBeenCalled();
});

it('reports the posts seen so far when it is left', async () => {
  const report = jest.spyOn(postViewTracker, 'sendItems');
  await beAway(0);
  expect(report).toHaveBeenCalledTimes(1);
});
