import { act, render, screen, userEvent } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';
import { finishedOnBoarding } from '@/shell/session/onboarding';
import { pushService } from '@/shell/session/pushService';
import { makeStore } from '@/store/makeStore';

import { AllowNotifications } from './AllowNotifications';
import { withStore } from '../../../test/withStore';

jest.mock('../wizard/useWizardStep', () => ({ useNoWayBack: jest.fn() }));
jest.mock('@/shell/session/onboarding', () => ({ finishedOnBoarding: jest.fn(() => () => {}) }));

jest.useFakeTimers(); // the push service has its time

let answerSystem: (token?: string) => void;
const register = jest
  .spyOn(pushService, 'register')
  .mockImplementation(() => new Promise(resolve => (answerSystem = resolve)));

beforeEach(() => {
  jest.clearAllMocks();
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Noa' } });
  render(<AllowNotifications />, withStore(store));
});

const approve = () => userEvent.press(screen.getByLabelText(i18n.t('onboarding.allow_notifications.approve_button')));
const decline = () => userEvent.press(screen.getByTestId('disallowNotificationsButton'));

it('registers the device once, and then lets the member in, also without a token', async () => {
  await approve();
  await approve();
  await decline();
  expect(register).toHaveBeenCalledTimes(1);
  expect(finishedOnBoarding).not.toHaveBeenCalled();
  await act(async () => answerSystem(undefined));
  expect(finishedOnBoarding).toHaveBeenCalledTimes(1);
});

it('leaves the device alone when the member declines', async () => {
  await decline();
  await approve();
  expect(finishedOnBoarding).toHaveBeenCalledTimes(1);
  expect(register).not.toHaveBeenCalled();
});
