import { uniq } from '@/core/collections';
import { getCountryByCode, type Country } from '@/core/countries/countries';

import { branchCampaigns } from './branchCampaigns';

/** What the link tells that led a newcomer to the app; codes come as numbers or as digits. */
export type LinkData = Readonly<Record<string, unknown>>;

export type CountryField = 'originCountry' | 'destinationCountry';

function findCampaign({ campaign }: LinkData) {
  const name = String(campaign ?? '').toLowerCase();
  const key = Object.keys(branchCampaigns).find(each => each.toLowerCase() === name);
  return key === undefined ? undefined : branchCampaigns[key];
}

export const findCountries = (codes: readonly unknown[]): Country[] =>
  uniq(codes.map(Number)).flatMap(code => getCountryByCode(code) ?? []);

/** The countries that the link itself names, else those of its campaign. */
export function getCountriesFromBranchData(linkData: LinkData): Partial<Record<CountryField, Country>> {
  const campaign = findCampaign(linkData);
  const [originCountry] = findCountries([linkData.originCountry || campaign?.originCountry]);
  const [destinationCountry] = findCountries([linkData.destinationCountry || campaign?.destinationCountry]);
  return { ...(originCountry && { originCountry }), ...(destinationCountry && { destinationCountry }) };
}

/** The countries that the link, else its campaign, offers for a field. */
export function getSuggestionsFromBranchData(linkData: LinkData, field: CountryField): Country[] {
  const named = findCountries(String(linkData[`${field}Suggestions`] ?? '').split(','));
  if (named.length > 0 || field === 'destinationCountry') return named;
  return findCountries(findCampaign(linkData)?.originCountrySuggestions ?? []);
}
