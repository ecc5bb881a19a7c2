import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { CountriesIcons } from '@/components/shared/CountriesIcons';
import { PasswordInput } from '@/components/shared/forms';
import type { FormField, FormInputHandle } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import { formValidators } from '@/core/text/formValidators';
import { authErrors } from '@/core/vocabulary/interactions';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { dialogs } from '@/platform/dialogs/dialogs';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { AccountForm } from '../account/AccountForm';
import { EmailInput } from '../account/EmailInput';
import { FormTop } from '../account/FormTop';
import { hasAccount } from '../account/hasAccount';
import { NameInput } from '../account/NameInput';
import { pickNewcomer, signUpNewcomer, type Newcomer } from '../account/newcomer';
import { restoreAnnotations } from '../account/restoreAnnotations';
import { getErrorCode, showAuthError } from '../account/showAuthError';
import { SubmitButton } from '../kit';
import { StepTitle } from '../kit/StepTitle';

export type SignUpParams = Newcomer & {
  email?: FormField;
  /** The server knows no account of that address. */
  isEmailVerified?: boolean;
};

const isEmail = (text = '') => text !== '' && formValidators.email()(text).isValid;

/** Signs up with an e-mail address and a password. */
export function SignUp({ navigation, route: { params } }: ScreenProps<'SignUp'>) {
  // Whoever comes back from signing in with another address begins with that one.
  return <SignUpForm key={params.email?.value} {...params} isOnShow={() => navigation.isFocused()} />;
}

/** First the address alone; when it is free, the rest. */
function SignUpForm({ isOnShow, ...params }: SignUpParams & { isOnShow: () => boolean }) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const newcomer = pickNewcomer(params);
  const { originCountry, destinationCountry } = newcomer;

  const [email, changeEmail] = useFormField({ value: params.email?.value ?? '' });
  const [password, changePassword] = useFormField();
  const [firstName, changeFirstName] = useFormField();
  const [lastName, changeLastName] = useFormField();
  const [refusal, setRefusal] = useState<{ address: string; message?: string }>();
  const [isEmailVerified, setIsEmailVerified] = useState(params.isEmailVerified ?? false);

  const emailInput = useRef<FormInputHandle>(null);
  const passwordInput = useRef<FormInputHandle>(null);
  const firstNameInput = useRef<FormInputHandle>(null);
  const lastNameInput = useRef<FormInputHandle>(null);

  const address = email.value ?? '';
  const isRefused = address === refusal?.address;
  const isAllowed = isEmailVerified
    ? !isRefused && [email, password, firstName, lastName].every(({ isValid }) => isValid !== false)
    : address !== '';

  const { submit: goOn, isBusy: isVerifying } = useSubmit(async () => {
    if (!isEmail(address)) {
      emailInput.current?.handleInputBlur();
      return;
    }
    const exists = await dispatch(hasAccount(address)).catch((err: unknown) => {
      // The server decides at the sign-up.
      Logger.error({ message: 'failed to verify email', err, email });
      return false;
    });
    if (!exists) setIsEmailVerified(true);
    else if (isOnShow())
      navigationService.navigate(screenNames.SignIn, { ...newcomer, email: address }, { noPush: true });
  });

  const checkGivenEmail = useEffectEvent(() => {
    if (address === '') return;
    if (isEmailVerified) emailInput.current?.handleInputBlur();
    else void goOn();
  });
  useEffect(() => checkGivenEmail(), []);

  const reportResult = (result: { success: boolean; failureReason?: string }) =>
    analytics.actionEvents.onboardingClickedClickedGetStarted({ email: address, ...result }).dispatch();

  const fail = (err: unknown) => {
    Logger.error(`sign up failed: ${err}`);
    const { field, message, signUp: texts } = authErrors[getErrorCode(err) ?? NaN] ?? {};
    const failureReason = field ? message : texts?.message;
    if (failureReason) reportResult({ success: false, failureReason });
    if (field !== 'email') {
      showAuthError('signUp', err);
      return;
    }
    setRefusal({ address, message });
    emailInput.current?.focus();
  };

  const signUp = async () => {
    await dispatch(restoreAnnotations());
    await dispatch(
      signUpNewcomer({
        method: 'email',
        credentials: {
          email: address,
          password: password.value,
          firstName: firstName.value,
          lastName: lastName.value,
        },
        newcomer,
        openStep: (screenName, stepParams) => {
          reportResult({ success: true });
          navigationService.replace(screenName, stepParams);
        },
      }),
    );
  };

  const { submit, isBusy: isSubmitting } = useSubmit(async () => {
    if (isAllowed) {
      keyboard.dismiss();
      await signUp();
      return;
    }
    [emailInput, passwordInput, firstNameInput, lastNameInput].forEach(input => input.current?.handleInputBlur());
    dialogs.alert('There was a problem', 'Please review the form and try again', [{ text: 'OK' }]);
  }, fail);

  const header = t('onboarding.sign_up.page_header');
  return (
    <AccountForm>
      <FormTop />
      <TurningRow text={header} style={styles.row}>
        <StepTitle>{header}</StepTitle>
        {originCountry && destinationCountry && <CountriesIcons size={30} {...{ originCountry, destinationCountry }} />}
      </TurningRow>
      <View>
        <EmailInput
          ref={emailInput}
          {...email}
          errorText={isRefused ? refusal.message : email.errorText}
          onChange={changeEmail}
          isInitiallyFocused={address === ''}
          returnKeyType={isEmailVerified ? 'next' : 'done'}
          blurOnSubmit={false}
          onSubmitEditing={() => (isEmailVerified ? passwordInput.current?.focus() : goOn())}
          testID="signupEmailInput"
        />
        {isEmailVerified && (
          <>
            <PasswordInput
              ref={passwordInput}
              {...password}
              onChange={changePassword}
              isInitiallyFocused
              autoComplete="new-password"
              blurOnSubmit={false}
              onSubmitEditing={() => firstNameInput.current?.focus()}
              testID="signupPasswordInput"
            />
            <TurningRow text={header} style={styles.names}>
              <NameInput
                ref={firstNameInput}
                name="first"
                {...firstName}
                onChange={changeFirstName}
                returnKeyType="next"
                blurOnSubmit={false}
                onSubmitEditing={() => lastNameInput.current?.focus()}
                testID="signupFirstNameInput"
                style={styles.name}
              />
              <NameInput
                ref={lastNameInput}
                name="last"
                {...lastName}
                onChange={changeLastName}
                returnKeyType="done"
                onSubmitEditing={() => void submit()}
                testID="signupLastNameInput"
                style={styles.name}
              />
            </TurningRow>
            <ArrivalCover duration={500} />
          </>
        )}
      </View>
      <SubmitButton
        label={t(isEmailVerified ? 'onboarding.sign_up.submit_button' : 'common.buttons.next')}
        isDisabled={!isAllowed}
        busy={isVerifying || isSubmitting}
        onPress={() => (isEmailVerified ? void submit() : goOn())}
        wrapperStyle={styles.button}
        testID="signupSubmitBtn"
      />
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: 10 },
  names: { gap: 15, alignItems: 'flex-start' },
  name: { flex: 1 },
  button: { marginTop: 40, marginBottom: 15 },
});
