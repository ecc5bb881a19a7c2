import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { PasswordInput } from '@/components/shared/forms';
import type { FormInputHandle, FormInputReport } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { changedPassword } from '@/shell/session/changedPassword';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { AccountForm } from '../account/AccountForm';
import { enterAccount } from '../account/enterAccount';
import { FormTop } from '../account/FormTop';
import { OtherWayLine } from '../account/OtherWayLine';
import { getErrorCode, showFailure } from '../account/showAuthError';
import { SubmitButton } from '../kit';
import { StepTitle } from '../kit/StepTitle';

const MIN_CHARS = 8;

/** Sets a new password: with the old one, or with the token of the link in a mail. */
export function ChangePassword({ navigation, route }: ScreenProps<'ChangePassword'>) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const [token] = useState(route.params.token || undefined);
  const [oldPassword, changeOldPassword] = useFormField({ value: '', isValid: true });
  const [newPassword, changeNewPassword] = useFormField();
  const [confirmation, changeConfirmation] = useFormField();
  const [isConfirmationLeft, setIsConfirmationLeft] = useState(false);
  const [isLinkExpired, setIsLinkExpired] = useState(false);
  const newPasswordInput = useRef<FormInputHandle>(null);
  const confirmationInput = useRef<FormInputHandle>(null);

  // It opens the account, so nothing that remembers the screen's params gets to keep it.
  useEffect(() => navigation.setParams({ token: undefined }), [navigation]);

  const isMatch = confirmation.value === newPassword.value;
  const isBlocked = !isMatch || [oldPassword, newPassword, confirmation].some(({ isValid }) => isValid === false);
  const isMismatchShown = !isMatch && isConfirmationLeft && Boolean(confirmation.value && newPassword.isValid);

  const fail = (err: unknown) => {
    const isLinkRefused = token !== undefined && getErrorCode(err) !== undefined;
    if (!isLinkRefused) {
      showFailure(err, t('change_password.error'));
      return;
    }
    setIsLinkExpired(true);
    ErrorModal.showAlert(
      t('change_password.error_modal.header'),
      t('change_password.error_modal.body'),
      t('change_password.error_modal.button'),
    );
  };

  const passwords = { oldPassword: oldPassword.value, newPassword: newPassword.value ?? '' };
  const { submit: save, isBusy } = useRevocableSubmit(
    JSON.stringify(passwords),
    async signal => {
      if (isBlocked) return;
      keyboard.dismiss();
      await enterAccount(signal, onError => dispatch(changedPassword({ ...passwords, token, signal, onError })));
    },
    fail,
  );

  return (
    <AccountForm
      onBack={() => {
        keyboard.dismiss();
        navigationService.goBack();
      }}>
      <FormTop />
      <StepTitle>{t('change_password.header')}</StepTitle>
      <View style={styles.fields}>
        {token === undefined && (
          <PasswordInput
            {...oldPassword}
            onChange={changeOldPassword}
            label={t('change_password.old_password_label')}
            validations={[]}
            isInitiallyFocused
            autoComplete="current-password"
            blurOnSubmit={false}
            onSubmitEditing={() => newPasswordInput.current?.focus()}
            testID="oldPasswordInput"
          />
        )}
        <PasswordInput
          ref={newPasswordInput}
          {...newPassword}
          onChange={changeNewPassword}
          label={t('change_password.new_password_label')}
          validations={[{ type: 'minLength', value: MIN_CHARS, errorText: t('change_password.new_password_error') }]}
          isInitiallyFocused={token !== undefined}
          autoComplete="new-password"
          blurOnSubmit={false}
          onSubmitEditing={() => confirmationInput.current?.focus()}
          testID="newPasswordInput"
        />
        <PasswordInput
          ref={confirmationInput}
          {...confirmation}
          errorText={isMismatchShown ? t('change_password.repeat_new_password_error') : confirmation.errorText}
          onChange={(report: FormInputReport) => {
            setIsConfirmationLeft(report.value === undefined);
            changeConfirmation(report);
          }}
          label={t('change_password.repeat_new_password_label')}
          validations={[]}
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={() => void save()}
          testID="confirmNewPasswordInput"
        />
      </View>
      <SubmitButton
        {...keepFocus}
        label={t('change_password.save_button')}
        busy={isBusy}
        disabled={isBlocked}
        onPress={() => void save()}
        testID="savePasswordButton"
      />
      {isLinkExpired && (
        <View style={styles.newLink}>
          <OtherWayLine
            question={t('change_password.error_modal.body')}
            way={t('onboarding.reset_password.page_header')}
            onPress={() => navigationService.replace(screenNames.ForgotPassword, {})}
            testID="newResetLink"
          />
        </View>
      )}
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  fields: { marginBottom: 30 },
  newLink: { marginTop: 20 },
});
