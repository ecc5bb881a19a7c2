import { dayjs, type DateValue } from '@/core/dates/formatter';
import type { DateTimeSelectorMode } from '@/core/vocabulary/events';

/** A date is missing once the member has cleared it; a single date has no end. */
export type ChosenDates = { startDate?: Date; endDate?: Date };

type Limit = (chosen: ChosenDates & { selectorMode: DateTimeSelectorMode }) => DateValue | undefined;

export type Limits = { getMinDate?: Limit; getMaxDate?: Limit };

const toDate = (date?: DateValue) => {
  const parsed = date ? dayjs(date) : undefined;
  return parsed?.isValid() ? parsed.toDate() : undefined;
};

const dayAfter = (date: Date) => dayjs(date).add(1, 'day').toDate();

type Given = { startDate?: DateValue; endDate?: DateValue; startDateOnly?: boolean };

export function beginDates({ startDate, endDate, startDateOnly = false }: Given): ChosenDates {
  const start = toDate(startDate) ?? new Date();
  return { startDate: start, endDate: startDateOnly ? undefined : (toDate(endDate) ?? dayAfter(start)) };
}

/** Between what a field can be chosen. */
export function getLimits(field: DateTimeSelectorMode, chosen: ChosenDates, { getMinDate, getMaxDate }: Limits) {
  const asked = { ...chosen, selectorMode: field };
  const earliestEnd = field === 'endDate' && chosen.startDate && dayAfter(chosen.startDate);
  return {
    minDate: toDate(getMinDate?.(asked)) ?? (earliestEnd || new Date()),
    maxDate: toDate(getMaxDate?.(asked)),
  };
}

/** An end without a date begins with the day after the start. */
export const openField = (field: DateTimeSelectorMode, chosen: ChosenDates): ChosenDates =>
  field === 'endDate' && !chosen.endDate && chosen.startDate
    ? { ...chosen, endDate: dayAfter(chosen.startDate) }
    : chosen;

/** A new start takes along an end that would lie before it, or too far away. */
export function changeDate(field: DateTimeSelectorMode, date: Date, chosen: ChosenDates, limits: Limits): ChosenDates {
  const { endDate } = chosen;
  if (field === 'endDate' || !endDate) return { ...chosen, [field]: date };
  if (date > endDate) return { startDate: date, endDate: dayAfter(date) };
  const { maxDate } = getLimits('endDate', { startDate: date, endDate }, limits);
  return { startDate: date, endDate: maxDate && maxDate < endDate ? maxDate : endDate };
}

/** As callers store them: texts in UTC. */
export const toTexts = ({ startDate, endDate }: ChosenDates) => ({
  startDate: startDate?.toISOString(),
  endDate: endDate?.toISOString(),
});
