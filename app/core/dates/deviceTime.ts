import { dayjs, type DateValue } from './formatter';

/** The part of the day, as the greetings are named. */
export function getGreetingTime() {
  const hour = new Date().getHours();
  if (hour < 5 || hour >= 17) return 'evening';
  return hour < 12 ? 'morning' : 'afternoon';
}

/**
 * "EST"; "GMT+2" where a zone has no abbreviation in English. In summer a zone has another name than in winter. It stands
 * after the date; iPhones' `formatToParts` would cut it at the sign.
 */
export const getTimezoneSignature = (date?: DateValue) =>
  new Intl.DateTimeFormat('en-US', { timeZoneName: 'short' })
    .format(date && dayjs(date).isValid() ? dayjs(date).toDate() : new Date())
    .split(/\s/)
    .at(-1) ?? '';

/** "+5:30" */
export function getUTCOffset() {
  const minutes = -new Date().getTimezoneOffset();
  const distance = Math.abs(minutes);
  const rest = distance % 60;
  return `${minutes < 0 ? '-' : '+'}${Math.floor(distance / 60)}${rest ? `:${rest}` : ''}`;
}

/**
 * A phone's engine remembers by how much stretches of time differ from UTC, and holds on to it wherever the phone goes.
 * There is room for 32 of them: asked for many others, it has to look at the phone's zone again.
 */
export function noticeTimezone() {
  for (let count = 0; count < 100; count += 1) new Date(Math.random() * 2 ** 41).getTimezoneOffset();
}
