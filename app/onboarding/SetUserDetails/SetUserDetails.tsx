import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { VardumIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import images from '@/core/images';
import type { ChosenAddress } from '@/core/records/search';
import { misc } from '@/core/storage/storedItems';
import { getFirstName } from '@/core/text/names';
import { vardumColors } from '@/core/tokens';
import { isHighDevice, isShortDevice } from '@/core/windowHeight';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { OnboardingInputField, SubmitButton, useSlideUpModal, Wrapper } from '../kit';
import { CitySheet, drawPin } from './CitySheet';
import { joinCommunity, openNextStep, type DestinationCity } from './joinCommunity';
import { showFailure } from '../account/showAuthError';
import { UserProfilePictureHeader } from '../UserProfilePictureHeader/UserProfilePictureHeader';
import { formatTopCitiesToMatchPlacesServiceResponse } from '../wizard/formatTopCitiesToMatchPlacesServiceResponse';
import { useResumedStep } from '../wizard/useWizardStep';

const SUGGESTED_CITIES = 7;

/** Where most people of the member's group live. */
async function getTopCities() {
  const device = await misc.get();
  const cities = device?.nationalityChoices?.matchedNationality?.topCities ?? [];
  return cities.slice(0, SUGGESTED_CITIES).map(formatTopCitiesToMatchPlacesServiceResponse);
}

/** The new member shows their face and names their city, and is then with its community. */
export function SetUserDetails({ route }: ScreenProps<'SetUserDetails'>) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { showModal, hideModal } = useSlideUpModal();
  const user = useUser();
  const form = useRef<ScrollView>(null);
  const [name] = useState(user?.name ?? '');
  const [destinationCity, setDestinationCity] = useState<DestinationCity>();
  const [isCityMissing, setIsCityMissing] = useState(false);
  useResumedStep(route.name);

  const chooseCity = ({ value, id }: ChosenAddress) => {
    const country = user?.journey?.originCountry?.name;
    analytics.actionEvents.onboardingSetCity({ country, city: value }).dispatch();
    closeSheet();
    setDestinationCity({ name: value, cityId: id });
    setIsCityMissing(false);
  };
  const closeSheet = () => {
    keyboard.dismiss();
    hideModal();
  };

  const openSheet = async () => {
    giveUp();
    const country = String(user?.journey?.destinationCountry?.placeSearchCountryFilter ?? '').toLowerCase();
    dispatch(initSearchAddress({ country, isCities: true }));
    const topCities = await getTopCities();
    showModal({
      type: 'city',
      content: <CitySheet topCities={topCities} onCityChosen={chooseCity} onClose={closeSheet} />,
    });
  };

  const { submit, isBusy, giveUp } = useRevocableSubmit(
    '',
    async (signal, city: DestinationCity) => {
      await dispatch(joinCommunity(city, signal));
      if (!signal.aborted) await dispatch(openNextStep());
    },
    err => {
      Logger.error({ message: 'failed to submit setUserDetails form', destinationCity, err });
      showFailure(err);
    },
  );

  const goOn = () => {
    if (destinationCity) {
      void submit(destinationCity);
      return;
    }
    setIsCityMissing(true);
    form.current?.scrollTo({ y: 300, animated: true });
  };

  const field = 'onboarding.set_user_details.destination_city_field';
  return (
    <Wrapper>
      <HeaderStatusBar barStyle="dark-content" />
      <ScrollView ref={form} keyboardDismissMode="on-drag" contentContainerStyle={styles.content}>
        <UserProfilePictureHeader
          showModal={showModal}
          hideModal={hideModal}
          modalStyle={styles.sheet}
          isSmaller={!isHighDevice}
        />
        <Text
          center
          bolder
          size={name.length > 16 ? 28 : 32}
          lineHeight={40}
          numberOfLines={1}
          color={vardumColors.b30}
          style={styles.name}>
          {getFirstName(name)}
        </Text>
        {!isShortDevice && (
          <Text center size={16} lineHeight={22} color={vardumColors.b60}>
            {t('onboarding.set_user_details.sub_title')}
          </Text>
        )}
        <View style={styles.city}>
          <OnboardingInputField
            isDummy
            labelSize="small"
            label={destinationCity && t(`${field}.label`)}
            placeholderText={t(`${field}.placeholder`)}
            value={destinationCity?.name}
            renderIconHandled
            renderIcon={({ isValid }) =>
              isValid ? drawPin() : <VardumIcon name="search" size={22} color={vardumColors.green} />
            }
            showError={isCityMissing}
            picture={<Image source={images.onboarding.skyline} resizeMode="contain" style={styles.skyline} />}
            onPress={openSheet}
            testID="signupSearchCityButton"
            containerStyle={styles.field}
          />
        </View>
      </ScrollView>
      <SubmitButton
        isDisabled={!destinationCity}
        busy={isBusy}
        onPress={goOn}
        wrapperStyle={styles.button}
        testID="setUserDetailsSubmitButton"
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 20 },
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden', backgroundColor: vardumColors.white },
  // The greeting reaches down from the picture.
  name: { marginTop: isHighDevice ? 40 : 5, marginHorizontal: 15 },
  city: { marginTop: 10, marginHorizontal: 15 },
  // The label comes with a city, and moves nothing.
  field: { minHeight: 60, justifyContent: 'flex-end' },
  skyline: { width: 75, maxWidth: '100%', height: 38 },
  button: { paddingHorizontal: 15, paddingTop: 10 },
});
