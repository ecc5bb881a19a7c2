import { type Language } from '../locales';
import { en } from './en';
import { sharedAr } from './shared/ar';
import { sharedDe } from './shared/de';
import { sharedEn, type SharedCatalog } from './shared/en';
import { sharedEsmx } from './shared/esmx';
import { sharedFil } from './shared/fil';
import { sharedFr } from './shared/fr';
import { sharedHe } from './shared/he';
import { sharedHi } from './shared/hi';
import { sharedJa } from './shared/ja';
import { sharedKo } from './shared/ko';
import { sharedMl } from './shared/ml';
import { sharedPl } from './shared/pl';
import { sharedPtbr } from './shared/ptbr';
import { sharedRu } from './shared/ru';
import { sharedTh } from './shared/th';
import { sharedUr } from './shared/ur';
import { sharedZhCN } from './shared/zhCN';
import { type LocaleCatalog, type UiCatalog } from './types';
import { unitsByLanguage } from './units';

type Texts = { ui?: UiCatalog; shared: SharedCatalog };

// The bundler reads a module when it is first used, so a translation waits inside its function until it is spoken.
const texts: Record<Language, () => Texts> = {
  en: () => ({ ui: en, shared: sharedEn }),
  he: () => ({ shared: sharedHe }),
  fr: () => ({ shared: sharedFr }),
  esmx: () => ({ shared: sharedEsmx }),
  fil: () => ({ shared: sharedFil }),
  ar: () => ({ shared: sharedAr }),
  ko: () => ({ shared: sharedKo }),
  ml: () => ({ shared: sharedMl }),
  pl: () => ({ shared: sharedPl }),
  ptbr: () => ({ shared: sharedPtbr }),
  de: () => ({ shared: sharedDe }),
  hi: () => ({ shared: sharedHi }),
  ja: () => ({ shared: sharedJa }),
  th: () => ({ shared: sharedTh }),
  ur: () => ({ shared: sharedUr }),
  zhCN: () => ({ shared: sharedZhCN }),
  ru: () => ({ shared: sharedRu }),
};

const join = (language: Language): LocaleCatalog => {
  const { ui = {}, shared } = texts[language]();
  // Sections stay unread until they are asked for, which a spread would do.
  return Object.defineProperties(
    { shared: { ...shared, ...unitsByLanguage[language] } },
    Object.getOwnPropertyDescriptors(ui),
  );
};

const catalogs: Partial<Record<Language, LocaleCatalog>> = {};

/** Everything that a language says; what it lacks, English says. */
export const getCatalog = (language: Language) => (catalogs[language] ??= join(language));
