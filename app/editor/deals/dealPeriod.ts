import { dayjs, type DateValue } from '@/core/dates/formatter';
import { dealDurationTypes } from '@/core/vocabulary/deals';

import type { PostEditorForm } from '../contract';

/** From when until when a deal holds, as ISO texts. */
export type DealPeriod = { startTime?: string; endTime?: string };

export type PresetDuration = typeof dealDurationTypes.ONE_MONTH | typeof dealDurationTypes.TWO_MONTHS;

/** In months. */
export const MAX_DURATION = 3;

/** On a later day than today. */
export const isFutureDate = (date?: DateValue) => Boolean(date) && dayjs(date).isAfter(dayjs(), 'day');

/** Begins now, and ends with the last day of the months. */
export const getPresetPeriod = (type: PresetDuration): DealPeriod => ({
  startTime: dayjs().toISOString(),
  endTime: dayjs()
    .add(type === dealDurationTypes.ONE_MONTH ? 1 : 2, 'month')
    .startOf('day')
    .toISOString(),
});

type PickedDates = { startDate?: DateValue; endDate?: DateValue };

/** The last day counts to its end, unless the deal ended then already. */
export function readPickedPeriod({ startDate, endDate }: PickedDates, stored: DealPeriod = {}): DealPeriod {
  const isKept = Boolean(endDate && stored.endTime) && dayjs(endDate).isSame(stored.endTime);
  const endOfDay = endDate
    ? dayjs(endDate).add(1, 'day').startOf('day').subtract(1, 'second').toISOString()
    : undefined;
  return {
    startTime: startDate ? dayjs(startDate).toISOString() : undefined,
    endTime: isKept ? stored.endTime : endOfDay,
  };
}

/** A deal that begins on a later day is published then; one that ends later is open again. */
export const getPublication = ({ startTime, endTime }: DealPeriod): Partial<PostEditorForm> => ({
  scheduledDate: isFutureDate(startTime) ? startTime : undefined,
  ...(isFutureDate(endTime) && { active: true }),
});

/** The latest day that can be chosen: counted from the start of a new deal, and from today for one that is changed. */
export const getLatestEnd = (start?: DateValue) =>
  dayjs(start ?? undefined)
    .add(MAX_DURATION, 'month')
    .toDate();
