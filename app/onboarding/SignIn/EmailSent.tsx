import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { GoBackButton, HeaderMedia, Wrapper } from '../kit';
import { videoAssets } from '../kit/videoAssets';

/** The mail with the link to a new password is on its way. */
export function EmailSent() {
  const { width } = useWindowDimensions();
  const height = width / VIDEO_RATIO;
  return (
    <Wrapper style={styles.screen}>
      <GoBackButton />
      <HeaderMedia videoSource={videoAssets.forgotPassword} wrapperStyle={styles.media} videoStyle={{ height }} />
      <View style={styles.texts}>
        <Text alignLocale bold size={32} lineHeight={35} color={vardumColors.b30}>
          {i18n.t('onboarding.password_reset_modal.title')}
        </Text>
        <Text alignLocale size={18} lineHeight={22} color={vardumColors.b30} style={styles.explanation}>
          {i18n.t('onboarding.reset_password.explanation')}
        </Text>
      </View>
      <View style={styles.button}>
        <TextButton size="big50Height" onPress={() => navigationService.navigate(screenNames.SignIn)}>
          {i18n.t('onboarding.password_reset_modal.dismiss_button')}
        </TextButton>
      </View>
    </Wrapper>
  );
}

const VIDEO_RATIO = 1.7742857143;

const styles = StyleSheet.create({
  screen: { paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20 },
  media: { marginTop: 0 },
  texts: { flex: 1, paddingTop: 59, paddingHorizontal: 15 },
  explanation: { width: '75%', marginTop: 8 },
  button: { paddingHorizontal: 15 },
});
