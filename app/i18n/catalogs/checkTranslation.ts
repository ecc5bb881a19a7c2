import { type PluralTexts } from './types';

export type TranslationRules = {
  /** The forms of each plural text; English has "one" and "other". */
  plurals: (keyof PluralTexts)[];
  /** "One" also counts 21 and 31, so its texts carry the number. */
  oneRecurs?: true;
  /** Texts that have one form in English and these in a language that bends the words after a number. */
  counted?: { forms: (keyof PluralTexts)[]; keys: string[] };
  /** Keys, of texts or whole groups, that show in English. */
  leftOut?: string[];
  /** Keys, of texts or whole groups, that show in English until they are translated. */
  awaited?: string[];
  /** Keys that English lacks. */
  added?: string[];
  /** The placeholders, tags and slots of texts that differ from English in them on purpose, in alphabetical order. */
  marks?: Record<string, string>;
  /** Keys, of texts or whole groups, that lack the blanks at the ends of the English text. */
  withoutBlanks?: string[];
  /** Texts that are the same in English; without this list any may be. */
  inEnglish?: string[];
};

// An address is a mark too: it must not change on the way.
const placeholderOrSlot = /\{\{\w+\}\}|%\d%|%[sd]|https?:\S+/g;
const taggedSpan = /<(b|green|azure|pinkishRed|boldLightIndigo|strikeOpacity)>([^<>]*)<\/\1>/g;

const marksOf = (text: string) =>
  [...(text.match(placeholderOrSlot) ?? []), ...[...text.matchAll(taggedSpan)].map(([, tag]) => tag)].sort().join(' ');

/** Languages with a dual need no number beside it: "two members" is one word. */
const saysTwo = (key: string, marks: string, expected: string) =>
  key.endsWith('.two') && marks === expected.replace(/\{\{(\w*[cC]ount|days)\}\} ?|%d/, '').trim();

const withoutMarks = (text: string) => text.replace(taggedSpan, '$2').replace(placeholderOrSlot, '');

/** A mark that is misspelt, unclosed or written in another script's signs would show on the screen. */
export const hasBrokenMark = (text: string) => /[{}<>\uFF05\uFF1C\uFF1E\uFF5B\uFF5D]/.test(withoutMarks(text));

/** Texts are joined to names and to each other by the blanks at their ends. */
const blanksOf = (text: string) => {
  const [start = '', end = ''] = [/^\u200E?(\s*)/, /\S(\s*)$/].map(blanks => blanks.exec(text)?.[1]);
  return { start, end };
};

const hasWords = (text: string) => /\p{L}/u.test(withoutMarks(text));

/** Every text by its dotted key; items of a list and forms of a plural have keys of their own. */
export const listTexts = (tree: object, path = ''): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'string' ? [[path + name, node]] : listTexts(node, `${path}${name}.`),
  );

const isUnder = (key: string, parts: string[] = []) => parts.some(part => `${key}.`.startsWith(`${part}.`));

/** Their "one" is more than "other" with the number 1: each language has both. */
const toldApart = [
  'communication_center.notifications.aggregated_posts.by_friends_tipRequest',
  'communication_center.notifications.activities',
  'list.list_of_lists.screen_header',
];

/** The texts that a translation should have, each with the English text that it renders. */
const listCounterparts = (english: object, { plurals, oneRecurs, counted, leftOut }: TranslationRules) => {
  const texts = new Map(listTexts(english));
  const counterparts = [...texts].flatMap(([key, text]): [string, string][] => {
    if (counted?.keys.includes(key)) return counted.forms.map(form => [`${key}.${form}`, text]);
    const plural = key.replace(/\.(one|other)$/, '');
    const singular = texts.get(`${plural}.one`);
    if (plural === key || singular === undefined) return [[key, text]];
    const isToldApart = toldApart.includes(plural);
    // Without "few" a text's "one" is the number 1 alone.
    if (isToldApart && oneRecurs) return [[key, text]];
    const forms = isToldApart ? [...new Set(['one', ...plurals])] : plurals;
    const singularForms = oneRecurs ? ['zero'] : ['zero', 'one'];
    return forms.map(form => [`${plural}.${form}`, singularForms.includes(form) ? singular : text]);
  });
  return new Map(counterparts.filter(([key]) => !isUnder(key, leftOut)));
};

const listFaults = (key: string, text: string, english: string, rules: TranslationRules) => {
  const blanks = isUnder(key, rules.withoutBlanks) ? { start: '', end: '' } : blanksOf(english);
  const isInEnglish = text === english && hasWords(text);
  const marks = rules.marks?.[key] ?? marksOf(english);
  return [
    hasBrokenMark(text) && 'has a broken mark',
    marksOf(text) !== marks && !saysTwo(key, marksOf(text), marks) && 'has other marks than English',
    (blanksOf(text).start !== blanks.start || blanksOf(text).end !== blanks.end) && 'has other blanks at its ends',
    isInEnglish && rules.inEnglish?.includes(key) === false && 'is still in English',
  ].filter(fault => fault !== false);
};

/** What is wrong with a translation, in words; an empty list when nothing is. */
export const checkTranslation = (english: object, translation: object, rules: TranslationRules): string[] => {
  const counterparts = listCounterparts(english, rules);
  const texts = new Map(listTexts(translation));
  const missing = [...counterparts.keys()].filter(key => !texts.has(key) && !isUnder(key, rules.awaited));

  return [
    ...missing.map(key => `${key} is missing`),
    ...[...texts].flatMap(([key, text]) => {
      const original = counterparts.get(key);
      if (original === undefined) return rules.added?.includes(key) ? [] : [`${key} should not be there`];
      return listFaults(key, text, original, rules).map(fault => `${key} ${fault}`);
    }),
  ];
};
