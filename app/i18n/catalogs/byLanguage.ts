import { loadCountryNames } from '@/core/countries/countryNames';
import { loadDateNames } from '@/core/dates/dateNames';

import { type Language, languageInitials } from '../locales';
import { en } from './en';
import { sharedEn } from './shared/en';
import { type LocaleCatalog, type Translation } from './types';
import { unitsByLanguage } from './units';

/** A browser fetches a language when it is first spoken; a phone has them all and reads it then. */
const translations: Record<Exclude<Language, 'en'>, () => Promise<Translation>> = {
  he: async () => (await import('./he')).he,
  fr: async () => (await import('./fr')).fr,
  esmx: async () => (await import('./esmx')).esmx,
  fil: async () => (await import('./fil')).fil,
  ar: async () => (await import('./ar')).ar,
  ko: async () => (await import('./ko')).ko,
  ml: async () => (await import('./ml')).ml,
  pl: async () => (await import('./pl')).pl,
  ptbr: async () => (await import('./ptbr')).ptbr,
  de: async () => (await import('./de')).de,
  hi: async () => (await import('./hi')).hi,
  ja: async () => (await import('./ja')).ja,
  th: async () => (await import('./th')).th,
  ur: async () => (await import('./ur')).ur,
  zhCN: async () => (await import('./zhCN')).zhCN,
  ru: async () => (await import('./ru')).ru,
};

const join = (language: Language, shared: Translation['shared'], ui: object): LocaleCatalog =>
  // Sections of English stay unread until they are asked for, which a spread would do.
  Object.defineProperties(
    { shared: { ...shared, ...unitsByLanguage[language] } },
    Object.getOwnPropertyDescriptors(ui),
  );

const loaded: Partial<Record<Language, LocaleCatalog>> = {};

/** Everything that English says. Other languages take from it what they lack. */
export const getEnglish = () => (loaded.en ??= join('en', sharedEn, en));

export const getLoadedCatalog = (language: Language) => (language === 'en' ? getEnglish() : loaded[language]);

export const loadCatalog = async (language: Language) => {
  if (language === 'en' || loaded[language]) return;
  const [{ shared, ...ui }] = await Promise.all([
    translations[language](),
    loadCountryNames(String(languageInitials[language]).toLowerCase()),
    loadDateNames(language),
  ]);
  loaded[language] = join(language, shared, ui);
};
