import { type PluralTexts } from './types';

export type TranslationRules = {
  /** The forms of each plural text; English has "one" and "other". */
  plurals: (keyof PluralTexts)[];
  /** Keys, of texts or whole groups, that show in English. */
  leftOut?: string[];
  /** Keys that English lacks. */
  added?: string[];
  /** Keys whose placeholders, tags or slots differ from English on purpose. */
  differing?: string[];
};

const placeholderOrSlot = /\{\{\w+\}\}|%\d%|%[sd]/g;
const taggedSpan = /<(b|green|azure|pinkishRed|boldLightIndigo|strikeOpacity)>([^<>]*)<\/\1>/g;

const marksOf = (text: string) =>
  [...(text.match(placeholderOrSlot) ?? []), ...[...text.matchAll(taggedSpan)].map(([, tag]) => tag)].sort().join(' ');

/** A mark that is misspelt, unclosed or written in another script's signs would show on the screen. */
export const hasBrokenMark = (text: string) =>
  /[{}<>\uFF05\uFF1C\uFF1E\uFF5B\uFF5D]/.test(text.replace(taggedSpan, '$2').replace(placeholderOrSlot, ''));

/** Every text by its dotted key; items of a list and forms of a plural have keys of their own. */
export const listTexts = (tree: object, path = ''): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'string' ? [[path + name, node]] : listTexts(node, `${path}${name}.`),
  );

/** The texts that a translation should have, each with the English text that it renders. */
const listCounterparts = (english: object, plurals: TranslationRules['plurals']) => {
  const texts = new Map(listTexts(english));
  return new Map(
    [...texts].flatMap(([key, text]): [string, string][] => {
      const plural = key.replace(/\.(one|other)$/, '');
      const singular = texts.get(`${plural}.one`);
      if (plural === key || singular === undefined) return [[key, text]];
      return plurals.map(form => [`${plural}.${form}`, form === 'one' || form === 'zero' ? singular : text]);
    }),
  );
};

/** What is wrong with a translation, in words; an empty list when nothing is. */
export const checkTranslation = (english: object, translation: object, rules: TranslationRules): string[] => {
  const { plurals, leftOut = [], added = [], differing = [] } = rules;
  const counterparts = listCounterparts(english, plurals);
  const texts = new Map(listTexts(translation));
  const isLeftOut = (key: string) => leftOut.some(part => `${key}.`.startsWith(`${part}.`));

  const missing = [...counterparts.keys()].filter(key => !texts.has(key) && !isLeftOut(key));
  const unknown = [...texts.keys()].filter(key => !counterparts.has(key) && !added.includes(key));
  const notLeftOut = [...texts.keys()].filter(isLeftOut);
  const broken = [...texts].filter(([, text]) => hasBrokenMark(text)).map(([key]) => key);
  const otherMarks = [...texts]
    .filter(([key, text]) => counterparts.has(key) && marksOf(text) !== marksOf(counterparts.get(key) ?? ''))
    .map(([key]) => key)
    .filter(key => !differing.includes(key));

  return [
    ...missing.map(key => `${key} is missing`),
    ...unknown.map(key => `${key} is no English key`),
    ...notLeftOut.map(key => `${key} should be left out`),
    ...broken.map(key => `${key} has a broken mark`),
    ...otherMarks.map(key => `${key} has other marks than English`),
  ];
};
