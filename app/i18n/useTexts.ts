import { useSyncExternalStore } from 'react';

import {
  getDayAndMonth,
  getFormattedDateAndTime,
  getTimeOrDateIfNotToday,
  translateDate,
  translateDateTimeAMPM,
} from '@/core/dates/formats';
import type { DateValue } from '@/core/dates/formatter';
import { getLocaleTimeForFeed } from '@/core/dates/relativeTime';

import { i18n } from './i18n';
import type { TextOptions } from './messages';

/** The look-ups of one language. They are new functions for each, so that nothing keeps a text of the one before. */
const textsIn = (locale: string) => ({
  locale,
  t: (key: string, options?: TextOptions) => i18n.t(key, options),
  p: (count: number | string, key: string, options?: TextOptions) => i18n.p(count, key, options),
  /** "5 min ago" */
  ago: (date?: DateValue, now?: DateValue) => getLocaleTimeForFeed(date, now),
  /** The same functions in every language: components call them on `dates`, which is new for each. */
  dates: {
    translateDate,
    translateDateTimeAMPM,
    getDayAndMonth,
    getTimeOrDateIfNotToday,
    /** The one word that stands in a pattern is the language's own, as the names are. */
    getFormattedDateAndTime: (date: DateValue | undefined, pattern: string) =>
      getFormattedDateAndTime(date, pattern.replace('[at]', `[${i18n.t('dates.at')}]`)),
  },
});

let texts = textsIn(i18n.getLocale());

const getTexts = () => {
  if (texts.locale !== i18n.getLocale()) texts = textsIn(i18n.getLocale());
  return texts;
};

/** What `useTexts` gives, for functions that a component asks for its texts. */
export type Texts = Omit<ReturnType<typeof textsIn>, 'ago' | 'dates'>;

/** The texts of a component: it is drawn anew when the interface changes its language. */
export const useTexts = () => useSyncExternalStore(i18n.subscribe, getTexts, getTexts);
