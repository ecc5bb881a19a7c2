import { useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { CountriesIcons } from '@/components/shared/CountriesIcons';
import type { FormInputHandle } from '@/components/shared/forms/FormInput';
import { formValidators } from '@/components/shared/forms/formValidators';
import { useFormField } from '@/components/shared/forms/useFormField';
import { getCountryByCode } from '@/core/countries/countries';
import type { JourneyCountry, NationalityGroupRecord } from '@/core/records/member';
import { misc } from '@/core/storage/storedItems';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { waitAtMost } from '@/core/values';
import { videoAssets } from '@/core/videoAssets';
import { screenNames } from '@/core/vocabulary/routes';
import { isShortDevice } from '@/core/windowHeight';
import { getCommunityTranslationByOriginAndDestination } from '@/i18n/communityNames';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { SuggestedNationalitiesList } from './SuggestedNationalitiesList';
import { isScene, useScenes } from './useScenes';
import { useWaitingList } from './useWaitingList';
import { AccountForm } from '../account/AccountForm';
import { EmailInput } from '../account/EmailInput';
import { FormTop } from '../account/FormTop';
import { showFailure } from '../account/showAuthError';
import { HeaderMedia, SubmitButton } from '../kit';
import { getRelevantOnboardingScreen } from '../wizard/getRelevantOnboardingScreen';
import { saveJourney } from '../wizard/saveJourney';

export type NoNationalityParams = {
  initialScene?: string;
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  suggestedNationalities?: NationalityGroupRecord[];
};

const videos = {
  form: videoAssets.onboarding.no_nationality_still_in_work,
  submitted_waiting_list_form: videoAssets.onboarding.no_nationality_woman_lean,
  suggested_nationalities: videoAssets.onboarding.connect_with_nationality,
};

/** Whoever is on a silent line reads all the same that the app will write; the request goes on. */
const LONGEST_WAIT = 2000;

const isEmail = (text?: string): text is string => Boolean(text) && formValidators.email()(text ?? '').isValid;

/** Tells a new member that their community is still to come, and offers those that are there. */
export function NoNationality({ navigation, route: { params } }: ScreenProps<'NoNationality'>) {
  const { originCountry = {}, destinationCountry = {}, suggestedNationalities = [] } = params;
  const dispatch = useAppDispatch();
  const { t, locale } = useTexts();
  const { width } = useWindowDimensions();
  const { isKeyboardShown } = useKeyboard();
  const user = useUser();
  const ownEmail = isEmail(user?.email) ? user.email : '';
  const [email, changeEmail] = useFormField({ value: ownEmail });
  const emailInput = useRef<FormInputHandle>(null);
  const [selectedGroup, setSelectedGroup] = useState<NationalityGroupRecord>();
  const { scene, openScene, opacities } = useScenes(isScene(params.initialScene) ? params.initialScene : 'form');
  const isOffering = scene === 'suggested_nationalities';
  const waitAt = useWaitingList({
    userId: user?.id,
    ownEmail,
    fromCountry: originCountry.name,
    toCountry: destinationCountry.name,
  });

  // A failure leaves the member where they are, to try again.
  const {
    submit: attempt,
    isBusy,
    giveUp,
  } = useRevocableSubmit(
    selectedGroup?.id ?? '',
    (signal, step: (signal: AbortSignal) => Promise<void>) => step(signal),
    showFailure,
  );

  const goBack = () => {
    giveUp();
    keyboard.dismiss();
    if (isOffering) openScene('form');
    else navigationService.navigate(screenNames.SetUserNationality, { originCountry, destinationCountry });
  };
  useBackHandler(() => {
    goBack();
    return true;
  });

  const notifyMe = () => {
    const address = email.value;
    if (!isEmail(address)) {
      emailInput.current?.handleInputBlur();
      return;
    }
    void attempt(async signal => {
      await waitAtMost(LONGEST_WAIT, waitAt(address));
      if (!signal.aborted) openScene('submitted_waiting_list_form');
    });
  };

  const showSuggestions = () => {
    if (isEmail(email.value)) waitAt(email.value).catch(() => {});
    openScene('suggested_nationalities');
  };

  const join = async (group: NationalityGroupRecord, signal: AbortSignal) => {
    const groupOrigin = getCountryByCode(group.originNumericCountryCodes?.[0]);
    const origin = getCountryByCode(originCountry.countryCode) ?? groupOrigin;
    const destination = getCountryByCode(group.destinationNumericCountryCode);
    if (!origin || !destination) return; // such a group isn't offered
    const way = { originCountry: origin, destinationCountry: destination };
    analytics.actionEvents.onboardingJoinAlternateCommunity({ from: origin.name, to: destination.name }).dispatch();
    await misc.update({ nationalityChoices: { ...way, matchedNationality: group } });
    await dispatch(saveJourney({ ...way, signal }));
    if (signal.aborted) return;
    navigationService.navigate(getRelevantOnboardingScreen({ user, matchedNationality: group }), {
      matchedNationality: group,
      originCountry: groupOrigin,
      destinationCountry: destination,
    });
  };

  const text = (key: string) => t(`onboarding.no_nationality.${key}`);
  const title = text(`${scene}.title`);
  const isRightToLeft = isRTL(title);
  const hasLongNames = `${originCountry.name ?? ''}${destinationCountry.name ?? ''}`.length > LONGEST_LARGE_NAMES;
  const titleLook = { bolder: true, color: vardumColors.b30, ...(hasLongNames ? smallTitle : largeTitle) };
  const buttons = (
    <Animated.View style={[styles.buttons, { opacity: opacities.content }]}>
      {scene !== 'submitted_waiting_list_form' && (
        <SubmitButton
          {...keepFocus}
          label={text(`${scene}.button_text`)}
          isDisabled={isOffering && !selectedGroup}
          busy={isBusy}
          onPress={() => {
            if (!isOffering) notifyMe();
            else if (selectedGroup) void attempt(signal => join(selectedGroup, signal));
          }}
          testID="noNationalitySubmitBtn"
        />
      )}
      {scene === 'form' && suggestedNationalities.length > 0 && (
        <Touchable
          disabled={isBusy}
          onPress={showSuggestions}
          style={styles.link}
          testID="noNationalityShowSuggestedBtn">
          <Text center bold size={16} color={vardumColors.green}>
            {text('form.show_suggested_nationalities')}
          </Text>
        </Touchable>
      )}
    </Animated.View>
  );
  return (
    <AccountForm onBack={goBack} footer={buttons}>
      <FormTop height={isShortDevice ? undefined : width / HeaderMedia.aspectRatio} isFolded={isKeyboardShown}>
        {!isShortDevice && (
          <Animated.View style={{ opacity: opacities.title }}>
            <HeaderMedia key={scene} videoSource={videos[scene]} wrapperStyle={styles.media} />
          </Animated.View>
        )}
      </FormTop>
      {!isOffering && (
        <CountriesIcons
          originCountry={originCountry}
          destinationCountry={destinationCountry}
          size={30}
          style={[isRightToLeft && styles.atRight, { opacity: opacities.icon }]}
        />
      )}
      <Animated.View style={[styles.texts, { opacity: opacities.title }]}>
        <Text alignLocale {...titleLook}>
          {scene === 'form' && (
            <Text {...titleLook} color={vardumColors.green}>
              {getCommunityTranslationByOriginAndDestination({
                originCountry,
                destinationCountry,
                forcedLocale: locale,
              })}
              {'\n'}
            </Text>
          )}
          {title}
        </Text>
        {!isOffering && (
          <Text alignLocale size={18} lineHeight={22} color={vardumColors.b30}>
            {text(`${scene}.info`)}
          </Text>
        )}
      </Animated.View>
      {isOffering && (
        <Animated.View style={{ opacity: opacities.content }}>
          <SuggestedNationalitiesList
            data={suggestedNationalities}
            selectedId={selectedGroup?.id}
            onSelectedSuggested={setSelectedGroup}
          />
        </Animated.View>
      )}
      {scene === 'form' && (
        <Animated.View style={{ opacity: opacities.form }}>
          <EmailInput
            ref={emailInput}
            {...email}
            autoComplete="email"
            onChange={changeEmail}
            onSubmitEditing={notifyMe}
            testID="noNationalityEmailInput"
          />
        </Animated.View>
      )}
    </AccountForm>
  );
}

const LONGEST_LARGE_NAMES = 16;
const largeTitle = { size: 32, lineHeight: 38 };
const smallTitle = { size: 28, lineHeight: 34 };

const styles = StyleSheet.create({
  media: { marginTop: 0 },
  atRight: { alignSelf: 'flex-end' },
  texts: { gap: 10, marginVertical: 15 },
  buttons: { paddingTop: 10, paddingHorizontal: 15 },
  link: { paddingTop: 20, paddingBottom: 5 },
});
