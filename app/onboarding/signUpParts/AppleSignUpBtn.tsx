import { useState } from 'react';

import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';

import { AppleDetails } from './AppleDetails';
import type { OutsideSignUpProps } from './FBSignUpBtn';
import type { AppleCredential } from '../account/appleAuth';
import { MethodButton } from '../account/MethodButton';
import { signUpNewcomer } from '../account/newcomer';
import { askApple, reportAppleFailure } from '../account/outsideAccounts';
import { isConnectionLost } from '../account/showAuthError';

/** Signs up with Apple, which tells the member's name only the first time that it is asked. */
export function AppleSignUpBtn({ validate, showErrorAlert, ...newcomer }: OutsideSignUpProps) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const [isAskingNames, setIsAskingNames] = useState(false);
  const [kept, setKept] = useState<AppleCredential>();

  const fail = (err: unknown, credential?: AppleCredential) => {
    reportAppleFailure(err);
    const isNameless = credential && !(credential.firstName && credential.lastName);
    if (isNameless && !isConnectionLost(err)) setIsAskingNames(true);
    else showErrorAlert(err);
  };

  const { submit, isBusy } = useRevocableSubmit('', async (signal, earlier?: AppleCredential) => {
    let credentials = earlier;
    try {
      credentials = (await askApple('signUp', earlier)) ?? undefined;
      if (!credentials) return;
      setKept(credentials);
      await dispatch(
        signUpNewcomer({ method: 'apple', credentials, newcomer, signal, openStep: navigationService.navigate }),
      );
    } catch (err) {
      if (!signal.aborted) fail(err, credentials);
    }
  });

  const press = (credential = kept) => {
    if (validate && !validate()) return;
    keyboard.dismiss();
    void submit(credential);
  };

  return (
    <>
      <MethodButton method="apple" label={t('onboarding.sign_up.apple_button')} busy={isBusy} onPress={() => press()} />
      <AppleDetails
        isOpen={isAskingNames}
        onClose={() => setIsAskingNames(false)}
        onSubmit={names => {
          setIsAskingNames(false);
          if (kept) press({ ...kept, ...names });
        }}
      />
    </>
  );
}
