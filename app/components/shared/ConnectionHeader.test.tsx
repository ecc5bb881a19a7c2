import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { deviceNetwork } from '@/platform/network/network';
import type { NetworkState } from '@/platform/network/types';
import { makeStore } from '@/store/makeStore';

import { ConnectionHeader } from './ConnectionHeader';
import { withStore } from '../../../test/withStore';

const online: NetworkState = { type: 'wifi', isConnected: true };
const offline: NetworkState = { type: 'none', isConnected: false };
const unknown: NetworkState = { type: 'unknown', isConnected: false };

let change: (state: NetworkState) => void;
/** Answers the health checks, in their order. */
let answers: ((status: number) => void)[];

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
  jest
    .spyOn(global, 'fetch')
    .mockImplementation(() => new Promise(resolve => answers.push(status => resolve(new Response(null, { status })))));
  jest.spyOn(deviceNetwork, 'onChange').mockImplementation(listener => {
    change = listener;
    return () => {};
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const settle = (step: () => void) => act(async () => step());
const wait = (milliseconds: number) => settle(() => jest.advanceTimersByTime(milliseconds));

async function start(first: NetworkState) {
  jest.spyOn(deviceNetwork, 'getState').mockResolvedValue(first);
  const store = makeStore();
  render(<ConnectionHeader />, withStore(store));
  await settle(() => {});
  const isOnline = () => store.getState().general.isOnline;
  return { store, isOnline };
}

/** The device's change, which the server confirms. */
async function turn(state: NetworkState) {
  await settle(() => change(state));
  await settle(() => answers.at(-1)?.(state === online ? 200 : 503));
}

const banner = () =>
  ['No internet connection.', "And we're back!"].find(text => screen.queryByText(text) !== null) ?? '';

it('says that the connection is gone, and for two seconds that it is back', async () => {
  const { isOnline } = await start(offline);
  expect([isOnline(), banner()]).toEqual([false, 'No internet connection.']);

  await turn(online);
  expect([isOnline(), banner()]).toEqual([true, "And we're back!"]);
  await wait(1000);
  await turn(offline);
  await wait(5000);
  expect([isOnline(), banner()]).toEqual([false, 'No internet connection.']);

  fireEvent.press(screen.getByLabelText('Close'));
  await turn(online);
  expect(isOnline()).toBe(true);
});

it('draws nothing for a connection that was never gone', async () => {
  const { isOnline } = await start(unknown);
  await settle(() => change(online));
  expect([isOnline(), banner()]).toEqual([true, '']);
});

it('stays offline when the store is reset', async () => {
  const { store, isOnline } = await start(offline);
  await settle(() => void store.dispatch({ type: 'RESET_STORE' }));
  expect([isOnline(), banner()]).toEqual([false, 'No internet connection.']);
  await turn(online);
  expect([isOnline(), banner()]).toEqual([true, "And we're back!"]);
});

it.each([
  ['a change that the server contradicts', [offline], [200], true],
  ['a change that a newer one has overtaken', [offline, online], [503], true],
  ['a state that is not yet known', [unknown], [], true],
])('ignores %s', async (_, changes, statuses, expected) => {
  const { isOnline } = await start(online);
  for (const state of changes) await settle(() => change(state));
  for (const [index, status] of statuses.entries()) await settle(() => answers[index]?.(status));
  expect(isOnline()).toBe(expected);
});
