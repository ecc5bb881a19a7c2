import { isObject, isPlainObject, mapValues } from '@/core/collections';
import { addSpaceOnCapitalsAndCapitalize, snakeToCamel } from '@/core/text/casing';
import { closeTurns } from '@/core/text/direction';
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

/** Nobody has to format a number first; 0 formats as the empty text. */
const write = (value: unknown) =>
  typeof value === 'number' ? numberWithCommas(value) || 0 : closeTurns(String(value ?? ''));

/** One pass, so that a member's name may hold anything, a placeholder included. */
const fillPlaceholders = (text: string, values: Record<string, unknown>) =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) => String(write(values[name])));

/** Counts also come as text with thousands separators. */
const toNumber = (count: unknown) => Number(String(count).replaceAll(',', ''));

const lastTwoDigits = (count: number) => count % 100;

const arabicForm = (count: number) => {
  if (count <= 2) return ['zero', 'one', 'two'][count];
  if (lastTwoDigits(count) >= 3 && lastTwoDigits(count) <= 10) return 'few';
  return lastTwoDigits(count) >= 11 ? 'many' : 'other';
};

/** "2 lata", but "12 lat". */
const isFew = (count: number) => count % 10 >= 2 && count % 10 <= 4 && Math.floor(lastTwoDigits(count) / 10) !== 1;

const formsOfLanguage: Partial<Record<Language, (count: number) => string | undefined>> = {
  ar: arabicForm,
  pl: count => (count === 1 ? 'one' : isFew(count) ? 'few' : 'other'),
  ru: count => (count % 10 === 1 && lastTwoDigits(count) !== 11 ? 'one' : isFew(count) ? 'few' : 'other'),
};

/**
 * Texts without "few" are English or have its two forms. A text without the chosen form shows its last resort, "other".
 */
function choosePlural(forms: Record<string, unknown>, language: Language, count: number) {
  const choose = 'few' in forms && Number.isInteger(count) ? formsOfLanguage[language] : undefined;
  const form = choose ? choose(count) : count === 1 ? 'one' : 'other';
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
  // Counts that were formatted come as text, 0 as the empty one.
  return fillPlaceholders(text, count === undefined ? options : { ...options, count: numberWithCommas(count) || 0 });
}

/** The date library takes these texts as one record, and asks a function for those that depend on the amount. */
export const relativeTimeTexts = (locale: string) => {
  const language = getLanguage(locale);
  const texts = { ...en.dates.relativeTime, ...getLoadedCatalog(language)?.dates?.relativeTime };
  return mapValues(texts, text =>
    typeof text === 'string'
      ? text
      : (amount: number) => String(choosePlural(text, language, amount)).replace('%d', String(amount)),
  );
};
