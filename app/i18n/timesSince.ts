import { getFullYearsSince } from '@/core/dates/calendar';
import type { DateValue } from '@/core/dates/formatter';
import { getTimeSinceMonth } from '@/core/dates/relativeTime';

import { i18n } from './i18n';
import { relativeTimeTexts } from './messages';

/** "36 years old" */
export function getAge(birthDate?: Date | string | null) {
  const years = birthDate ? getFullYearsSince(birthDate) : NaN;
  return Number.isNaN(years) ? '' : `${years} ${i18n.t('dates.years_old')}`;
}

/** "2 years", counted from the month of the date; in the interface language, or in another one. */
export const getYearsAgo = (date?: DateValue, language = i18n.getLocale()) =>
  getTimeSinceMonth(date, relativeTimeTexts(language));
