import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { type DateValue, dayjs } from '@/core/dates/formatter';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * The time for texts that depend on it. It moves on when a minute is over, by a second, and when the member returns to
 * the app: a phone stops the timers of apps in the background. It is never before `date`: what has come since it moved
 * on has just happened.
 */
export function useNow(date?: DateValue) {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const renew = () => setNow(new Date());
    const timer = setTimeout(renew, MINUTE + SECOND - (Date.now() % MINUTE));
    const subscription = AppState.addEventListener('change', state => state === 'active' && renew());
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [now]);
  return date && dayjs(date).isAfter(now) ? new Date(date) : now;
}
