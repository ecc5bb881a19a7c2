import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { analytics } from '@/telemetry/analytics';

import { earlyChoices, type EarlyChoice } from './earlyChoices';
import { lastSlide, WelcomeSlides } from './WelcomeSlides';

/** Whoever has seen all slides and done nothing is taken on. */
const PAUSE_AT_THE_END = 3000;

const open = (routeName: 'SignIn' | 'SignUpWizard') => navigationService.navigate(routeName, {}, { noPush: true });

/** The first screen of a visitor. */
export function Welcome({ navigation }: ScreenProps<'Welcome'>) {
  const isFocused = useIsFocused();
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

  const followEarlyChoice = useEffectEvent((choice: EarlyChoice) => (choice === 'join' ? join() : signIn()));
  useEffect(() => earlyChoices.listen(choice => followEarlyChoice(choice)), []);

  return (
    <>
      <HeaderStatusBar barStyle="dark-content" />
      {/* A hidden pager can't scroll: the show waits until the screen is back. */}
      <WelcomeSlides autoPlay={autoPlay && isFocused} onScrollToSlide={goOn} onJoin={join} onSignIn={signIn} />
    </>
  );
}
