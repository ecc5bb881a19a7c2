import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { GreenButton } from './GreenButton';

type Props = {
  onClickSignUp: () => void;
  onClickSignIn: () => void;
  /** Pale, yet pressable. */
  isSubmitDisabled?: boolean;
  isBusy?: boolean;
  /** A member is signed in, and needs no way to do so. */
  isConnected?: boolean;
  signUpTestID?: string;
  signInTestID?: string;
};

/** The way in: for newcomers a button, for members a link. */
export function WelcomeAuthButtons({
  onClickSignUp,
  onClickSignIn,
  isSubmitDisabled = false,
  isBusy = false,
  isConnected = false,
  signUpTestID = 'signupBtn',
  signInTestID = 'signinBtn',
}: Props) {
  const { t } = useTexts();
  const question = t('onboarding.welcome.have_account');
  const font = { medium: true, size: 13, lineHeight: 20, letterSpacing: 0.2 };
  return (
    <View>
      <GreenButton
        aria-label={t('onboarding.welcome.button')}
        isDisabled={isSubmitDisabled}
        busy={isBusy}
        onPress={onClickSignUp}
        testID={signUpTestID}>
        {t('onboarding.welcome.button')}
      </GreenButton>
      {!isConnected && (
        <Touchable
          role="link"
          onPress={onClickSignIn}
          style={[turnedRow(isRTL(question)), styles.line]}
          testID={signInTestID}>
          <Text {...font} color={vardumColors.placeholderGrey}>
            {question}
          </Text>
          <Text {...font} color={vardumColors.green}>
            {t('onboarding.welcome.have_account_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 4,
    paddingVertical: 12,
  },
});
