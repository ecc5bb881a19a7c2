import { NavigationContext } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { use, useSyncExternalStore } from 'react';

export type BarStyle = 'dark-content' | 'light-content';

/** The system's status bar lies over the header and takes the colours that suit it, while its screen is on show. */
export function HeaderStatusBar({ barStyle }: { barStyle: BarStyle }) {
  const navigation = use(NavigationContext);
  const isOnShow = useSyncExternalStore(
    onChange => {
      const stopListening = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => stopListening.forEach(stop => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
  return isOnShow && <StatusBar style={barStyle === 'light-content' ? 'light' : 'dark'} />;
}
