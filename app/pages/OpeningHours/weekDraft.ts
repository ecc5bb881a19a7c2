import { isEmpty } from '@/core/collections';
import { getWeekFrom, type Weekday } from '@/core/dates/openingHours';
import type { OpeningHours } from '@/core/records/community';

/** Times such as "9:00AM", or none yet. A closed day keeps its times until the week is done. */
export type DayDraft = { day: Weekday; isOpen: boolean; from: string; to: string };

const office = { isOpen: true, from: '09:00AM', to: '05:00PM' };
const closed = { isOpen: false, from: '', to: '' };

const week = getWeekFrom(1);
const weekend: readonly Weekday[] = ['saturday', 'sunday'];

/** What a business begins with. */
const workWeek: DayDraft[] = week.map(day => ({ day, ...(weekend.includes(day) ? closed : office) }));

/** From Monday on. A day has one period here, whatever it had before. */
export function readWeek(hours?: OpeningHours | null): DayDraft[] {
  if (!hours || isEmpty(hours)) return workWeek;
  return week.map(day => {
    const { from, to = '' } = hours[day]?.[0] ?? {};
    return { day, ...(from ? { isOpen: true, from, to } : closed) };
  });
}

export const writeWeek = (drafts: readonly DayDraft[]): OpeningHours =>
  Object.fromEntries(drafts.map(({ day, isOpen, from, to }) => [day, [isOpen && from && to ? { from, to } : {}]]));
