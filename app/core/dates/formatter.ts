import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);
dayjs.extend(updateLocale);

/** The date library with what the app uses of it. Its one language is English, into which the texts and names of the member's are put. */
export { dayjs };

export type DateValue = Date | string | number | null;

/** Shows nothing for a date that is absent or can't be read. */
export function formatDate(date: DateValue | undefined, format: (date: Dayjs) => string) {
  const parsed = date ? dayjs(date) : undefined;
  return parsed?.isValid() ? format(parsed) : '';
}
