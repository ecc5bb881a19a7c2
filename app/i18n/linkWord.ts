import indefinite from 'indefinite';

import { plural } from '@/core/text/casing';

import { isLocaleKey, languageOfLocale } from './locales';

const masculineInSpiteOfTheirE = ['Mexique', 'Cambodge', 'Mozambique', 'Zimbabwe'];

const frenchLinkWord = (name: string) => {
  if (plural(name) === name) return 'Aux';
  const isFeminine = name.endsWith('e') && !masculineInSpiteOfTheirE.includes(name);
  return isFeminine || 'AEIOUY'.includes(name.charAt(0).toUpperCase()) ? 'En' : 'Au';
};

/** The word that French and English put before the name of a place or nationality. */
export const linkWordBefore = (name: string, locale: string) => {
  const language = isLocaleKey(locale) ? languageOfLocale[locale] : undefined;
  if (language === 'fr') return frenchLinkWord(name);
  if (language === 'en') return indefinite(name, { articleOnly: true });
  return '';
};
