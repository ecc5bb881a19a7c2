import { act, renderHook } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs/dialogs';
import { SignedOutError } from '@/store/session';

import { useSubmit } from './useSubmit';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
beforeEach(() => alert.mockClear());

it('sends once, however often it is pressed, and can send again after the answer', async () => {
  const answers: (() => void)[] = [];
  const send = jest.fn((_text: string) => new Promise<void>(resolve => answers.push(resolve)));
  const { result } = renderHook(() => useSubmit(send));
  act(() => {
    void result.current.submit('a');
    void result.current.submit('b');
  });
  expect(result.current.isBusy).toBe(true);
  await act(async () => answers[0]?.());
  expect(result.current.isBusy).toBe(false);
  act(() => void result.current.submit('c'));
  expect(send.mock.calls).toEqual([['a'], ['c']]);
  expect(alert).not.toHaveBeenCalled();
});

it.each([
  ['tells of a failure', new Error('Network Error'), 1],
  ['is silent once the member has signed out', new SignedOutError(), 0],
])('%s', async (_, error, alerts) => {
  const { result } = renderHook(() => useSubmit(() => Promise.reject(error)));
  await act(() => result.current.submit());
  expect(alert).toHaveBeenCalledTimes(alerts);
  expect(result.current.isBusy).toBe(false);
});
