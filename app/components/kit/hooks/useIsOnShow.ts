import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the view's screen has the focus. What stands outside the navigators always has it. */
export function useIsOnShow() {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    onChange => {
      const stopListening = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => stopListening.forEach(stop => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}
