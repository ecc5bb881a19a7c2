import type { MemberRecord, NationalityGroupRecord } from './records/member';

// What the member's community has switched on, and how it counts.

type Group = Pick<NationalityGroupRecord, 'featureFlags'> | null;

/** Its people come from several countries: posts can be meant for some of them, and flags tell who is who. */
export const isBoundlessEnabled = (nationalityGroup?: Group) =>
  nationalityGroup?.featureFlags?.useCountryGranularityFeatures ?? false;

export const isGenderFilterEnabled = (nationalityGroup?: Group) =>
  nationalityGroup?.featureFlags?.showGenderFilter ?? true;

/** ISO 4217 */
export const getCommunityCurrencyCode = (member?: Pick<MemberRecord, 'community'> | null) =>
  member?.community?.destinationPricing?.currencyCode;
