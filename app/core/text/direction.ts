import { noHTMLtags } from './markup';

const hebrewOrArabicLetter = /[\u0590-\u06FF]/;

/** Decides the smaller choices of layout; a text's own direction is `isRTL`. */
export const isHebrewOrArabic = (text?: string | null) => hebrewOrArabicLetter.test(text ?? '');

/** Punctuation below "0", emoji and other signs that have no direction of their own. */
const signs = /[^\s\u0030-\u1F6F]/g;
const digits = /\d+/g;
const startsRightToLeft = /^[\u0591-\u07FF]/;

export const withoutSigns = (text: string) => text.replace(signs, '');

/** What `isolateName` has set apart, which doesn't count. */
const isolated = /\u2068[^\u2069]*\u2069/g;

/** Whether a text reads from right to left, which its first letter decides. */
export const isRTL = (text: unknown): boolean =>
  typeof text === 'string' &&
  startsRightToLeft.test(
    noHTMLtags(withoutSigns(text.replace(isolated, '')))
      .replace(digits, '')
      .trim(),
  );

/** They turn the text that follows, unless they are closed. U+202A stands in texts of our own. */
const turningSigns = /[\u202B\u202D\u202E\u2066-\u2069]/;
const isolatingSigns = /[\u2066-\u2069]/g;

/** In one piece, which nothing inside can open. */
const setApart = (name: string) => `\u2068${name.replace(isolatingSigns, '')}\u2069`;

/** For what members have written inside a sentence: no sign in it turns the words around. */
export const closeTurns = (text: string) => (turningSigns.test(text.replace(isolated, '')) ? setApart(text) : text);

/**
 * A name or date inside a sentence that reads the other way: kept in one piece, it leaves the order of the words around
 * it alone.
 */
export const isolateName = (name: string, sentence: string) =>
  isRTL(name) === isRTL(sentence) ? closeTurns(name) : setApart(name);
