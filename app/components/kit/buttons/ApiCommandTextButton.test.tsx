import { act, render, screen, userEvent } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';

import { ApiCommandTextButton } from './ApiCommandTextButton';
import { withStore } from '../../../../test/withStore';

it('is busy while its command runs, whoever sent it', async () => {
  const store = makeStore();
  const onPress = jest.fn();
  render(
    <ApiCommandTextButton command="auth.signIn" onPress={onPress}>
      Sign in
    </ApiCommandTextButton>,
    withStore(store),
  );
  const pressAfter = async (type: 'API_COMMAND_REQUEST' | 'API_COMMAND_FAILURE', command: string) => {
    act(() => void store.dispatch({ type, payload: { command } }));
    await userEvent.press(screen.getByRole('button'));
    return onPress.mock.calls.length;
  };
  expect(await pressAfter('API_COMMAND_REQUEST', 'auth.logout')).toBe(1);
  expect(await pressAfter('API_COMMAND_REQUEST', 'auth.signIn')).toBe(1);
  expect(await pressAfter('API_COMMAND_FAILURE', 'auth.signIn')).toBe(2);
});
