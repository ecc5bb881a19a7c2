import { type DateValue, dayjs } from './formatter';

export const isDateToday = (date?: DateValue) => Boolean(date) && dayjs(date).isSame(dayjs(), 'day');

/** The last moment of the day on which a moment lies, where the member is. */
export const getEndOfDay = (date: DateValue) => dayjs(date).endOf('day').toISOString();

/** Whole days; negative when `to` is the earlier one. */
export const getDaysDifference = (from: DateValue, to: DateValue) => dayjs(to).diff(from, 'day');

/** Whether someone born on a day has reached an age on another day. */
export function ageValidation(birthDate: DateValue, referenceDate: DateValue, years: number) {
  const birthday = dayjs(getExplicitDate(birthDate)).add(years, 'year');
  return birthday.isBefore(referenceDate, 'day') || birthday.isSame(referenceDate, 'day');
}

/** What the picker of birth dates offers. */
export const getBirthdateMinMax = () => ({
  minDate: dayjs().subtract(120, 'year').toDate(),
  maxDate: dayjs().subtract(4, 'year').toDate(),
});

/** How calendar days travel to the server: the time and its zone say nothing. */
const FLAT_TIME = 'T00:00:00.000Z';

/** A calendar day begins at midnight where the member is; a moment in time stays as it is. */
export function getExplicitDate<Value>(value: Value): Value | Date {
  if (typeof value !== 'string') return value;
  const day = value.replace(FLAT_TIME, '');
  return day.includes('T') ? value : dayjs(day).toDate();
}

/** The calendar day that a date shows the member, or that a text begins with. */
export const getFlatISODate = (date: Date | string) =>
  `${typeof date === 'string' ? date.slice(0, 10) : dayjs(date).format('YYYY-MM-DD')}${FLAT_TIME}`;
