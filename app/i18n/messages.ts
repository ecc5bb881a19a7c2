import { I18n } from 'i18n-js';
import { ar } from 'make-plural';

import { addSpaceOnCapitalsAndCapitalize, snakeToCamel } from '@/core/text/casing';

import { getCatalog } from './catalogs/byLanguage';
import { en } from './catalogs/en';
import { isLocaleKey, type Language, languageOfLocale } from './locales';

const getLanguage = (locale: string): Language => (isLocaleKey(locale) ? languageOfLocale[locale] : 'en');

// Server tags are keys as they stand, dots included ("inTheU.S."), so the library parts a path at another sign.
const separator = '\n';
const serverTags = 'shared.tags.';

const toPath = (key: string) =>
  key.startsWith(serverTags)
    ? `shared${separator}tags${separator}${key.slice(serverTags.length)}`
    : key.replaceAll('.', separator);

/** A key that no catalog holds shows its last words: "no_country" reads "No Country". */
const humanise = (path: string) =>
  addSpaceOnCapitalsAndCapitalize(snakeToCamel(path.slice(path.lastIndexOf(separator) + 1)));

/** One pass, so that a member's name may hold anything, a placeholder included. */
const fillPlaceholders = (text: string, values: Record<string, unknown>) =>
  text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) => String(values[name] ?? ''));

/** Counts also come as text with thousands separators. */
const toNumber = (count: unknown) => Number(String(count).replaceAll(',', ''));

const messages = new I18n(
  {},
  {
    defaultSeparator: separator,
    enableFallback: true,
    // What every record inherits is no text, whatever a server names its tags.
    transformKey: segment => (segment in Object.prototype ? `${segment}?` : segment),
  },
);
messages.translations = { en: getCatalog('en') };
messages.interpolate = (_messages, text, values) => fillPlaceholders(text, values);
messages.missingTranslation.register('humanise', (_messages, path) => humanise(String(path)));
messages.missingBehavior = 'humanise';
// Only Arabic has more forms than "one" and "other". A text without the chosen form shows its last resort, "other".
messages.pluralization.register('default', (_messages, count) => [toNumber(count) === 1 ? 'one' : 'other', 'other']);
messages.pluralization.register('ar', (_messages, count) => [ar(toNumber(count)), 'other']);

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

export const findText = (locale: string, key: string, options: TextOptions = {}): string => {
  const language = getLanguage(options.locale || locale);
  messages.translations[language] ??= getCatalog(language);
  const request: Record<string, unknown> = {
    ...options,
    locale: language,
    defaults: options.defaults?.map(({ scope }) => ({ scope: toPath(scope) })),
  };
  return messages.t(toPath(key), request);
};

/** The date library takes these texts as one record. */
export const relativeTimeTexts = (locale: string) => ({
  ...en.dates.relativeTime,
  ...getCatalog(getLanguage(locale)).dates?.relativeTime,
});
