import { isObject, isPlainObject } from '@/core/collections';
import { addSpaceOnCapitalsAndCapitalize, snakeToCamel } from '@/core/text/casing';
import { numberWithCommas } from '@/core/text/numbers';

import { getEnglish, getLoadedCatalog } from './catalogs/byLanguage';
import { en } from './catalogs/en';
import { isLocaleKey, type Language, languageOfLocale } from './locales';

export const getLanguage = (locale: string): Language => (isLocaleKey(locale) ? languageOfLocale[locale] : 'en');

const serverTags = 'shared.tags.';

/** Server tags are keys as they stand, dots included ("inTheU.S."). */
const toPath = (key: string) =>
  key.startsWith(serverTags) ? ['shared', 'tags', key.slice(serverTags.length)] : key.split('.');

/** What every record inherits is no text, whatever a server names its tags. */
const findNode = (catalog: unknown, path: string[]) =>
  path.reduce<unknown>(
    (node, name) => (isObject(node) && Object.hasOwn(node, name) ? Object(node)[name] : undefined),
    catalog,
  );

/** Where a language lacks a text, English shows. */
const findInLanguage = (language: Language, key: string) => {
  const path = toPath(key);
  return findNode(getLoadedCatalog(language), path) ?? findNode(getEnglish(), path);
};

/** A key that no catalog holds shows its last words: "no_country" reads "No Country". */
const humanise = (key: string) => addSpaceOnCapitalsAndCapitalize(snakeToCamel(toPath(key).at(-1) ?? ''));

/** One pass, so that a member's name may hold anything, a placeholder included. */
const fillPlaceholders = (text: string, values: Record<string, unknown>) =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) => String(values[name] ?? ''));

/** Counts also come as text with thousands separators. */
const toNumber = (count: unknown) => Number(String(count).replaceAll(',', ''));

const arabicForm = (count: number) => {
  const lastDigits = count % 100;
  if (count <= 2) return ['zero', 'one', 'two'][count];
  if (lastDigits >= 3 && lastDigits <= 10) return 'few';
  return lastDigits >= 11 ? 'many' : 'other';
};

/** Only Arabic has more forms than "one" and "other". A text without the chosen form shows its last resort, "other". */
function choosePlural(forms: Record<string, unknown>, language: Language, count: number) {
  const form = language === 'ar' && Number.isInteger(count) ? arabicForm(count) : count === 1 ? 'one' : 'other';
  return forms[form ?? 'other'] ?? forms.other;
}

export type TextOptions = {
  /** Shown when no key is found; the empty text counts. */
  defaultValue?: string;
  /** Keys to try after the first one. */
  defaults?: { scope: string }[];
  /** Chooses the form of a plural and fills `{{count}}`. */
  count?: number | string;
  locale?: string;
  /** One value for each `{{name}}` of the text. */
  [placeholder: string]: unknown;
};

export function findText(locale: string, key: string, options?: TextOptions): string;
export function findText(locale: string, key: string, options: TextOptions = {}): unknown {
  const language = getLanguage(options.locale || locale);
  const keys = [key, ...(options.defaults ?? []).map(({ scope }) => scope)];
  const found = keys.reduce<unknown>((node, each) => node ?? findInLanguage(language, each), undefined);
  const chosen =
    isPlainObject(found) && options.count !== undefined
      ? choosePlural(Object(found), language, toNumber(options.count))
      : found;

  const text = chosen ?? options.defaultValue ?? humanise(key);
  if (typeof text !== 'string') return text;
  const { count } = options;
  // Nobody has to format a count first; 0 formats as the empty text.
  return fillPlaceholders(text, count === undefined ? options : { ...options, count: numberWithCommas(count) || 0 });
}

/** The date library takes these texts as one record. */
export const relativeTimeTexts = (locale: string) => ({
  ...en.dates.relativeTime,
  ...getLoadedCatalog(getLanguage(locale))?.dates?.relativeTime,
});
