import { dayjs, type DateValue } from '@/core/dates/formatter';
import { eventTimeSelectorModes, type EventTimeSelectorMode } from '@/core/vocabulary/events';

import type { EventDateAndTimeParams, EventTimes } from './eventParams';

/** An event has an end only if the member sets one. */
export type ChosenTimes = { startTime: Date; endTime?: Date };

const { endTime: END } = eventTimeSelectorModes;

const toDate = (value?: DateValue) => {
  const date = value ? dayjs(value) : undefined;
  return date?.isValid() ? date.toDate() : undefined;
};

const hourAfter = (date: Date) => dayjs(date).add(1, 'hour').toDate();

/** The end is proposed once its field is opened. */
export const openField = (field: EventTimeSelectorMode, times: ChosenTimes): ChosenTimes =>
  field === END && !times.endTime ? { ...times, endTime: hourAfter(times.startTime) } : times;

export function beginTimes({ startTime, endTime, focusOn }: EventDateAndTimeParams): ChosenTimes {
  const given = { startTime: toDate(startTime) ?? new Date(), endTime: toDate(endTime) };
  return focusOn ? openField(focusOn, given) : given;
}

/** An event ends after it has begun, whichever of the two is changed. */
export function changeTime(field: EventTimeSelectorMode, date: Date, times: ChosenTimes): ChosenTimes {
  const { startTime, endTime }: ChosenTimes = Object.assign({}, times, { [field]: date });
  return { startTime, endTime: endTime && endTime <= startTime ? hourAfter(startTime) : endTime };
}

export const getMinimumDate = (field: EventTimeSelectorMode, { startTime }: ChosenTimes) =>
  field === END ? startTime : new Date();

export const toTexts = ({ startTime, endTime }: ChosenTimes): EventTimes => ({
  startTime: startTime.toISOString(),
  endTime: endTime?.toISOString() ?? null,
});
