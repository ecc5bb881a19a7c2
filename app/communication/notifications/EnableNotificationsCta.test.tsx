import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { dialogs } from '@/platform/dialogs/dialogs';
import { permissions } from '@/platform/permissions/permissions';
import { pushService } from '@/shell/session/pushService';
import { makeStore } from '@/store/makeStore';

import { EnableNotificationsCta } from './EnableNotificationsCta';
import { withStore } from '../../../test/withStore';

let change = (_to: AppStateStatus) => {};
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  change = listener;
  return { remove: () => {} };
});
const check = jest.spyOn(permissions, 'check');
const request = jest.spyOn(permissions, 'request');
const getPushToken = jest.spyOn(pushService, 'getPushToken');
const register = jest.spyOn(pushService, 'register');
const alert = jest.spyOn(dialogs, 'alert').mockImplementation(() => {});

beforeEach(() => {
  jest.clearAllMocks();
  getPushToken.mockResolvedValue('token');
});

async function open() {
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Noa' } });
  render(<EnableNotificationsCta isWithClose />, withStore(store));
  await act(async () => {});
}

const isShown = () => screen.queryByTestId('enableNotificationsCta') !== null;
const turnOn = () => userEvent.press(screen.getByTestId('enableNotificationsButton'));
const comeBack = async () => {
  await act(async () => change('background'));
  await act(async () => change('active'));
};

it('stays away from who has turned notifications on', async () => {
  check.mockResolvedValue('granted');
  await open();
  expect(isShown()).toBe(false);
  expect(register).not.toHaveBeenCalled();
});

it('asks only when it is pressed, and goes once the phone is registered', async () => {
  check.mockResolvedValue('denied');
  request.mockResolvedValue('granted');
  getPushToken.mockResolvedValue(null);
  register.mockResolvedValueOnce(undefined).mockResolvedValueOnce('token');
  await open();
  expect(isShown()).toBe(true);
  expect(request).not.toHaveBeenCalled();

  await turnOn();
  expect(isShown()).toBe(true);
  await turnOn();
  expect(isShown()).toBe(false);
});

it('leads to the settings where only they can help, and looks again on the return', async () => {
  check.mockResolvedValue('blocked');
  await open();
  await turnOn();
  expect(alert).toHaveBeenCalledTimes(1);
  check.mockResolvedValue('granted');
  await comeBack();
  expect(isShown()).toBe(false);
});

it('stays closed until the member returns to the app', async () => {
  check.mockResolvedValue('denied');
  await open();
  await userEvent.press(screen.getByTestId('closeEnableNotifications'));
  expect(isShown()).toBe(false);
  await comeBack();
  expect(isShown()).toBe(true);
});
