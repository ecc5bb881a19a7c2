import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { MethodButton } from '../account/MethodButton';
import { signUpNewcomer, type Newcomer } from '../account/newcomer';
import { askFacebook, handleFacebookFailure } from '../account/outsideAccounts';

export type OutsideSignUpProps = Newcomer & {
  /** Asked at each press; false ends it there. */
  validate?: () => boolean;
  showErrorAlert: (err: unknown) => void;
};

let hasBeenPressed = false;

/** Once in a run of the app. */
function countFirstPress() {
  if (!hasBeenPressed) {
    analytics.viewEvents.entityView({ screenName: 'OB - Facebook Sign-up', origin: 'OB - Welcome ' }).dispatch();
  }
  hasBeenPressed = true;
}

/** Signs up with an account of the social network. */
export function FBSignUpBtn({ validate, showErrorAlert, ...newcomer }: OutsideSignUpProps) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { submit, isBusy } = useRevocableSubmit(
    '',
    async signal => {
      const accessToken = await askFacebook('signUp');
      if (accessToken === null) return;
      const credentials = { accessToken };
      await dispatch(
        signUpNewcomer({ method: 'facebook', credentials, newcomer, signal, openStep: navigationService.navigate }),
      );
    },
    err => handleFacebookFailure('signUp', err, showErrorAlert),
  );

  const press = () => {
    if (validate && !validate()) return;
    keyboard.dismiss();
    countFirstPress();
    void submit();
  };

  return (
    <MethodButton method="facebook" label={t('onboarding.sign_up.facebook_button')} busy={isBusy} onPress={press} />
  );
}
