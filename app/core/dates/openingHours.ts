import { convert12FormatTo24Format } from './formats';
import type { OpeningHours } from '../records/community';

export const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;
export type Weekday = (typeof weekdays)[number];

type Hours = OpeningHours | null | undefined;

/** Most days have one period; a closed day has none, or one without times. */
const getFirstPeriod = (hours: Hours, day: Weekday) => hours?.[day]?.[0] ?? {};

const isOpenOn = (hours: Hours, day: Weekday) => Boolean(getFirstPeriod(hours, day).from);

export const hasOpeningHours = (hours: Hours) => weekdays.some(day => isOpenOn(hours, day));

/** The week from a day on. */
export function getWeekFrom(day: number) {
  return [...weekdays.slice(day), ...weekdays.slice(0, day)];
}

/** The periods of a day as "09:00-17:00". */
export const getPeriodTexts = (hours: Hours, day: Weekday) =>
  isOpenOn(hours, day)
    ? (hours?.[day] ?? []).map(({ from, to }) => `${convert12FormatTo24Format(from)}-${convert12FormatTo24Format(to)}`)
    : [];

type OpenState =
  | { isOpen: true; closesAt: string }
  /** Opens later today, or on another day, or nobody knows when. */
  | { isOpen: false; opensAt?: string; opensOn?: Weekday };

const DAY = 24 * 60;

/** What is open all day closes at 23:59, the last time that can be chosen. */
const LAST_MINUTE = DAY - 1;

const toMinutes = (time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return 60 * hour + minute;
};

/**
 * Whether a place is open, by the phone's clock. The hours of today alone decide: those that last past midnight count
 * until then.
 */
export function getOpenState(hours: Hours, now: Date): OpenState {
  const [today = 'sunday', ...nextDays] = getWeekFrom(now.getDay());
  const { from, to = from } = getFirstPeriod(hours, today);
  if (from) {
    const opensAt = convert12FormatTo24Format(from);
    const closesAt = convert12FormatTo24Format(to);
    const start = toMinutes(opensAt);
    const closing = toMinutes(closesAt);
    const end = closing === LAST_MINUTE ? DAY : closing + (closing < start ? DAY : 0);
    const time = 60 * now.getHours() + now.getMinutes() + now.getSeconds() / 60;
    if (time > start && time < end) return { isOpen: true, closesAt };
    if (time <= end) return { isOpen: false, opensAt };
  }
  return { isOpen: false, opensOn: nextDays.find(day => isOpenOn(hours, day)) };
}
