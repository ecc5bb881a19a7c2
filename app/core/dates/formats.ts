import { type DateValue, dayjs, formatDate } from './formatter';
import { isRTL } from '../text/direction';

export const TWENTY_FOUR_HOUR_FORMAT = 'HH:mm';
export const TWELVE_HOUR_FORMAT = 'h:mmA';

/** After Hebrew or Arabic names "1:00" and "PM" would change places: a sign before them keeps them in one piece. */
const keepTimesWhole = (text: string) => (isRTL(text) ? text.replace(/\d+:\d+ ?[AP]M/, '\u200E$&') : text);

export const getFormattedDateAndTime = (date: DateValue | undefined, pattern: string) =>
  formatDate(date, parsed => keepTimesWhole(parsed.format(pattern)));

/** "May 01, 2026" */
export const translateDate = (date?: DateValue) => getFormattedDateAndTime(date, 'MMMM DD, YYYY');

/** "May 01, 2026 9:30PM" */
export const translateDateTimeAMPM = (date?: DateValue) =>
  getFormattedDateAndTime(date, `MMMM DD, YYYY ${TWELVE_HOUR_FORMAT}`);

/** "9:30PM" */
export const translateTimeAMPM = (date?: DateValue) => getFormattedDateAndTime(date, TWELVE_HOUR_FORMAT);

/** "May 1st" */
export const getDayAndMonth = (date?: DateValue) => getFormattedDateAndTime(date, 'MMM Do');

/** The calendar day in UTC, "2026-05-01". */
export const getISOStringDateOnly = (date?: DateValue) => formatDate(date, parsed => parsed.toISOString().slice(0, 10));

export const getTimeOrDateIfNotToday = (date?: DateValue) =>
  getFormattedDateAndTime(date, dayjs(date).isBefore(dayjs(), 'day') ? 'MMM DD, h:mm A' : 'h:mm A');

function readTime(time: string) {
  const [, hour, minute, marker = ''] = /(\d+):(\d+)\s*([a-z]+)/i.exec(time) ?? [];
  if (!hour || !minute) return undefined;
  return { hour: (Number(hour) % 12) + (/am/i.test(marker) ? 0 : 12), minute: Number(minute) };
}

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "9:30PM" becomes "21:30". */
export function convert12FormatTo24Format(text = '') {
  const time = readTime(text);
  return time ? `${twoDigits(time.hour)}:${twoDigits(time.minute)}` : '';
}

/** Today at a time such as "9:30PM"; an invalid date for a text without a time. */
export function fromLocaleTimeString(text: string): Date {
  const time = readTime(text);
  return time ? dayjs().hour(time.hour).minute(time.minute).toDate() : new Date(NaN);
}

/** "1:05" */
export function formatVideoTime(seconds: number) {
  // Rounded first, so that 59.7 seconds read 1:00; a video that isn't loaded yet has no length.
  const whole = Math.max(0, Math.round(seconds) || 0);
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`;
}
