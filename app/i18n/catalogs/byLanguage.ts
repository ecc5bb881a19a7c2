import { type Language } from '../locales';
import { en } from './en';
import { sharedEn, type SharedCatalog } from './shared/en';
import { type LocaleCatalog, type UiCatalog } from './types';
import { unitsByLanguage } from './units';

type Texts = { ui?: UiCatalog; shared: SharedCatalog };

// Each `require` waits inside its function, so a translation is evaluated only when its language is spoken.
/* eslint-disable @typescript-eslint/no-require-imports */
const texts: Record<Language, () => Texts> = {
  en: () => ({ ui: en, shared: sharedEn }),
  he: () => ({ shared: require('./shared/he').sharedHe }),
  fr: () => ({ shared: require('./shared/fr').sharedFr }),
  esmx: () => ({ shared: require('./shared/esmx').sharedEsmx }),
  fil: () => ({ shared: require('./shared/fil').sharedFil }),
  ar: () => ({ shared: require('./shared/ar').sharedAr }),
  ko: () => ({ shared: require('./shared/ko').sharedKo }),
  ml: () => ({ shared: require('./shared/ml').sharedMl }),
  pl: () => ({ shared: require('./shared/pl').sharedPl }),
  ptbr: () => ({ shared: require('./shared/ptbr').sharedPtbr }),
  de: () => ({ shared: require('./shared/de').sharedDe }),
  hi: () => ({ shared: require('./shared/hi').sharedHi }),
  ja: () => ({ shared: require('./shared/ja').sharedJa }),
  th: () => ({ shared: require('./shared/th').sharedTh }),
  ur: () => ({ shared: require('./shared/ur').sharedUr }),
  zhCN: () => ({ shared: require('./shared/zhCN').sharedZhCN }),
  ru: () => ({ shared: require('./shared/ru').sharedRu }),
};
/* eslint-enable @typescript-eslint/no-require-imports */

const join = (language: Language): LocaleCatalog => {
  const { ui, shared } = texts[language]();
  return { ...ui, shared: { ...shared, ...unitsByLanguage[language] } };
};

const catalogs: Partial<Record<Language, LocaleCatalog>> = {};

/** Everything that a language says; what it lacks, English says. */
export const getCatalog = (language: Language) => (catalogs[language] ??= join(language));
