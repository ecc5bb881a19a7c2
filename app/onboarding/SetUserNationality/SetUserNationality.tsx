import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { getShownName } from '@/search/countrySearch';
import { SearchCountry } from '@/search/SearchCountry';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { analytics } from '@/telemetry/analytics';

import { HeaderMedia, OnboardingInputField, useSlideUpModal, Wrapper } from '../kit';
import { LanguageButton } from './LanguageButton';
import { LanguageSelectorList } from './LanguageSelectorList';
import type { CountryField } from './linkCampaign';
import { suggestCountries } from './suggestCountries';
import { useNationalityChoices } from './useNationalityChoices';
import { useSubmission } from './useSubmission';
import { useSuggestedCountries } from './useSuggestedCountries';
import { chooseLanguage } from './wizardLanguage';
import type { OnboardingInputFieldHandle } from '../kit/OnboardingInputField';
import { StepTitle } from '../kit/StepTitle';
import { WelcomeAuthButtons } from '../kit/WelcomeAuthButtons';
import { useNoWayBack } from '../wizard/useWizardStep';

const fields = [
  { name: 'destinationCountry', texts: 'destination_field', tooltip: 'destination', testID: 'signupDestinationButton' },
  { name: 'originCountry', texts: 'origin_field', tooltip: 'origin', testID: 'signupOriginButton' },
] as const;

const setCountryEvents = {
  originCountry: analytics.actionEvents.onboardingSetOriginCountry,
  destinationCountry: analytics.actionEvents.onboardingSetDestinationCountry,
};

const USA = 840;
const LANGUAGES = 'lang';

/** The first step: where the newcomer comes from and lives, which leads to the people of the same way. */
export function SetUserNationality({ route }: ScreenProps<'SetUserNationality'>) {
  const { height } = useWindowDimensions();
  const { t, locale } = useTexts();
  const user = useUser();
  const { showModal, hideModal, visibleModal } = useSlideUpModal();
  const suggested = useSuggestedCountries();
  const choices = useNationalityChoices(route.params);
  const { countries, way, isSameCountry } = choices;
  const { submit, isBusy, giveUp } = useSubmission(choices);
  const [showErrors, setShowErrors] = useState(false);
  const inputs = useRef<Partial<Record<CountryField, OnboardingInputFieldHandle | null>>>({});
  useNoWayBack();

  const hideHints = () => fields.forEach(({ name }) => inputs.current[name]?.hideHint());

  const showSheet = (sheet: Parameters<typeof showModal>[0]) => {
    hideHints();
    giveUp();
    showModal(sheet);
  };

  const openCountries = (field: CountryField) =>
    showSheet({
      type: field,
      content: (
        <View style={styles.countries}>
          <SearchCountry
            suggestedCountries={suggestCountries(field, { ...choices, suggested })}
            shouldRenderNote={({ countryCode }) => field === 'originCountry' && countryCode === USA}
            onClose={hideModal}
            onSelectResult={({ country }) => {
              setCountryEvents[field]({ country: country.name }).dispatch();
              choices.choose(field, country);
              hideModal();
            }}
          />
        </View>
      ),
    });

  const selectLanguage = (to: string) => {
    analytics.actionEvents.onboardingLanguageChanged({ from: locale, to }).dispatch();
    chooseLanguage(to);
    hideModal();
  };
  const openLanguages = () =>
    showSheet({
      type: LANGUAGES,
      content: <LanguageSelectorList onSelectLanguage={selectLanguage} onClose={hideModal} />,
    });

  const isTall = height >= TALL_WINDOW;
  const isRoomy = height > TALL_WINDOW + 40;
  return (
    <Wrapper
      // What can be pressed takes the touch itself.
      onStartShouldSetResponder={() => {
        hideHints();
        return false;
      }}>
      <HeaderStatusBar barStyle="dark-content" />
      <LanguageButton locale={locale} isOpen={visibleModal === LANGUAGES} onPress={openLanguages} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={isTall ? styles.belowBar : styles.belowLanguage}>
          {isTall && <HeaderMedia imageSource={images.onboarding.set_nationality_bg} imageStyle={styles.picture} />}
        </View>
        <View style={styles.form}>
          <StepTitle style={{ marginBottom: isRoomy ? 64 : 32 }}>
            {t('onboarding.set_user_nationality.title')}
          </StepTitle>
          <View style={[styles.fields, { minHeight: isRoomy ? 200 : 180 }]}>
            {fields.map(({ name, texts, tooltip, testID }) => {
              const country = countries[name];
              const translate = (key: string) => t(`onboarding.set_user_nationality.${texts}.${key}`);
              return (
                <OnboardingInputField
                  key={name}
                  ref={input => {
                    inputs.current[name] = input;
                  }}
                  isDummy
                  label={translate(country ? 'label' : 'label_empty_field')}
                  placeholderText={translate('placeholder')}
                  placeholderIconName="search"
                  value={country && getShownName(country, locale)}
                  renderIcon={() => <CountryIcon countryCode={country?.countryCode} size={25} />}
                  hintText={translate('hint_text')}
                  onPressHintIcon={() => {
                    analytics.actionEvents.onboardingTooltipView({ field: tooltip }).dispatch();
                    fields.forEach(other => other.name !== name && inputs.current[other.name]?.hideHint());
                  }}
                  showError={showErrors}
                  onPress={() => openCountries(name)}
                  testID={testID}
                  containerStyle={styles.field}
                />
              );
            })}
            {isSameCountry && (
              <Text alignLocale role="alert" size={14} lineHeight={20} color={vardumColors.red}>
                {t('onboarding.set_user_nationality.validations.same_country')}
              </Text>
            )}
          </View>
          <WelcomeAuthButtons
            isSubmitDisabled={!way}
            isBusy={isBusy}
            isConnected={user !== null}
            onClickSignUp={() => {
              if (way) void submit(way);
              else setShowErrors(true);
            }}
            onClickSignIn={() => navigationService.navigate(screenNames.SignIn, {}, { noPush: true })}
            signUpTestID="setUserNationalitySubmitButton"
          />
        </View>
      </ScrollView>
    </Wrapper>
  );
}

/** From here on there is room for the picture. */
const TALL_WINDOW = uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 674;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  belowBar: { paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 40 },
  belowLanguage: { paddingTop: LanguageButton.bottom + 15 },
  picture: { width: 285, height: 230 },
  form: { flexGrow: 1, paddingHorizontal: 15 },
  // The buttons stand where the next steps have theirs.
  fields: { flexGrow: 1 },
  field: { marginBottom: 25 },
  countries: {
    flex: 1,
    paddingTop: 15,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: vardumColors.white,
  },
});
