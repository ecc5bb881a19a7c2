import { AxiosError } from 'axios';

import { ErrorModal } from '@/store/ErrorModal';

import { showAuthError, type AuthFlow } from './showAuthError';

const showAlert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);

const refusal = (code: number) => ({ response: { data: { error: { code } } } });

it.each<[AuthFlow, string, unknown, (string | undefined)[]]>([
  ['signIn', 'wrong credentials', refusal(9), ['Incorrect Email or Password', expect.any(String), 'Try again']],
  ['signIn', 'an account nobody has', refusal(8), ['Couldn’t Sign In', 'Couldn’t find your vardum account']],
  ['signUp', 'a refused account', refusal(15), ['Couldn’t Sign Up', expect.stringContaining('Facebook'), 'Try again']],
  ['signIn', 'a code of the other flow', refusal(12), ['Sign In failed', undefined]],
  ['signUp', 'a code without words', refusal(0), ['Sign Up failed', undefined]],
  ['signUp', 'a failure on the phone', new Error('cancelled'), ['Sign Up failed', undefined]],
  [
    'signIn',
    'a lost network',
    new AxiosError('Network Error'),
    ['Sign In failed', 'Make sure you have network connection'],
  ],
])('%s: says what is wrong after %s', (flow, _cause, error, alert) => {
  showAuthError(flow, error);
  expect(showAlert).toHaveBeenLastCalledWith(...alert);
});
