import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { AwesomeIcon } from '@/components/kit/icons';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { shouldAvoidFBSDK } from '@/core/device';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';
import { videoAssets } from '@/core/videoAssets';
import { screenNames } from '@/core/vocabulary/routes';
import { isHighDevice, isShortDevice } from '@/core/windowHeight';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { Logger } from '@/telemetry/log/Logger';

import { isAppleAuthSupported } from '../account/appleAuth';
import { pickNewcomer, type Newcomer } from '../account/newcomer';
import { showAuthError } from '../account/showAuthError';
import { GoBackButton, HeaderMedia, Wrapper } from '../kit';
import { AppleSignUpBtn, EmailSignUpBtn, FBSignUpBtn, JoinNationalityTitle } from '../signUpParts';
import { LegalText } from './LegalText';

export type SignUpMethodsParams = Newcomer & {
  /** The group on show: the matched one, or a placeholder. */
  nationality?: Newcomer['matchedNationality'];
};

/** The newcomer chooses how to sign up. */
export function SignUpMethods({ route: { params } }: ScreenProps<'SignUpMethods'>) {
  const newcomer = pickNewcomer(params);
  const { originCountry, destinationCountry, matchedNationality } = newcomer;
  const { t } = useTexts();
  const [hasConsented, setHasConsented] = useState(true);
  const [isConsentMissing, setIsConsentMissing] = useState(false);
  const needsConsent = Boolean(destinationCountry?.isGDPR);

  const isWayKnown = Boolean(originCountry && destinationCountry);
  useEffect(() => {
    if (isWayKnown) return;
    const message = 'Reached sign up methods without origin or destination';
    Logger.debug({ message, originCountry, destinationCountry, matchedNationality });
  }, [isWayKnown, originCountry, destinationCountry, matchedNationality]);

  const goBack = () => {
    if (!isWayKnown) return;
    navigationService.replace(screenNames.SetUserNationality, {
      originCountry,
      destinationCountry,
      matchedNationality,
    });
  };
  useBackHandler(() => {
    goBack();
    return true;
  });

  const checkConsent = () => {
    setIsConsentMissing(!hasConsented);
    return hasConsented;
  };
  const validate = needsConsent ? checkConsent : undefined;
  const showErrorAlert = (err: unknown) => showAuthError('signUp', err);

  const consentColor = isConsentMissing ? vardumColors.red : vardumColors.b30;
  const consentText = t('onboarding.sign_up_methods_screen.gdpr_disclaimer');
  return (
    <Wrapper>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {!isShortDevice && (
          <HeaderMedia videoSource={videoAssets.onboarding.signUpMethods} wrapperStyle={styles.media} />
        )}
        <View style={styles.title}>
          <JoinNationalityTitle
            nationality={params.nationality}
            originCountry={originCountry}
            destinationCountry={destinationCountry}
            translationKey="sign_up_methods_screen"
            textStyle={styles.titleText}
            numbersStyle={styles.numbers}
            smallTextStyle={[styles.titleText, styles.smallText]}
            smallNumbersStyle={[styles.numbers, styles.smallText]}
          />
        </View>
        <View style={[styles.methods, needsConsent && styles.aboveConsent]}>
          {!shouldAvoidFBSDK && <FBSignUpBtn {...newcomer} validate={validate} showErrorAlert={showErrorAlert} />}
          <EmailSignUpBtn
            validate={validate}
            onPress={() => navigationService.navigate(screenNames.SignUp, newcomer)}
          />
          {isAppleAuthSupported() && (
            <AppleSignUpBtn {...newcomer} validate={validate} showErrorAlert={showErrorAlert} />
          )}
        </View>
        {needsConsent ? (
          <TurningRow text={consentText} style={styles.consent}>
            <Checkbox
              size="small"
              value={hasConsented}
              selectedBackgroundColor={vardumColors.green}
              aria-label={consentText
                .replace('%0%', t('onboarding.sign_up.legal.terms_of_service'))
                .replace('%1%', t('onboarding.sign_up.legal.privacy_policy'))}
              onChange={({ value }) => {
                setHasConsented(value);
                if (value) setIsConsentMissing(false);
              }}
              style={isConsentMissing && styles.missing}
              testID="signUpConsent"
            />
            <LegalText
              textKey="onboarding.sign_up_methods_screen.gdpr_disclaimer"
              termsKey="onboarding.sign_up.legal.terms_of_service"
              size={13}
              lineHeight={20}
              color={consentColor}
              linkProps={{ style: styles.underlined }}
              style={styles.consentText}
            />
          </TurningRow>
        ) : (
          <Text center forceRTL={isRTL(t('onboarding.sign_up_methods_screen.disclaimer'))} style={styles.disclaimer}>
            <AwesomeIcon name="lock-alt" size={12} color={vardumColors.b60} />{' '}
            <LegalText
              textKey="onboarding.sign_up_methods_screen.disclaimer"
              termsKey="onboarding.sign_up.legal.terms_link"
              size={12}
              lineHeight={17}
              color={vardumColors.b60}
              linkProps={{ color: vardumColors.green }}
            />
          </Text>
        )}
      </ScrollView>
      <GoBackButton onPress={goBack} />
    </Wrapper>
  );
}

const titleTop = isHighDevice ? 40 : isShortDevice ? 90 : 0;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  media: { marginTop: isHighDevice ? 20 : 0, marginBottom: 4 },
  title: { marginTop: titleTop, marginHorizontal: 15 },
  titleText: {
    fontSize: 32,
    lineHeight: 38,
    fontFamily: vardumFonts.bold,
    fontWeight: vardumFontWeights.bold,
    color: vardumColors.b30,
  },
  numbers: {
    fontSize: 32,
    lineHeight: 35,
    fontFamily: vardumFonts.bold,
    fontWeight: vardumFontWeights.bold,
    color: vardumColors.b30,
  },
  smallText: { fontSize: 24, lineHeight: 32 },
  methods: { gap: 12, marginTop: 52, marginHorizontal: 15 },
  aboveConsent: { marginTop: 28 },
  consent: { alignItems: 'flex-start', gap: 15, marginTop: 20, marginHorizontal: 15, marginBottom: 27 },
  consentText: { flex: 1 },
  missing: { borderColor: vardumColors.red },
  underlined: { textDecorationLine: 'underline' },
  disclaimer: { lineHeight: 17, marginTop: 20, marginHorizontal: 15 },
});
