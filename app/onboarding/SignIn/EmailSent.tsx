import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';
import { videoAssets } from '@/core/videoAssets';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { GoBackButton, HeaderMedia, SubmitButton, Wrapper } from '../kit';
import { StepTitle } from '../kit/StepTitle';

/** The mail with the link to a new password is on its way. */
export function EmailSent() {
  const { width } = useWindowDimensions();
  const { t } = useTexts();
  const height = width / VIDEO_RATIO;
  return (
    <Wrapper style={styles.screen}>
      <GoBackButton />
      <HeaderMedia videoSource={videoAssets.forgotPassword} wrapperStyle={styles.media} videoStyle={{ height }} />
      <View style={styles.texts}>
        <StepTitle>{t('onboarding.password_reset_modal.title')}</StepTitle>
        <Text alignLocale size={18} lineHeight={22} color={vardumColors.b30} style={styles.explanation}>
          {t('onboarding.reset_password.explanation')}
        </Text>
      </View>
      <SubmitButton
        label={t('onboarding.password_reset_modal.dismiss_button')}
        onPress={() => navigationService.navigate(screenNames.SignIn)}
        wrapperStyle={styles.button}
      />
    </Wrapper>
  );
}

const VIDEO_RATIO = 1.7742857143;

const styles = StyleSheet.create({
  screen: { paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20 },
  media: { marginTop: 0 },
  texts: { flex: 1, paddingTop: 59, paddingHorizontal: 15 },
  explanation: { marginTop: 8 },
  button: { paddingHorizontal: 15 },
});
