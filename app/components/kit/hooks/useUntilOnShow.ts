import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * For what a late answer does to the view's screen, such as closing it, and all above it. The promise waits for a member
 * who looks at another screen meanwhile, and for ever for one who has left.
 */
export function useUntilOnShow() {
  const navigation = use(NavigationContext);
  return () =>
    new Promise<void>(resolve => {
      if (navigation?.isFocused() ?? true) return resolve();
      const stop = navigation?.addListener('focus', () => {
        stop?.();
        resolve();
      });
    });
}
