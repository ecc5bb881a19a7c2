import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { FormInput, type FormInputHandle } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import { Header } from '@/components/shared/headers/Header';
import { get, isNil } from '@/core/collections';
import { uiConstants, vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { updateProfile } from '@/store/actions/profileActions';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { selectMember, selectMemberId } from '@/store/selectors/member';

/** The server tells in words why it refuses an address. */
function tellRefusal(error: unknown) {
  const { code, message } = Object(get(error, 'response.data.error'));
  ErrorModal.showAlert(i18n.t('profile.settings.email_change_failed'), isNil(code) ? undefined : message);
}

/** Gives the account another e-mail address. */
export function ChangeEmail({ route: { key } }: ScreenProps<'ChangeEmail'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId) ?? '';
  const member = useAppSelector(selectMember);
  const user = useAppSelector(({ profile }) => profile[userId]?.data?.user) ?? member;
  const [email, changeEmail] = useFormField({ value: user?.email ?? '' });
  const input = useRef<FormInputHandle>(null);
  const untilOnShow = useUntilOnShow();

  const { submit: save, isBusy } = useSubmit(async () => {
    const { value = '' } = email;
    if (!input.current?.validate(value).isValid) {
      input.current?.handleInputBlur();
      return;
    }
    await dispatch(apiCommand('users.changeEmail', { email: value }));
    // Changes nothing: its answer brings the new address to all who show it. The request reports a failure.
    dispatch(updateProfile({ userId, delta: { user: user ?? undefined } })).catch(() => {});
    await untilOnShow();
    navigationService.goBack({ key });
  }, tellRefusal);

  return (
    <KeyboardAvoidingView style={styles.screen} keyboardVerticalOffset={0}>
      <Header hasBackButton isHideSearch backgroundColor={vardumColors.paleGreyTwo} />
      <View style={styles.content}>
        <FormInput
          ref={input}
          {...email}
          label={t('common.form.email')}
          validations={['email']}
          isInitiallyFocused
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          onChange={changeEmail}
          testID="changeEmailInput"
        />
      </View>
      <View style={styles.button}>
        <NewTextButton
          size="big60"
          busy={isBusy}
          customColor={vardumColors.azure}
          textStyle={styles.label}
          onPress={() => void save()}
          testID="changeEmailSubmit">
          {t('page.create.part2.save_button')}
        </NewTextButton>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  content: { padding: 20 },
  button: { marginTop: 'auto', paddingHorizontal: 15, paddingBottom: 15 + uiConstants.FOOTER_MARGIN_BOTTOM },
  label: { color: vardumColors.white },
});
