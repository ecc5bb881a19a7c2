import { useTexts } from '@/i18n/useTexts';
import { analytics } from '@/telemetry/analytics';

import { MethodButton } from '../account/MethodButton';

type Props = {
  /** Asked at each press; false ends it there. */
  validate?: () => boolean;
  onPress: () => void;
};

/** Leads to the form for an e-mail address and a password. */
export function EmailSignUpBtn({ validate, onPress }: Props) {
  const { t } = useTexts();
  const press = () => {
    if (validate && !validate()) return;
    analytics.actionEvents.onboardingClickedContinueWithEmail().dispatch();
    onPress();
  };
  return (
    <MethodButton
      method="email"
      label={t('onboarding.sign_up.email_button')}
      onPress={press}
      testID="signUpContinueWithEmailBtn"
    />
  );
}
