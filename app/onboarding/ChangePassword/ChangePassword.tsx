import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiCommandTextButton } from '@/components/kit/buttons/ApiCommandTextButton';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { PasswordInput } from '@/components/shared/forms';
import type { FormInputHandle, FormInputReport } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { changedPassword } from '@/shell/session/changedPassword';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { AccountForm } from '../account/AccountForm';
import { FormTop } from '../account/FormTop';
import { oneAtATime } from '../account/oneAtATime';
import { getErrorCode, showFailure } from '../account/showAuthError';

const MIN_CHARS = 8;

const t = (name: string) => i18n.t(`change_password.${name}`);

/** Sets a new password: with the old one, or with the token of the link in a mail. */
export function ChangePassword({ navigation, route }: ScreenProps<{ token?: string }>) {
  const dispatch = useAppDispatch();
  const [token] = useState(route.params.token || undefined);
  const [oldPassword, changeOldPassword] = useFormField({ value: '', isValid: true });
  const [newPassword, changeNewPassword] = useFormField();
  const [confirmation, changeConfirmation] = useFormField();
  const [isConfirmationLeft, setIsConfirmationLeft] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const newPasswordInput = useRef<FormInputHandle>(null);
  const confirmationInput = useRef<FormInputHandle>(null);

  // It opens the account, so nothing that remembers the screen's params gets to keep it.
  useEffect(() => navigation.setParams({ token: undefined }), [navigation]);

  const isMatch = confirmation.value === newPassword.value;
  const isBlocked = !isMatch || [oldPassword, newPassword, confirmation].some(({ isValid }) => isValid === false);
  const isMismatchShown = !isMatch && isConfirmationLeft && Boolean(confirmation.value && newPassword.isValid);

  const fail = (err: unknown) => {
    const isLinkRefused = token !== undefined && getErrorCode(err) !== undefined;
    if (isLinkRefused) ErrorModal.showAlert(t('error_modal.header'), t('error_modal.body'), t('error_modal.button'));
    else showFailure(err, t('error'));
  };

  const save = async () => {
    if (isBlocked || isSaving) return;
    keyboard.dismiss();
    setIsSaving(true);
    const passwords = { oldPassword: oldPassword.value, newPassword: newPassword.value ?? '' };
    await oneAtATime(() => dispatch(changedPassword({ ...passwords, token, onError: fail })));
    setIsSaving(false);
  };

  return (
    <AccountForm
      onBack={() => {
        keyboard.dismiss();
        navigationService.goBack();
      }}>
      <FormTop>
        <Text center medium size={16} lineHeight={30} color={vardumColors.realBlack} style={styles.header}>
          {t('header')}
        </Text>
      </FormTop>
      <View style={styles.fields}>
        {token === undefined && (
          <PasswordInput
            {...oldPassword}
            onChange={changeOldPassword}
            label={t('old_password_label')}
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
          label={t('new_password_label')}
          validations={[{ type: 'minLength', value: MIN_CHARS, errorText: t('new_password_error') }]}
          isInitiallyFocused={token !== undefined}
          autoComplete="new-password"
          blurOnSubmit={false}
          onSubmitEditing={() => confirmationInput.current?.focus()}
          testID="newPasswordInput"
        />
        <PasswordInput
          ref={confirmationInput}
          {...confirmation}
          errorText={isMismatchShown ? t('repeat_new_password_error') : confirmation.errorText}
          onChange={(report: FormInputReport) => {
            setIsConfirmationLeft(report.value === undefined);
            changeConfirmation(report);
          }}
          label={t('repeat_new_password_label')}
          validations={[]}
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={() => void save()}
          testID="confirmNewPasswordInput"
        />
      </View>
      <ApiCommandTextButton
        {...keepFocus}
        command="auth.changePassword"
        size="big50Height"
        busy={isSaving}
        disabled={isBlocked}
        onPress={() => void save()}
        testID="savePasswordButton">
        {t('save_button')}
      </ApiCommandTextButton>
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  // On the line of the back button.
  header: { marginBottom: 5 },
  fields: { marginHorizontal: 5, marginBottom: 30 },
});
