import { uniq } from '@/core/collections';
import { translateName, type Country } from '@/core/countries/countries';
import { getLoadedNames } from '@/core/countries/countryNames';
import { toPlainLetters } from '@/core/text/plainLetters';
import { i18n } from '@/i18n/i18n';

export type FoundCountry = Country & {
  /** The name under which the country was found or shown. */
  adjustedName?: string;
  /** The address of a picture, for who offers countries of their own. */
  thumbnail?: string;
};

export const translateCountry = (country: Country, locale: string) =>
  translateName(country, (i18n.languageInitials[locale] ?? 'en').toLowerCase());

/** A name that the member has found it by stays; any other follows the language. */
export function getShownName(country: FoundCountry, locale: string) {
  const { adjustedName, name, translations, alpha2 } = country;
  const ownNames = [name, ...Object.values(translations), ...getLoadedNames(alpha2).map(([first]) => first)];
  return adjustedName && !ownNames.includes(adjustedName) ? adjustedName : translateCountry(country, locale);
}

/** Every written form, first the one that the interface shows. */
const listNames = (country: Country) =>
  uniq([
    translateCountry(country, i18n.getLocale()),
    country.name,
    ...country.synonyms,
    ...Object.values(country.translations),
    ...getLoadedNames(country.alpha2).flat(),
  ]);

const plainNames = new Map<string, string>();

/** Kept, since each key that is typed is compared with all names of all countries. */
function getPlainName(name: string) {
  const plain = plainNames.get(name) ?? toPlainLetters(name);
  plainNames.set(name, plain);
  return plain;
}

/** Names that don't hold the query themselves come last. */
const NOT_IN_NAME = 1000;

function rank(country: Country, names: readonly string[], typed: string) {
  const position = getPlainName(country.name).indexOf(typed);
  if (position === 0) return 0;
  if (names.some(name => getPlainName(name).startsWith(typed))) return 1;
  return position < 0 ? NOT_IN_NAME : position + 1;
}

/**
 * The countries of which a written form holds the query. First comes the one that is called just that, then those whose
 * English name begins with it, then those of which another form does.
 */
export function getFilteredResults(countries: readonly FoundCountry[], query: string): readonly FoundCountry[] {
  const typed = toPlainLetters(query);
  if (!typed) return countries;
  const found = countries.flatMap(country => {
    const names = listNames(country).filter(name => getPlainName(name).includes(typed));
    if (names.length === 0) return [];
    const place = names.some(name => getPlainName(name) === typed) ? -1 : rank(country, names, typed);
    return { place, country: { ...country, adjustedName: names[0] } };
  });
  return found.sort((one, other) => one.place - other.place).map(({ country }) => country);
}
