import { type DateValue, dayjs } from '@/core/dates/formatter';
import { useTexts } from '@/i18n/useTexts';

import { useNow } from './useNow';

/** "5 min ago", which becomes 6 while it is looked at. */
export function useAgo() {
  const { ago } = useTexts();
  const now = useNow();
  // What has come since the clock last moved on has just happened.
  return (date?: DateValue) => ago(date, dayjs(date ?? undefined).isAfter(now) ? date : now);
}
