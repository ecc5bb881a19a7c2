import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { earlyChoices, type EarlyChoice } from './earlyChoices';
import { WelcomeSlides } from './WelcomeSlides';

type Props = {
  /** The welcome screen stands below. */
  isReplaced: boolean;
};

/** The welcome screen as it looks before the app has loaded. It stays for as long as a finger is on it. */
export function FirstPicture({ isReplaced }: Props) {
  const [isTouched, setIsTouched] = useState(false);
  const [choice, setChoice] = useState<EarlyChoice>();
  if (isReplaced && !isTouched) return null;

  const release = () => setIsTouched(false);
  const choose = (next: EarlyChoice) => {
    if (choice) return;
    setChoice(next);
    earlyChoices.emit(next);
  };
  return (
    <View
      style={StyleSheet.absoluteFill}
      onTouchStart={() => setIsTouched(true)}
      onTouchEnd={release}
      onTouchCancel={release}
      testID="firstPicture">
      <WelcomeSlides
        isStill
        isJoining={choice === 'join'}
        onJoin={() => choose('join')}
        onSignIn={() => choose('signIn')}
      />
    </View>
  );
}
