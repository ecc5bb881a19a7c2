import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Video } from '@/components/kit/pictures/Video';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import type { JourneyCountry, NationalityGroupRecord } from '@/core/records/member';
import { uiConstants, vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';
import { videoAssets } from '@/core/videoAssets';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { HeaderMedia, Wrapper } from '../kit';
import { JoinNationalityTitle } from '../signUpParts/JoinNationalityTitle';
import { getRelevantOnboardingScreen } from '../wizard/getRelevantOnboardingScreen';
import { useNoWayBack } from '../wizard/useWizardStep';

export type ContinueWithNationalityParams = {
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  matchedNationality?: NationalityGroupRecord;
  suggestedNationalities?: NationalityGroupRecord[];
};

/** Stands for the group of a way that has none. */
const makePlaceholderGroup = ({
  originCountry,
  destinationCountry,
}: ContinueWithNationalityParams): Partial<NationalityGroupRecord> => ({
  originNumericCountryCodes: originCountry?.countryCode === undefined ? [] : [originCountry.countryCode],
  destinationNumericCountryCode: destinationCountry?.countryCode,
  originNativesName: originCountry?.name,
  destinationCountryName: destinationCountry?.name,
  isDummy: true,
});

const arrive = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: 250, easing: t => t, useNativeDriver: hasNativeDriver });

/** Plays once: the video appears, the flags meet, and the title tells of whom. */
function useMeeting() {
  const [values] = useState(() => ({
    video: new Animated.Value(0),
    flags: new Animated.Value(0),
    title: new Animated.Value(0),
  }));
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    const meeting = Animated.sequence([
      Animated.delay(500),
      arrive(values.video),
      Animated.delay(150),
      arrive(values.flags),
      Animated.delay(150),
      arrive(values.title),
      Animated.delay(1300),
    ]);
    meeting.start(({ finished }) => finished && setIsOver(true));
    return () => meeting.stop();
  }, [values]);

  return { ...values, isOver };
}

/** Shows newcomers whom they are about to join, and leads on by itself. */
export function ContinueWithNationality({ route: { params } }: ScreenProps<'ContinueWithNationality'>) {
  const { matchedNationality, suggestedNationalities = [], originCountry, destinationCountry } = params;
  const nationality = matchedNationality ?? makePlaceholderGroup(params);
  const { width } = useWindowDimensions();
  const user = useUser();
  const isFocused = useIsFocused();
  const { video, flags, title, isOver } = useMeeting();
  useNoWayBack();

  const goOn = useEffectEvent(() => {
    const nextScreen = user
      ? getRelevantOnboardingScreen({ user, matchedNationality, suggestedNationalities })
      : screenNames.SignUpMethods;
    const nextParams = { suggestedNationalities, matchedNationality, nationality, originCountry, destinationCountry };
    navigationService.navigate(nextScreen, nextParams);
  });
  useEffect(() => {
    // A link may have opened another screen over this one, which has no way out of its own.
    if (isOver && isFocused) goOn();
  }, [isOver, isFocused]);

  const travel = (distance: number) => ({
    opacity: flags,
    transform: [{ translateX: flags.interpolate({ inputRange: [0, 1], outputRange: [0, distance] }) }],
  });
  const distance = width / 2 - 50;
  return (
    <Wrapper style={styles.screen}>
      <HeaderStatusBar barStyle="dark-content" />
      <Animated.View style={{ opacity: video }}>
        <Video
          source={videoAssets.onboarding.connect_with_nationality}
          muted
          repeat
          volume={0}
          resizeMode="contain"
          style={{ width, height: width / HeaderMedia.aspectRatio }}
        />
      </Animated.View>
      <View style={styles.group}>
        <ItemErrorBoundary boundaryName="OnboardingCountriesIcons">
          <View style={styles.flags}>
            <Animated.View style={travel(distance)}>
              <CountryIcon countryCode={originCountry?.countryCode} />
            </Animated.View>
            <Animated.View style={travel(-distance)}>
              <CountryIcon countryCode={nationality.destinationNumericCountryCode} />
            </Animated.View>
          </View>
        </ItemErrorBoundary>
        <Animated.View style={{ opacity: title, maxWidth: width - 32 }}>
          <JoinNationalityTitle
            nationality={nationality}
            originCountry={originCountry}
            destinationCountry={destinationCountry}
            translationKey="continue_with_nationality_screen"
            style={styles.title}
            textStyle={styles.text}
            numbersStyle={[styles.text, styles.number]}
            smallTextStyle={styles.smallText}
            smallNumbersStyle={[styles.smallText, styles.number]}
          />
        </Animated.View>
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT },
  group: { flex: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 15, paddingBottom: 50 },
  flags: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', marginBottom: 40 },
  title: { textAlign: 'center' },
  text: { fontSize: 32, lineHeight: 44, color: vardumColors.b60 },
  smallText: { fontSize: 24, lineHeight: 32, color: vardumColors.b60 },
  number: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold, color: vardumColors.green },
});
