import { getCountryByCode, getTranslatedName } from '@/core/countries/countries';
import { ownPeoples, peoplesByCountry } from '@/core/countries/ownPeoples';

import { i18n } from './i18n';
import type { Texts } from './useTexts';

// How the people of a community are called.

type People = {
  originNativesName: string;
  /** That of the group: some peoples are named after the language that they share. */
  language?: string;
  plural?: boolean;
  /** What they are called where no catalog knows them. */
  otherwise?: string;
};

const toKey = (section: string, name: string) => `shared.${section}.${name.toLowerCase().replaceAll(' ', '_')}`;

/** The people of a nationality group. */
export const getTranslatedOriginNativesName = ({
  originNativesName,
  language,
  plural = true,
  otherwise = originNativesName,
}: People) =>
  i18n.p(plural ? 2 : 1, toKey('natives_name', language ? `${language}-${originNativesName}` : originNativesName), {
    defaults: [{ scope: toKey('natives_name', originNativesName) }],
    defaultValue: otherwise,
  });

/** Where the community lives. */
export const getTranslatedDestination = ({ destinationCountryName }: { destinationCountryName: string }) =>
  i18n.t(toKey('areas', destinationCountryName), { defaultValue: destinationCountryName });

type CountryName = { countryCode?: number; name?: string };

type Way = {
  originCountry: CountryName;
  destinationCountry: CountryName;
  /** Instead of the interface's language. */
  forcedLocale?: string;
};

/**
 * The table of countries names their people in few languages, `ownPeoples` many in others, and the catalogs some in all.
 * The rest are called after their country.
 */
function namePeople({ countryCode, name }: CountryName, language: string) {
  const { alpha2 = '', pluralNation: peoples = {} } = getCountryByCode(countryCode) ?? {};
  const otherwise = peoplesByCountry[language]?.(getTranslatedName({ countryCode, countryName: name, language }));
  return (
    peoples[language] ||
    ownPeoples[language]?.[alpha2] ||
    (peoples.en && getTranslatedOriginNativesName({ originNativesName: peoples.en, otherwise })) ||
    name
  );
}

type PeopleThere = { origin?: string; destination?: string };

/** "Italians in Germany". French has a word for each country, here in the middle of the sentence. */
export const describePeopleThere = ({ t, locale }: Pick<Texts, 't' | 'locale'>, { origin, destination }: PeopleThere) =>
  t('common.X_in_Y', {
    origin,
    destination,
    linkWord: i18n.getLinkWordPlaceholder({ linkTo: destination, forceLanguage: locale })?.toLowerCase(),
    locale,
  });

/** The same of the countries themselves. */
export function getCommunityTranslationByOriginAndDestination({
  originCountry,
  destinationCountry,
  forcedLocale,
}: Way) {
  const locale = forcedLocale || i18n.getLocale();
  const language = i18n.languageInitials[locale]?.toLowerCase() ?? locale;
  const { countryCode, name: countryName } = destinationCountry;
  const destination = getTranslatedName({ countryCode, countryName, language }) || countryName;
  return describePeopleThere({ t: i18n.t, locale }, { origin: namePeople(originCountry, language), destination });
}
