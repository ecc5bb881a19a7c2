import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Slider } from '@/components/shared/Slider/Slider';
import { hasNotch, isAndroid } from '@/core/device';
import { uiConstants } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { WelcomeAuthButtons } from '../kit/WelcomeAuthButtons';
import { WelcomeSlideVideo } from '../kit/WelcomeSlideVideo';
import { Wrapper } from '../kit/Wrapper';

const slides = ['slide1', 'slide2', 'slide3'];
export const lastSlide = slides.length - 1;

type Props = {
  onJoin: () => void;
  onSignIn: () => void;
  autoPlay?: boolean;
  /** Told where the show goes by itself. */
  onScrollToSlide?: (slide: number) => void;
  /** The first slide alone, without its clip. */
  isStill?: boolean;
  /** The newcomer's choice waits to be followed. */
  isJoining?: boolean;
};

/** For a moment the still stands over the welcome screen, and tests tell the two apart. */
const stillTestIDs = { signUpTestID: 'earlySignupBtn', signInTestID: 'earlySigninBtn' };

/** What visitors see of the app: slides, and the way in below. */
export function WelcomeSlides({ onJoin, onSignIn, autoPlay, onScrollToSlide, isStill = false, isJoining }: Props) {
  const { t } = useTexts();
  const { width, height } = useWindowDimensions();
  const isSmallWindow = height <= uiConstants.NORMAL_DEVICE_HEIGHT + (isAndroid ? 100 : 0);
  const shown = isStill ? slides.slice(0, 1) : slides;
  return (
    <Wrapper style={styles.screen}>
      <Slider
        numberOfSlides={slides.length}
        autoPlay={autoPlay}
        showBullets
        sliderWidth={width}
        onScrollToSlide={onScrollToSlide}
        style={hasNotch() && styles.belowNotch}>
        {({ currentSlide, isScrolling }) =>
          shown.map((text, slide) => (
            <WelcomeSlideVideo
              key={text}
              slide={slide}
              currentSlide={currentSlide}
              isScrolling={isScrolling}
              width={width}
              withClip={!isStill}
              repeat={slide !== lastSlide}>
              <TranslatedText
                style={isSmallWindow ? styles.smallCaption : styles.caption}
                textStyle={isSmallWindow ? styles.smallText : styles.text}>
                {t(`onboarding.welcome.${text}`)}
              </TranslatedText>
            </WelcomeSlideVideo>
          ))
        }
      </Slider>
      <View style={styles.buttons}>
        <WelcomeAuthButtons
          onClickSignUp={onJoin}
          onClickSignIn={onSignIn}
          isBusy={isJoining}
          {...(isStill && stillTestIDs)}
        />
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
