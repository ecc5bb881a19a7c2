import { isAxiosError } from 'axios';

import { get } from '@/core/collections';
import { authErrors } from '@/core/vocabulary/signIn';
import { ErrorModal } from '@/store/ErrorModal';

/** In English, for titles and for analytics. */
export const flowNames = { signIn: 'Sign In', signUp: 'Sign Up' } as const;
export type AuthFlow = keyof typeof flowNames;

/** The server's number for its refusal. */
export const getErrorCode = (error: unknown): number | undefined => get(error, 'response.data.error.code');

/** The server's number for an account of another service that nobody has signed up with. */
const NO_ACCOUNT = 8;

/** What a sign-in says where nobody has signed up. */
export const noAccountText = 'Couldn’t find your vardum account';

/** No answer has come, or not in time. */
export const isConnectionLost = (error: unknown) => isAxiosError(error) && !error.response;

/** The general alert, which sends whoever has lost the network to look there. */
export const showFailure = (error: unknown, title?: string) =>
  ErrorModal.showAlert(title, isConnectionLost(error) ? authErrors[0]?.message : undefined);

/** Says why a sign-in or a sign-up has failed. */
export function showAuthError(flow: AuthFlow, error: unknown) {
  const code = getErrorCode(error);
  const texts = authErrors[code ?? NaN]?.[flow];
  if (flow === 'signIn' && code === NO_ACCOUNT) ErrorModal.showAlert('Couldn’t Sign In', noAccountText);
  else if (texts) ErrorModal.showAlert(texts.header, texts.message, texts.button);
  else showFailure(error, `${flowNames[flow]} failed`);
}
