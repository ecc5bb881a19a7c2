import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { AwesomeIcon } from '@/components/kit/icons';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { Text } from '@/components/kit/texts/Text';
import { PasswordInput } from '@/components/shared/forms';
import type { FormInputHandle } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import { shouldAvoidFBSDK } from '@/core/device';
import { transparentize } from '@/core/text/colors';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { waitAtMost } from '@/core/values';
import { videoAssets } from '@/core/videoAssets';
import { screenNames } from '@/core/vocabulary/routes';
import { isShortDevice } from '@/core/windowHeight';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch } from '@/store/hooks';

import { useSignIn } from './useSignIn';
import { AccountForm } from '../account/AccountForm';
import { isAppleAuthSupported } from '../account/appleAuth';
import { EmailInput } from '../account/EmailInput';
import { FormTop } from '../account/FormTop';
import { hasAccount, LONGEST_CHECK } from '../account/hasAccount';
import { MethodButton } from '../account/MethodButton';
import { pickNewcomer, type Newcomer } from '../account/newcomer';
import { OtherWayLine } from '../account/OtherWayLine';
import { HeaderMedia, SubmitButton } from '../kit';
import { StepTitle } from '../kit/StepTitle';

/** A newcomer whose address has an account comes with what the wizard knows, and takes it along to another address. */
export type SignInParams = Newcomer & { email?: string };

export function SignIn({ route: { params } }: ScreenProps<'SignIn'>) {
  // An open screen is gone back to: another address begins anew.
  return <SignInForm key={params.email} {...params} />;
}

/** First the address alone, then its password; or the account of another service. */
function SignInForm({ email: knownAddress = '', ...params }: SignInParams) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const { isKeyboardShown } = useKeyboard();
  const [email, changeEmail] = useFormField({ value: knownAddress });
  const [password, changePassword] = useFormField();
  const [isEmailExists, setIsEmailExists] = useState(knownAddress !== '');
  const [takenAddress, setTakenAddress] = useState(knownAddress || undefined);
  const [unknownAddress, setUnknownAddress] = useState<string>();
  const passwordInput = useRef<FormInputHandle>(null);

  const address = email.value ?? '';
  const ways = useSignIn({ email: address, password: password.value ?? '' });
  const isAddressUnknown = address === unknownAddress;
  const isComplete = email.isValid !== false && password.isValid !== false;
  const isTyping = isKeyboardShown || ways.email.isBusy;

  const { submit: checkAddress, isBusy: isChecking } = useRevocableSubmit(address, async signal => {
    if (!email.isValid) return;
    const check = dispatch(hasAccount(address)).catch(() => undefined);
    const exists = await waitAtMost(LONGEST_CHECK, check);
    if (signal.aborted) return;
    if (exists) setTakenAddress(address);
    // Without an answer the member can still try the password.
    if (exists !== false) {
      setIsEmailExists(true);
      return;
    }
    setUnknownAddress(address);
    changeEmail(({ value }) => (value === address ? { errorText: t('onboarding.errors.sign_in.no_account') } : {}));
  });

  const signIn = () => {
    if (isComplete) void ways.email.submit();
  };

  const createAccount = () => {
    keyboard.dismiss();
    const isEmailTaken = address === takenAddress;
    const signUpParams = { ...pickNewcomer(params), email, isEmailVerified: isAddressUnknown, isEmailTaken };
    navigationService.navigate(screenNames.SignUp, signUpParams, { noPush: true });
  };

  const goBack = () => (isKeyboardShown ? keyboard.dismiss() : navigationService.goBack());

  const createAccountLine = (
    <OtherWayLine
      question={t('onboarding.sign_in.no_account')}
      way={t('onboarding.sign_in.no_account_button')}
      onPress={createAccount}
    />
  );
  const protectedInfo = t('onboarding.sign_in.protected_info');
  const forgotten = t('onboarding.sign_in.password_recovery_button');
  return (
    <AccountForm onBack={goBack}>
      <FormTop height={isShortDevice ? (isEmailExists ? 110 : 160) : width / VIDEO_RATIO + 30} isFolded={isTyping}>
        {!isShortDevice && (
          <HeaderMedia
            videoSource={videoAssets.signIn.welcomeBack}
            wrapperStyle={styles.media}
            videoStyle={{ height: width / VIDEO_RATIO }}
          />
        )}
      </FormTop>
      <StepTitle>{t('onboarding.sign_in.page_header')}</StepTitle>
      <View>
        <EmailInput
          {...email}
          onChange={changeEmail}
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => (isEmailExists ? passwordInput.current?.focus() : void checkAddress())}
          testID="emailInput"
        />
        {isEmailExists && (
          <>
            <PasswordInput
              ref={passwordInput}
              {...password}
              onChange={changePassword}
              isInitiallyFocused
              autoComplete="current-password"
              returnKeyType="done"
              blurOnSubmit={false}
              onSubmitEditing={signIn}
              testID="passwordInput"
            />
            <Touchable
              role="link"
              onPress={() => navigationService.navigate(screenNames.ForgotPassword, { email }, { noPush: true })}
              style={[styles.forgotten, isRTL(forgotten) && styles.right]}>
              <Text medium size={13} lineHeight={15} color={vardumColors.green}>
                {forgotten}
              </Text>
            </Touchable>
            <ArrivalCover duration={500} />
          </>
        )}
      </View>
      {isTyping ? (
        <View style={styles.action}>
          {isAddressUnknown && !isEmailExists && createAccountLine}
          <SubmitButton
            {...keepFocus}
            label={t(`onboarding.sign_in.${isEmailExists ? 'submit_button' : 'email_verification_button'}`)}
            {...(isEmailExists
              ? { busy: ways.email.isBusy, disabled: !isComplete, onPress: signIn, testID: 'loginBtn' }
              : {
                  busy: isChecking,
                  disabled: !email.isValid,
                  onPress: () => void checkAddress(),
                  testID: 'emailVerificationSubmitButton',
                })}
          />
        </View>
      ) : (
        <>
          <View style={styles.methods}>
            <Text center size={14} lineHeight={20} color={vardumColors.b60}>
              {t('onboarding.sign_in.methods_separator')}
            </Text>
            {!shouldAvoidFBSDK && (
              <MethodButton
                method="facebook"
                label={t('onboarding.sign_in.facebook_button')}
                busy={ways.facebook.isBusy}
                onPress={() => void ways.facebook.submit()}
              />
            )}
            {isAppleAuthSupported() && (
              <MethodButton
                method="apple"
                label={t('onboarding.sign_in.apple_button')}
                busy={ways.apple.isBusy}
                onPress={() => void ways.apple.submit()}
              />
            )}
            {createAccountLine}
          </View>
          <Text
            center
            size={13}
            lineHeight={18}
            color={FOOTER_COLOR}
            forceRTL={isRTL(protectedInfo)}
            style={styles.footer}>
            <AwesomeIcon name="lock-alt" size={13} color={FOOTER_COLOR} /> {protectedInfo}
          </Text>
        </>
      )}
    </AccountForm>
  );
}

const VIDEO_RATIO = 1.69209809264;
const FOOTER_COLOR = transparentize(vardumColors.black, 30);

const styles = StyleSheet.create({
  media: { marginTop: -8, marginBottom: 30 },
  forgotten: { alignSelf: 'flex-start', marginTop: 12 },
  right: { alignSelf: 'flex-end' },
  action: { gap: 12, marginTop: 24 },
  methods: { gap: 12, marginTop: 16 },
  footer: { marginTop: 'auto', paddingTop: 16 },
});
