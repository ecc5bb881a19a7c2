import { type DateValue, dayjs, formatDate } from './formatter';

type Names = Partial<Pick<ILocale, 'months' | 'monthsShort' | 'weekdays' | 'weekdaysShort' | 'ordinal'>>;

/** The library's own, by the languages of the catalogs. */
const files: Partial<Record<string, () => Promise<{ default: Names }>>> = {
  ar: () => import('dayjs/locale/ar'),
  de: () => import('dayjs/locale/de'),
  esmx: () => import('dayjs/locale/es-mx'),
  fil: () => import('dayjs/locale/tl-ph'),
  fr: () => import('dayjs/locale/fr'),
  he: () => import('dayjs/locale/he'),
  hi: () => import('dayjs/locale/hi'),
  ja: () => import('dayjs/locale/ja'),
  ko: () => import('dayjs/locale/ko'),
  ml: () => import('dayjs/locale/ml'),
  pl: () => import('dayjs/locale/pl'),
  ptbr: () => import('dayjs/locale/pt-br'),
  ru: () => import('dayjs/locale/ru'),
  th: () => import('dayjs/locale/th'),
  ur: () => import('dayjs/locale/ur'),
  zhCN: () => import('dayjs/locale/zh-cn'),
};

/** The names that the library begins with, and that the language of a member replaces. */
const english = { ...dayjs.Ls.en, name: 'english', formats: {}, relativeTime: {} };
const loaded = new Map<string, Names>();

export async function loadDateNames(language: string) {
  const load = loaded.has(language) ? undefined : files[language];
  if (load) loaded.set(language, (await load()).default);
}

/** Months, weekdays and "1st" in every date that is written from now on. "AM" and "PM" stay, as the server reads them. */
export function updateDateNames(language: string) {
  const { months, monthsShort, weekdays, weekdaysShort, ordinal } = loaded.get(language) ?? english;
  dayjs.updateLocale('en', { months, monthsShort, weekdays, weekdaysShort, ordinal });
}

/** For statistics, which are read in one language. */
export const getDateInEnglish = (date: DateValue | undefined, pattern: string) =>
  formatDate(date, parsed => parsed.locale(english).format(pattern));
