import { isAxiosError } from 'axios';

import { get } from '@/core/collections';
import { i18n } from '@/i18n/i18n';
import { ErrorModal } from '@/store/ErrorModal';

/** In English, for analytics and the log. */
export const flowNames = { signIn: 'Sign In', signUp: 'Sign Up' } as const;
export type AuthFlow = keyof typeof flowNames;

/** The server's number for its refusal. */
export const getErrorCode = (error: unknown): number | undefined => get(error, 'response.data.error.code');

/** The server's number for an address that has an account. */
export const EMAIL_TAKEN = 12;

/** A header, a text and perhaps a button, by their keys below "onboarding.errors". */
type Refusal = [header: string, body: string, button?: string];

const wrongCredentials: Refusal = ['sign_in.wrong_credentials.header', 'sign_in.wrong_credentials.body', 'try_again'];

/** What a flow says to the server's numbers that it knows. */
const refusals: Record<AuthFlow, Partial<Record<number, Refusal>>> = {
  signIn: {
    1: ['sign_in.header', 'sign_in.body', 'try_again'],
    // An account of another service that nobody has signed up with.
    8: ['sign_in.header', 'sign_in.no_account'],
    9: wrongCredentials,
    10: wrongCredentials,
    15: ['sign_in.header', 'facebook_not_allowed', 'try_again'],
  },
  signUp: {
    1: ['sign_up.header', 'sign_up.body', 'try_again'],
    13: ['sign_up.header', 'sign_up.unknown_reason', 'try_again'],
    15: ['sign_up.header', 'facebook_not_allowed', 'try_again'],
  },
};

/** Why a sign-up was refused, in English, for analytics. */
export function describeRefusal(code = NaN) {
  const body = code === EMAIL_TAKEN ? 'email_taken' : refusals.signUp[code]?.[1];
  return body && i18n.t(`onboarding.errors.${body}`, { locale: 'en' });
}

/** No answer has come, or not in time. */
export const isConnectionLost = (error: unknown) => isAxiosError(error) && !error.response;

/** The general alert, which sends whoever has lost the network to look there. */
export const showFailure = (error: unknown, title?: string) =>
  ErrorModal.showAlert(title, isConnectionLost(error) ? i18n.t('onboarding.errors.no_connection') : undefined);

/** Says why a sign-in or a sign-up has failed. */
export function showAuthError(flow: AuthFlow, error: unknown) {
  const refusal = refusals[flow][getErrorCode(error) ?? NaN];
  if (refusal) ErrorModal.showAlert(...refusal.map(key => i18n.t(`onboarding.errors.${key}`)));
  else showFailure(error, i18n.t(`onboarding.errors.${flow === 'signIn' ? 'sign_in' : 'sign_up'}.failed`));
}
