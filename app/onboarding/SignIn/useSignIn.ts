import { useState } from 'react';

import { isEmpty } from '@/core/collections';
import type { UserRecord } from '@/core/records/member';
import { misc } from '@/core/storage/storedItems';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { signIn, type SignIn } from '@/shell/session/signIn';
import { useAppDispatch } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

import { oneAtATime } from '../account/oneAtATime';
import { askApple, askFacebook, handleFacebookFailure, reportAppleFailure } from '../account/outsideAccounts';
import { restoreAnnotations } from '../account/restoreAnnotations';
import { showAuthError } from '../account/showAuthError';
import { getRelevantOnboardingScreen } from '../wizard/getRelevantOnboardingScreen';

type Method = 'email' | 'facebook' | 'apple';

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

/** The three ways to sign in. `busyWith` stays after a success, which leads away from the screen. */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const [busyWith, setBusyWith] = useState<Method>();
  const finish = () => setBusyWith(undefined);

  const send = async <M extends Method>(request: Pick<SignIn<M>, 'method' | 'params' | 'onError'>) => {
    const isSent = await oneAtATime(async () => {
      await dispatch(restoreAnnotations());
      await dispatch(signIn<M>({ ...request, onUnregisteredUserSignIn: answer => void resumeWizard(answer) }));
    });
    if (!isSent) finish();
  };

  const failWithFacebook = (err: unknown) => {
    finish();
    handleFacebookFailure('signIn', err, showError);
  };
  const askFacebookAndSend = async () => {
    const accessToken = await askFacebook('signIn');
    if (accessToken === null) finish();
    else await send({ method: 'facebook', params: { accessToken }, onError: failWithFacebook });
  };

  const failWithApple = (err: unknown) => {
    finish();
    reportAppleFailure(err);
    showError(err);
  };
  const askAppleAndSend = async () => {
    const params = await askApple('signIn');
    await send({ method: 'apple', params, onError: failWithApple });
  };

  return {
    busyWith,
    signInWithEmail(params: { email: string; password: string }) {
      setBusyWith('email');
      const onError = (err: unknown) => {
        finish();
        Logger.error(`sign in failed: ${err}`);
        showError(err);
      };
      void send({ method: 'email', params, onError });
    },
    signInWithFacebook() {
      keyboard.dismiss();
      setBusyWith('facebook');
      askFacebookAndSend().catch(failWithFacebook);
    },
    signInWithApple() {
      keyboard.dismiss();
      setBusyWith('apple');
      askAppleAndSend().catch(failWithApple);
    },
  };
}
