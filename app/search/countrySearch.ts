import type { Country } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';

export type FoundCountry = Country & {
  /** The name under which the country was found or shown. */
  adjustedName?: string;
  /** The address of a picture, for who offers countries of their own. */
  thumbnail?: string;
};

export const translateCountry = ({ name, translations }: Country, locale: string) =>
  translations[(i18n.languageInitials[locale] ?? 'en').toLowerCase()] || name;

/** A name that the member has found it by stays; any other follows the language. */
export function getShownName(country: FoundCountry, locale: string) {
  const { adjustedName, name, translations } = country;
  const isFoundBySynonym = adjustedName && ![name, ...Object.values(translations)].includes(adjustedName);
  return isFoundBySynonym ? adjustedName : translateCountry(country, locale);
}

/** Names that don't hold the query themselves come last. */
const NOT_IN_NAME = 1000;

/**
 * The countries of which a written form holds the query: the English name, another name for it or a translation. Those
 * whose English name begins with it come first.
 */
export function getFilteredResults(countries: readonly FoundCountry[], query: string): readonly FoundCountry[] {
  if (!query) return countries;
  const typed = query.toLowerCase();
  const found = countries.flatMap(country => {
    const names = [country.name, ...country.synonyms, ...Object.values(country.translations)];
    const adjustedName = names.find(name => name.toLowerCase().includes(typed));
    return adjustedName === undefined ? [] : { ...country, adjustedName };
  });
  const positionIn = ({ name }: Country) => {
    const position = name.toLowerCase().indexOf(typed);
    return position < 0 ? NOT_IN_NAME : position;
  };
  return found.sort((one, other) => positionIn(one) - positionIn(other));
}
