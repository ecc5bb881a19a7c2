import { type Language } from '../../locales';
import { getEnglish, getLoadedCatalog, loadCatalog } from '../byLanguage';
import { checkTranslation, type TranslationRules } from '../checkTranslation';

const tags = (names: string) => names.split(/\s+/).map(name => `tags.${name}`);

const plurals: TranslationRules['plurals'] = ['one', 'other'];

/** How each language's names are meant to differ from English. */
const translations: Record<Exclude<Language, 'en'>, TranslationRules> = {
  he: { plurals, leftOut: ['natives_name.arabs', 'natives_name.expats'] },
  fr: { plurals },
  esmx: { plurals },
  fil: { plurals, leftOut: ['natives_name.arabs'] },
  ar: { plurals: ['zero', 'one', 'two', 'few', 'many', 'other'] },
  ko: { plurals: ['other'], leftOut: tags('imageConsultant') },
  ml: { plurals, leftOut: tags('imageConsultant') },
  pl: { plurals },
  ptbr: { plurals, leftOut: tags('imageConsultant') },
  de: { plurals },
  hi: { plurals },
  ja: {
    plurals: ['other'],
    leftOut: tags("imageConsultant mangerTLV s'Occuper seBalader sexologíAYNeuroprogramacióN viajes"),
  },
  th: {
    plurals: ['other'],
    leftOut: tags("celular desi imageConsultant mangerTLV s'Occuper seBalader sexologíAYNeuroprogramacióN viajes"),
  },
  ur: { plurals, leftOut: tags('imageConsultant') },
  zhCN: {
    plurals: ['other'],
    leftOut: tags("imageConsultant mangerTLV s'Occuper seBalader sexologíAYNeuroprogramacióN"),
  },
  ru: { plurals },
};

test.each(Object.keys(translations) as (keyof typeof translations)[])(
  '%s names the tags, areas, groups and languages that the server sends',
  async language => {
    await loadCatalog(language);
    const { leftOut = [], ...rules } = translations[language];
    const complaints = checkTranslation(getEnglish().shared, getLoadedCatalog(language)?.shared ?? {}, {
      ...rules,
      leftOut: [...leftOut, 'tags.personalFinances'],
      withoutBlanks: ['tags.nYC'],
      added: ['tags.Service Providers', 'tags.finance', 'tags.myGroups'],
    });

    expect(complaints).toEqual([]);
  },
);
