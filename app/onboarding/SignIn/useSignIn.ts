import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { isEmpty } from '@/core/collections';
import type { UserRecord } from '@/core/records/member';
import { misc } from '@/core/storage/storedItems';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import type { SignInMethod } from '@/core/vocabulary/signIn';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { signIn, type SignIn } from '@/shell/session/signIn';
import { useAppDispatch } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

import { enterAccount } from '../account/enterAccount';
import { askApple, askFacebook, handleFacebookFailure, reportAppleFailure } from '../account/outsideAccounts';
import { restoreAnnotations } from '../account/restoreAnnotations';
import { showAuthError } from '../account/showAuthError';
import { getRelevantOnboardingScreen } from '../wizard/getRelevantOnboardingScreen';

/** Whoever left the wizard halfway goes on there, with the countries that are known. */
async function resumeWizard({ user }: { user: UserRecord }) {
  const device = await misc.get().catch(() => null);
  const find = (end: 'originCountry' | 'destinationCountry') => {
    const country = user.journey?.[end];
    return isEmpty(country) ? device?.nationalityChoices?.[end] : country;
  };
  navigationService.navigate(
    screenGroupNames.SIGN_UP_WIZARD,
    {
      origin: screenNames.SignIn,
      isFirstScreen: true,
      originCountry: find('originCountry'),
      destinationCountry: find('destinationCountry'),
    },
    { initialScreen: getRelevantOnboardingScreen({ user }) },
  );
}

const showError = (err: unknown) => showAuthError('signIn', err);

type Credentials = { email: string; password: string };

/** The three ways to sign in; the first one with what the member has typed. A success leads away from the screen. */
export function useSignIn(credentials: Credentials) {
  const dispatch = useAppDispatch();

  const enter = <M extends SignInMethod>(signal: AbortSignal, method: M, params: SignIn<M>['params']) =>
    enterAccount(signal, async onError => {
      await dispatch(restoreAnnotations());
      const onUnregisteredUserSignIn = (answer: { user: UserRecord }) => void resumeWizard(answer);
      await dispatch(signIn<M>({ method, params, onUnregisteredUserSignIn, onError, signal }));
    });

  const subject = JSON.stringify(credentials);
  const email = useRevocableSubmit(
    subject,
    signal => enter(signal, 'email', credentials),
    err => {
      Logger.error(`sign in failed: ${err}`);
      showError(err);
    },
  );
  const facebook = useRevocableSubmit(
    subject,
    async signal => {
      keyboard.dismiss();
      const accessToken = await askFacebook('signIn');
      if (accessToken !== null) await enter(signal, 'facebook', { accessToken });
    },
    err => handleFacebookFailure('signIn', err, showError),
  );
  const apple = useRevocableSubmit(
    subject,
    async signal => {
      keyboard.dismiss();
      const credential = await askApple('signIn');
      if (credential) await enter(signal, 'apple', credential);
    },
    err => {
      reportAppleFailure(err);
      showError(err);
    },
  );
  return { email, facebook, apple };
}
