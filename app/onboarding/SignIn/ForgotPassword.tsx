import { StyleSheet } from 'react-native';

import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { useFormField } from '@/components/shared/forms/useFormField';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { isShortDevice } from '@/core/windowHeight';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';

import { AccountForm } from '../account/AccountForm';
import { EmailInput } from '../account/EmailInput';
import { FormTop } from '../account/FormTop';
import { getErrorCode, showFailure } from '../account/showAuthError';
import { SubmitButton } from '../kit';
import { StepTitle } from '../kit/StepTitle';

/** Nobody learns here which addresses have an account, so a refused one counts as sent. */
const REFUSED_ADDRESS = 6;

/** Sends a mail whose link sets a new password. */
export function ForgotPassword({ route: { params } }: ScreenProps<'ForgotPassword'>) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { isKeyboardShown } = useKeyboard();
  const [email, changeEmail] = useFormField(params.email);

  const address = email.value ?? '';
  const { submit: send, isBusy } = useRevocableSubmit(
    address,
    async signal => {
      if (!email.isValid) return;
      keyboard.dismiss();
      const query = { domain: 'auth', key: 'forgotPassword', params: { email: address } } as const;
      try {
        await dispatch(apiQuery({ query, signal }));
      } catch (err) {
        if (getErrorCode(err) !== REFUSED_ADDRESS) throw err;
      }
      if (!signal.aborted) navigationService.navigate(screenNames.EmailSent);
    },
    showFailure,
  );

  return (
    <AccountForm
      onBack={() => {
        keyboard.dismiss();
        navigationService.goBack();
      }}>
      <FormTop height={uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 47 + PICTURE.height} isFolded={isKeyboardShown}>
        <Image source={images.forgotPassword.forgot} resizeMode="contain" style={styles.picture} />
      </FormTop>
      <StepTitle>{t('onboarding.reset_password.page_header')}</StepTitle>
      <Text alignLocale size={18} lineHeight={22} color={vardumColors.b30} style={styles.explanation}>
        {t('onboarding.reset_password.explanation')}
      </Text>
      <EmailInput
        {...email}
        onChange={changeEmail}
        returnKeyType="send"
        blurOnSubmit={false}
        onSubmitEditing={() => void send()}
        style={styles.field}
        testID="forgotPasswordEmailInput"
      />
      <SubmitButton
        {...keepFocus}
        label={t('onboarding.reset_password.button')}
        busy={isBusy}
        disabled={!email.isValid}
        onPress={() => void send()}
        testID="forgotPasswordSubmitButton"
      />
    </AccountForm>
  );
}

// In some languages the texts need two lines, and the button belongs on the first sight of the screen.
const PICTURE = isShortDevice ? { width: 171, height: 150 } : { width: 245, height: 215 };

const styles = StyleSheet.create({
  picture: { ...PICTURE, alignSelf: 'flex-end' },
  explanation: { marginTop: 8 },
  field: { flexGrow: 0, marginTop: 8, marginBottom: 40 },
});
