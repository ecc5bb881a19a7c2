import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';

import { SubmitButton } from './SubmitButton';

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
  const question = i18n.t('onboarding.welcome.have_account');
  const font = { medium: true, size: 13, lineHeight: 20, letterSpacing: 0.2 };
  return (
    <View>
      <SubmitButton
        label={i18n.t('onboarding.welcome.button')}
        isDisabled={isSubmitDisabled}
        busy={isBusy}
        onPress={onClickSignUp}
        testID={signUpTestID}
      />
      {!isConnected && (
        <Touchable
          role="link"
          onPress={onClickSignIn}
          style={[styles.line, isRTL(question) && styles.reversed]}
          testID={signInTestID}>
          <Text {...font} color={vardumColors.placeholderGrey}>
            {question}
          </Text>
          <Text {...font} color={vardumColors.green}>
            {i18n.t('onboarding.welcome.have_account_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 4,
    paddingVertical: 12,
  },
  reversed: { flexDirection: 'row-reverse' },
});
