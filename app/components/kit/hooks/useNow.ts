import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

/**
 * The time for texts that depend on it. It moves on with each minute, and when the member returns to the app: a phone
 * stops the timers of apps in the background.
 */
export function useNow() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const renew = () => setNow(new Date());
    const timer = setTimeout(renew, MINUTE - (Date.now() % MINUTE));
    const subscription = AppState.addEventListener('change', state => state === 'active' && renew());
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [now]);
  return now;
}
