import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Text } from '@/components/kit/texts/Text';
import { getFirstName } from '@/core/text/names';
import { uiConstants, vardumColors } from '@/core/tokens';
import { videoAssets } from '@/core/videoAssets';
import { genderType } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { isHighDevice, isShortDevice } from '@/core/windowHeight';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { HeaderMedia, SubmitButton, Wrapper } from '../kit';
import { GenderTile } from './GenderTile';
import { saveGender } from './saveGender';
import { StepTitle } from '../kit/StepTitle';
import { useResumedStep } from '../wizard/useWizardStep';

const offered = [genderType.MALE, genderType.FEMALE];

const appear = (value: Animated.Value, timing: { toValue: number; duration: number; delay: number }) =>
  Animated.timing(value, { ...timing, useNativeDriver: hasNativeDriver });

/** The media comes first, and the choice follows it from above. */
function useEntrance() {
  const [values] = useState(() => ({
    media: new Animated.Value(0),
    choice: new Animated.Value(0),
    choiceY: new Animated.Value(-100),
  }));
  useEffect(() => {
    const entrance = Animated.parallel([
      appear(values.media, { toValue: 1, duration: 1000, delay: 250 }),
      appear(values.choiceY, { toValue: 0, duration: 750, delay: 750 }),
      appear(values.choice, { toValue: 1, duration: 1000, delay: 750 }),
    ]);
    entrance.start();
    return () => entrance.stop();
  }, [values]);
  return values;
}

export function SetUserGender({ navigation, route }: ScreenProps<'SetUserGender'>) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const user = useUser();
  const [selectedGender, setSelectedGender] = useState<number>();
  const [showError, setShowError] = useState(false);
  const entrance = useEntrance();
  useResumedStep(route.name);

  const choose = (gender: number) => {
    setSelectedGender(gender);
    setShowError(false);
  };

  const submit = (gender: number) => {
    void dispatch(saveGender(gender));
    analytics.actionEvents.onboardingSetGender({ userId: user?.id, gender }).dispatch();
    navigationService.navigate(screenNames.SetUserDetails);
  };

  const goOn = () => {
    if (selectedGender === undefined) {
      setShowError(true);
      return;
    }
    if (!navigation.isFocused()) return; // a second press, on the way to the next step
    try {
      submit(selectedGender);
    } catch (err) {
      Logger.error({ message: 'failed to submit user gender form', gender: selectedGender, err });
    }
  };

  const side = Math.min((width - 3 * MARGIN) / 2, 125);
  return (
    <Wrapper>
      <ScrollView contentContainerStyle={styles.content}>
        {!isShortDevice && (
          <Animated.View style={{ opacity: entrance.media }}>
            <HeaderMedia videoSource={videoAssets.onboarding.set_user_gender} />
          </Animated.View>
        )}
        <Animated.View
          style={[styles.choice, { opacity: entrance.choice, transform: [{ translateY: entrance.choiceY }] }]}>
          <StepTitle center numberOfLines={2}>
            {t('onboarding.set_user_gender.title')} {getFirstName(user?.name)}
          </StepTitle>
          <Text center size={22} lineHeight={28} color={showError ? vardumColors.red : vardumColors.b30}>
            {t('onboarding.set_user_gender.header')}
          </Text>
          <View role="radiogroup" style={styles.tiles}>
            {offered.map(gender => (
              <GenderTile
                key={gender}
                gender={gender}
                side={side}
                isChosen={gender === selectedGender}
                onPress={() => choose(gender)}
              />
            ))}
          </View>
        </Animated.View>
      </ScrollView>
      <SubmitButton
        isDisabled={selectedGender === undefined}
        onPress={goOn}
        wrapperStyle={styles.button}
        testID="signupSetGenderSubmitButton"
      />
    </Wrapper>
  );
}

const MARGIN = isHighDevice ? 28 : 35;

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: isShortDevice ? 110 : uiConstants.PHONE_BAR_HEIGHT, paddingBottom: 20 },
  choice: { alignItems: 'center', gap: 8, paddingHorizontal: 15, paddingTop: 10 },
  tiles: { flexDirection: 'row', gap: MARGIN, marginTop: 22 },
  button: { paddingHorizontal: 15, paddingTop: 10 },
});
