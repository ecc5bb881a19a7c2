import indefinite from 'indefinite';

import { plural } from '@/core/text/casing';

import { isLocaleKey, languageOfLocale } from './locales';

/** French names of places whose word their spelling doesn't tell. */
const frenchExceptions: Record<string, string[]> = {
  Au: [
    'Belize',
    'Cambodge',
    'Honduras',
    'Laos',
    'Mexique',
    'Mozambique',
    'Royaume-Uni',
    'Suriname',
    "Territoire britannique de l'océan Indien",
    'Yémen',
    'Zimbabwe',
  ],
  Aux: ['Fidji', 'Kiribati', 'Samoa', 'Tonga', 'Tuvalu'],
  En: ['Sierra Leone'],
  'À la': ['Barbade', 'Cité du Vatican', 'Dominique', 'Grenade'],
  // Islands and cities without an article
  À: [
    'Anguilla',
    'Antigua-et-Barbuda',
    'Aruba',
    'Bahreïn',
    'Chypre',
    'Cuba',
    'Curaçao',
    'Djibouti',
    'Gibraltar',
    'Guam',
    'Guernesey',
    'Haïti',
    'Hong Kong',
    'Jersey',
    'La Réunion',
    'Macao',
    'Madagascar',
    'Malte',
    'Maurice',
    'Mayotte',
    'Monaco',
    'Montserrat',
    'Nauru',
    'Niue',
    'Oman',
    'Porto Rico',
    'Sao Tomé-et-Principe',
    'Singapour',
    'Taïwan',
    'Tokelau',
    'Trinité-et-Tobago',
    'Wallis-et-Futuna',
  ],
};

const frenchLinkWord = (name: string) => {
  const exception = Object.keys(frenchExceptions).find(word => frenchExceptions[word]?.includes(name));
  if (exception) return exception;
  if (/^(Sainte?-|Île )/.test(name)) return 'À';
  if (name.startsWith('Îles ') || plural(name) === name) return 'Aux';
  // Feminine, as "Corée du Sud", or with a vowel first
  return /^([^ -]*e([ -]|$)|[AEÉIOUY])/i.test(name) ? 'En' : 'Au';
};

/** The word that French and English put before the name of a place or nationality. */
export const linkWordBefore = (name: string, locale: string) => {
  const language = isLocaleKey(locale) ? languageOfLocale[locale] : undefined;
  if (language === 'fr') return frenchLinkWord(name);
  if (language === 'en') return indefinite(name, { articleOnly: true });
  return '';
};
