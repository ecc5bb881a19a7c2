import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { Slider } from '@/components/shared/Slider/Slider';
import { hasNotch, isAndroid } from '@/core/device';
import { uiConstants } from '@/core/tokens';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { analytics } from '@/telemetry/analytics';

import { WelcomeAuthButtons } from '../kit/WelcomeAuthButtons';
import { WelcomeSlideVideo } from '../kit/WelcomeSlideVideo';
import { Wrapper } from '../kit/Wrapper';

const slides = ['slide1', 'slide2', 'slide3'];
const lastSlide = slides.length - 1;

/** Whoever has seen all slides and done nothing is taken on. */
const PAUSE_AT_THE_END = 3000;

const open = (routeName: string) => navigationService.navigate(routeName, {}, { noPush: true });

/** The first thing that a visitor sees. */
export function Welcome({ navigation }: ScreenProps) {
  const { width, height } = useWindowDimensions();
  const [autoPlay, setAutoPlay] = useState(true);
  const [currentSlide, setCurrentSlide] = useState(0);
  const wizardTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    analytics.viewEvents
      .entityView({ screenName: screenNames.Welcome, origin: '', entityId: '', entityName: '' })
      .dispatch();
    return () => clearTimeout(wizardTimer.current);
  }, []);

  const goOn = (slide: number) => {
    setCurrentSlide(slide);
    if (slide !== lastSlide) return;
    clearTimeout(wizardTimer.current);
    wizardTimer.current = setTimeout(() => {
      if (navigation.isFocused()) open(screenGroupNames.SIGN_UP_WIZARD);
    }, PAUSE_AT_THE_END);
  };

  const stopShow = () => {
    clearTimeout(wizardTimer.current);
    setAutoPlay(false);
  };

  const join = () => {
    stopShow();
    analytics.actionEvents.onboardingClickedJoinNow({ origin: `${screenNames.Welcome}${currentSlide}` }).dispatch();
    open(screenGroupNames.SIGN_UP_WIZARD);
  };

  const signIn = () => {
    stopShow();
    analytics.actionEvents
      .onboardingClickedAlreadyAMember({ origin: `${screenNames.Welcome}${currentSlide}` })
      .dispatch();
    open(screenNames.SignIn);
  };

  const isSmallWindow = height <= uiConstants.NORMAL_DEVICE_HEIGHT + (isAndroid ? 100 : 0);
  return (
    <Wrapper style={styles.screen}>
      <HeaderStatusBar barStyle="dark-content" />
      <Slider
        numberOfSlides={slides.length}
        autoPlay={autoPlay}
        showBullets
        sliderWidth={width}
        onScrollToSlide={goOn}
        style={hasNotch() && styles.belowNotch}>
        {({ currentSlide: slideInFront, isScrolling }) =>
          slides.map((text, slide) => (
            <WelcomeSlideVideo
              key={text}
              slide={slide}
              currentSlide={slideInFront}
              isScrolling={isScrolling}
              width={width}
              repeat={slide !== lastSlide}>
              <TranslatedText
                style={isSmallWindow ? styles.smallCaption : styles.caption}
                textStyle={isSmallWindow ? styles.smallText : styles.text}>
                {i18n.t(`onboarding.welcome.${text}`)}
              </TranslatedText>
            </WelcomeSlideVideo>
          ))
        }
      </Slider>
      <View style={styles.buttons}>
        <WelcomeAuthButtons onClickSignUp={join} onClickSignIn={signIn} />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  screen: { paddingTop: uiConstants.PHONE_BAR_HEIGHT },
  belowNotch: { marginTop: 40 },
  caption: { textAlign: 'center', marginHorizontal: 30, marginBottom: 20 },
  smallCaption: { textAlign: 'center', marginHorizontal: 15, marginBottom: 10 },
  text: { fontSize: 22, lineHeight: 26 },
  smallText: { fontSize: 17, lineHeight: 22 },
  buttons: { paddingHorizontal: 30 },
});
