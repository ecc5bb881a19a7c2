import { type DateValue, dayjs, formatDate } from './formatter';

/** "%s" stands for the amount, "%d" for its number; a function words the amount itself. */
export type RelativeTimeTexts = Record<
  'future' | 'past' | 's' | 'ss' | 'm' | 'mm' | 'h' | 'hh' | 'd' | 'dd' | 'M' | 'MM' | 'y' | 'yy',
  string | ((amount: number) => string)
>;

/** Translations lie above this floor: they hand over their texts at every change of the interface language. */
export function updateRelativeTimeTexts(texts: RelativeTimeTexts) {
  dayjs.updateLocale('en', { relativeTime: texts });
}

/** "5 min" */
export const getTimeFromNow = (date?: DateValue) => formatDate(date, parsed => parsed.fromNow(true));

export const getHoursFromNow = (date?: DateValue) => formatDate(date, parsed => parsed.startOf('minute').fromNow(true));

/** "5 min ago"; what has no time yet has just happened. */
export const getLocaleTimeForFeed = (date?: DateValue, now: DateValue = Date.now()) =>
  formatDate(date || now, parsed => parsed.from(now));

/** "3 days ago", for a date without a time: its hours don't count. */
export const getDaysAgo = (date?: DateValue) => formatDate(date, parsed => parsed.from(dayjs().startOf('day')));

/** "2 years" since the month of the date began, in the words of any language; the first month is counted by its days. */
export function getTimeSinceMonth(date: DateValue | undefined, texts: RelativeTimeTexts) {
  // The library takes functions among the texts; its types don't say so.
  const relativeTime = texts as Record<keyof RelativeTimeTexts, string>;
  const today = dayjs().startOf('day');
  return formatDate(date, parsed => {
    const start = today.diff(parsed, 'month') < 1 ? parsed : parsed.startOf('month');
    return start.locale({ name: 'given texts', formats: {}, relativeTime }).from(today, true);
  });
}
