import once from 'lodash/once';

import { type Language } from '../locales';
import { en } from './en';
import { sharedEn } from './shared/en';
import { type LocaleCatalog } from './types';

type Translation = Exclude<Language, 'en'>;

// `require` waits inside a function so that a translation is evaluated only when its language is spoken.
const translations: Partial<Record<Translation, () => LocaleCatalog>> = {};

export const catalogByLanguage: Partial<Record<Language, LocaleCatalog>> = {
  en: { ...en, shared: sharedEn },
};

for (const [language, load] of Object.entries(translations)) {
  Object.defineProperty(catalogByLanguage, language, { get: once(load), enumerable: true });
}
