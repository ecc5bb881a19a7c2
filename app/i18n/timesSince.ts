import { getExplicitDate, isDateToday } from '@/core/dates/calendar';
import { type DateValue, dayjs, formatDate } from '@/core/dates/formatter';
import { getDaysAgo, getTimeSinceMonth } from '@/core/dates/relativeTime';

import { i18n } from './i18n';
import { relativeTimeTexts } from './messages';
import type { Texts } from './useTexts';

/** Chinese, Japanese and Korean write a number and its word as one. */
const joinedWord = /^[\u4E00-\u9FFF\uAC00-\uD7AF]/;

/** "36 years old" */
export const getAge = (birthDate?: DateValue, { p }: Pick<Texts, 'p'> = i18n) =>
  formatDate(getExplicitDate(birthDate), born => {
    const years = dayjs().diff(born, 'year');
    const word = p(years, 'dates.years_old');
    return `${years}${joinedWord.test(word) ? '' : ' '}${word}`;
  });

/** "3 days ago", when somebody has arrived. */
export const getArrival = (date?: DateValue, { t }: Pick<Texts, 't'> = i18n) => {
  const day = getExplicitDate(date);
  return isDateToday(day) ? t('dates.today') : getDaysAgo(day);
};

/** "2 years", counted from the month of the date; in the interface language, or in another one. */
export const getYearsAgo = (date?: DateValue, language = i18n.getLocale()) =>
  getTimeSinceMonth(getExplicitDate(date), relativeTimeTexts(language));
