import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { CountriesIcons } from '@/components/shared/CountriesIcons';
import { PasswordInput } from '@/components/shared/forms';
import type { FormField, FormInputHandle } from '@/components/shared/forms/FormInput';
import { formValidators } from '@/components/shared/forms/formValidators';
import { useFormField } from '@/components/shared/forms/useFormField';
import { waitAtMost } from '@/core/values';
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
import { hasAccount, LONGEST_CHECK } from '../account/hasAccount';
import { NameInput } from '../account/NameInput';
import { pickNewcomer, signUpNewcomer, type Newcomer } from '../account/newcomer';
import { OtherWayLine } from '../account/OtherWayLine';
import { restoreAnnotations } from '../account/restoreAnnotations';
import { describeRefusal, EMAIL_TAKEN, getErrorCode, showAuthError } from '../account/showAuthError';
import { signUpDraft } from '../account/signUpDraft';
import { SubmitButton } from '../kit';
import { StepTitle } from '../kit/StepTitle';

export type SignUpParams = Newcomer & {
  email?: FormField;
  /** The server knows no account of that address. */
  isEmailVerified?: boolean;
  /** It has one: the newcomer wants to sign up with another address. */
  isEmailTaken?: boolean;
};

const isEmail = (text = '') => text !== '' && formValidators.email()(text).isValid;

/** Signs up with an e-mail address and a password. */
export function SignUp({ route: { params } }: ScreenProps<'SignUp'>) {
  const [opened, setOpened] = useState({ email: params.email, times: 1 });
  // Whoever comes back from signing in begins anew, with the address that was tried there.
  if (opened.email !== params.email) setOpened({ email: params.email, times: opened.times + 1 });
  return <SignUpForm key={opened.times} {...params} />;
}

/** First the address alone; when it is free, the rest. */
function SignUpForm(params: SignUpParams) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const newcomer = pickNewcomer(params);
  const { originCountry, destinationCountry } = newcomer;

  const [draft] = useState(signUpDraft.read);
  const givenAddress = params.isEmailTaken ? '' : params.email?.value || draft.email || '';
  const [email, changeEmail] = useFormField({ value: givenAddress });
  const [password, changePassword] = useFormField({ value: draft.password ?? '' });
  const [firstName, changeFirstName] = useFormField({ value: draft.firstName ?? '' });
  const [lastName, changeLastName] = useFormField({ value: draft.lastName ?? '' });
  const [takenAddress, setTakenAddress] = useState<string>();
  const [isEmailVerified, setIsEmailVerified] = useState(
    params.isEmailVerified || (email.value === draft.email && Boolean(draft.isEmailVerified)),
  );

  const emailInput = useRef<FormInputHandle>(null);
  const passwordInput = useRef<FormInputHandle>(null);
  const firstNameInput = useRef<FormInputHandle>(null);
  const lastNameInput = useRef<FormInputHandle>(null);

  const address = email.value ?? '';
  const typed = { email: address, password: password.value, firstName: firstName.value, lastName: lastName.value };
  const subject = JSON.stringify(typed);
  const isTaken = address === takenAddress;
  const isAllowed = isEmailVerified
    ? !isTaken && [email, password, firstName, lastName].every(({ isValid }) => isValid !== false)
    : address !== '';

  const openSignIn = () =>
    navigationService.navigate(screenNames.SignIn, { ...newcomer, email: address }, { noPush: true });

  const { submit: goOn, isBusy: isVerifying } = useRevocableSubmit(address, async signal => {
    if (!isEmail(address)) {
      emailInput.current?.handleInputBlur();
      return;
    }
    const check = dispatch(hasAccount(address)).catch((err: unknown) => {
      // The server decides at the sign-up.
      Logger.error({ message: 'failed to verify email', err, email });
      return false;
    });
    // It may still come while the newcomer types the rest.
    void check.then(exists => exists && setTakenAddress(address));
    const exists = await waitAtMost(LONGEST_CHECK, check);
    if (signal.aborted) return;
    if (exists) openSignIn();
    else setIsEmailVerified(true);
  });

  const checkGivenEmail = useEffectEvent(() => {
    if (!params.email?.value || params.isEmailTaken) return;
    if (isEmailVerified) emailInput.current?.handleInputBlur();
    else void goOn();
  });
  useEffect(() => checkGivenEmail(), []);

  const reportResult = (result: { success: boolean; failureReason?: string }) =>
    analytics.actionEvents.onboardingClickedClickedGetStarted({ email: address, ...result }).dispatch();

  const fail = (err: unknown) => {
    Logger.error(`sign up failed: ${err}`);
    const code = getErrorCode(err);
    const failureReason = describeRefusal(code);
    if (failureReason) reportResult({ success: false, failureReason });
    if (code !== EMAIL_TAKEN) {
      showAuthError('signUp', err);
      return;
    }
    setTakenAddress(address);
    emailInput.current?.focus();
  };

  const signUp = async (signal: AbortSignal) => {
    await dispatch(restoreAnnotations());
    await dispatch(
      signUpNewcomer({
        method: 'email',
        credentials: typed,
        newcomer,
        signal,
        openStep: (screenName, stepParams) => {
          reportResult({ success: true });
          navigationService.replace(screenName, stepParams);
        },
      }),
    );
  };

  const { submit, isBusy: isSubmitting } = useRevocableSubmit(
    subject,
    async signal => {
      if (isAllowed) {
        keyboard.dismiss();
        await signUp(signal);
        return;
      }
      [emailInput, passwordInput, firstNameInput, lastNameInput].forEach(input => input.current?.handleInputBlur());
      dialogs.alert(t('onboarding.errors.incomplete_form.header'), t('onboarding.errors.incomplete_form.body'), [
        { text: t('modals.after_report.button') },
      ]);
    },
    fail,
  );

  const keepDraft = useEffectEvent(() => signUpDraft.keep({ ...typed, isEmailVerified }));
  useEffect(() => keepDraft(), [subject, isEmailVerified]);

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
          errorText={isTaken ? t('onboarding.errors.email_taken') : email.errorText}
          onChange={changeEmail}
          isInitiallyFocused={address === ''}
          returnKeyType={isEmailVerified ? 'next' : 'done'}
          blurOnSubmit={false}
          onSubmitEditing={() => (isEmailVerified ? passwordInput.current?.focus() : goOn())}
          testID="signupEmailInput"
        />
        {isTaken && (
          <OtherWayLine
            question={t('onboarding.welcome.have_account')}
            way={t('onboarding.welcome.have_account_button')}
            onPress={openSignIn}
            testID="signupSignInLink"
          />
        )}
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
