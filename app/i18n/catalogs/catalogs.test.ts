/*
 * Holds the translations against the English tree and the app's source against the catalog. The
 * first tests load each language that has rules and compare its texts, its topic names and the
 * list of awaited texts. A small made-up pair of trees then shows which faults `checkTranslation`
 * finds and which rules silence them. The last test reads the source files and looks up the keys
 * they ask for. Failures are lists of words or keys, so expecting an empty list makes the report
 * name the culprits.
 */
import { readdirSync, readFileSync } from 'fs';
import { join } from 'path';

import { has, omit, pick } from '@/core/collections';

import { getEnglish, getLoadedCatalog, loadCatalog } from './byLanguage';
import { checkTranslation, hasBrokenMark, listTexts, type TranslationRules } from './checkTranslation';
import { en } from './en';
import { awaitedTexts, translationRules } from './translationRules';

test('no English text has a broken mark', () => {
  expect(listTexts(en).filter(([, text]) => hasBrokenMark(text))).toEqual([]);
});

/**
 * A language is tested once it has an entry in the rules. `Object.keys` returns plain strings,
 * hence the cast.
 */
const languages = Object.keys(translationRules) as (keyof typeof translationRules)[];

test.each(languages)('the translation %s follows the English tree', async language => {
  await loadCatalog(language);
  // The shared texts come from a tree of their own and not from `en`, so they are set aside before
  // the comparison. Without the load above, the catalog would be undefined and its texts would
  // count as missing.
  const { shared: _shared, ...translation } = getLoadedCatalog(language) ?? {};

  expect(checkTranslation(en, translation, { ...translationRules[language], awaited: awaitedTexts })).toEqual([]);
});

test.each(languages)('a topic has one name in the translation %s', async language => {
  await loadCatalog(language);
  const { themes, shared } = getLoadedCatalog(language) ?? {};
  const topics = Object.keys(omit(themes, 'all', 'suggested'));
  // Topics are narrowed to those that are also tags, so a theme without a tag of the same key is
  // not compared.
  expect(pick(themes, Object.keys(pick(shared?.tags, topics)))).toEqual(pick(shared?.tags, topics));
});

test('a text waits for its translation only until every language has it', async () => {
  await Promise.all(languages.map(loadCatalog));
  const lacksSomewhere = (key: string) => languages.some(language => !has(getLoadedCatalog(language), key));

  // What remains is stale: a key that English no longer has, or one that all the languages have by
  // now.
  expect(awaitedTexts.filter(key => !has(en, key) || !lacksSomewhere(key))).toEqual([]);
});

test('a fault in a translation is found', () => {
  const english = {
    greeting: 'Hello <b>{{name}}</b>',
    members: { one: '1 member', other: '{{count}} members' },
    title: 'Join %0%',
    genders: ['Male', 'Female'],
    footer: { help: 'Help' },
    host: 'Hosted by ',
  };
  const translation = {
    greeting: '<b>{{name}}</b>, bonjour',
    members: { one: '1 membre', other: '{{count}} membres' },
    title: 'Rejoindre %0%',
    genders: ['Homme', 'Femme'],
    footer: { help: 'Aide' },
    host: 'Par ',
  };
  // The changes replace whole top-level entries: `{ footer: {} }` takes away `footer.help` too.
  const check = (changes: object, rules: Partial<TranslationRules> = {}) =>
    checkTranslation(english, { ...translation, ...changes }, { plurals: ['one', 'other'], inEnglish: [], ...rules });

  expect(check({})).toEqual([]);
  expect(check({ members: { other: '{{count}}명' } }, { plurals: ['other'] })).toEqual([]);
  expect(check({ footer: {} }, { leftOut: ['footer'] })).toEqual([]);
  // `awaited` only forgives a missing text, so the next line may have it translated already.
  // `leftOut` drops the key altogether, and a translation of it then counts as one too many.
  expect(check({ footer: {} }, { awaited: ['footer.help'] })).toEqual([]);
  expect(check({}, { awaited: ['footer.help'] })).toEqual([]);

  expect(check({ footer: { help: 'Help' } }, { inEnglish: ['footer.help'] })).toEqual([]);
  expect(check({ host: 'Par' }, { withoutBlanks: ['host'] })).toEqual([]);
  // English has the marks "b {{name}}" here; the rule puts an empty list in their place.
  expect(check({ greeting: 'Bonjour' }, { marks: { greeting: '' } })).toEqual([]);

  expect(check({ footer: {} })).toEqual(['footer.help is missing']);
  expect(check({ footer: { help: 'Help' } })).toEqual(['footer.help is still in English']);
  expect(check({ host: 'Par' })).toEqual(['host has other blanks at its ends']);
  expect(check({ genders: ['Homme'] })).toEqual(['genders.1 is missing']);
  expect(check({ titel: 'Beitreten' })).toEqual(['titel should not be there']);
  expect(check({}, { leftOut: ['footer'] })).toEqual(['footer.help should not be there']);
  expect(check({ members: { other: '{{count}}명' } })).toEqual(['members.one is missing']);
  expect(check({ members: { one: '1 membre', other: 'membres' } })).toEqual([
    'members.other has other marks than English',
  ]);
  // The full-width signs are no slot, so the marks are "" where English has "%0%", and the signs
  // themselves count as broken.
  expect(check({ title: 'Join \uFF050\uFF05' })).toEqual([
    'title has a broken mark',
    'title has other marks than English',
  ]);
  // The second tag does not close the first, so no span is matched: its signs stay behind as
  // broken, and "b" is absent from the marks.
  expect(check({ greeting: 'Hallo <b>{{name}}<b>' })).toEqual([
    'greeting has a broken mark',
    'greeting has other marks than English',
  ]);
});

/**
 * Bare `t` and `p` calls are counted only in a file that takes them from `useTexts`; elsewhere
 * they must be called on `i18n`, since other functions may bear such short names. For `p` the
 * first argument, the count, is skipped. A key must be one whole quoted text followed by a comma
 * or a bracket, so keys put together at run time are passed over.
 */
const listAskedKeys = (source: string) => {
  const calls = source.includes('= useTexts()')
    ? /\b(?:t\(|p\([^,]+,)\s*'([^']+)'\s*[,)]/g
    : /\bi18n\s*\.(?:t\(|p\([^,]+,)\s*'([^']+)'\s*[,)]/g;
  return [...source.matchAll(calls)].map(([, key = '']) => key);
};

test('the catalog holds every key that the app asks for by name', () => {
  const app = join(__dirname, '../..');
  // Tests are left out because they contain invented keys, such as "a.b" below. The paths are
  // relative to `app`, which is why they are joined to it again before reading.
  const files = readdirSync(app, { recursive: true, encoding: 'utf8' }).filter(
    file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file),
  );
  const known = getEnglish();
  const unknown = files.flatMap(file =>
    listAskedKeys(readFileSync(join(app, file), 'utf8'))
      .filter(key => !has(known, key))
      .map(key => `${file}: ${key}`),
  );

  // Proves that the patterns do find keys, for a pattern that matched nothing would also leave
  // `unknown` empty.
  expect(listAskedKeys("i18n.t('a.b'); i18n.p(count, 'c.d', { name }); i18n.t(`e.${f}`)")).toEqual(['a.b', 'c.d']);
  expect(listAskedKeys("const { t } = useTexts(); t('a.b', { name })")).toEqual(['a.b']);
  expect(unknown).toEqual([]);
});
