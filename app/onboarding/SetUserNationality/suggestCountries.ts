import type { Country } from '@/core/countries/countries';
import type { SuggestedCountries } from '@/store/requests/answers';

import { findCountries, getSuggestionsFromBranchData, type CountryField, type LinkData } from './linkCampaign';

type Known = {
  countries: Partial<Record<CountryField, Country>>;
  linkData: LinkData;
  /** What the server suggests; its answer comes after the screen. */
  suggested?: SuggestedCountries;
};

/** The countries that are offered first for a field, in view of the one that is chosen in the other field. */
export function suggestCountries(field: CountryField, { countries, linkData, suggested }: Known): Country[] {
  const fromLink = getSuggestionsFromBranchData(linkData, field);
  if (fromLink.length > 0 || !suggested) return fromLink;

  const { suggestedOrigins = [], suggestedDestinations = [] } = suggested;
  const [own, others, other] =
    field === 'originCountry'
      ? [suggestedOrigins, suggestedDestinations, countries.destinationCountry]
      : [suggestedDestinations, suggestedOrigins, countries.originCountry];
  const partners = others.find(({ countryCode }) => countryCode === other?.countryCode)?.suggestedOrigins ?? [];
  return findCountries(partners.length > 0 ? partners : own.map(({ countryCode }) => countryCode));
}
