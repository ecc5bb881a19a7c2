import { getCountryByName } from '@/core/countries/countries';
import type { UserRecord } from '@/core/records/member';

type Member = Pick<UserRecord, 'journey' | 'nationalityGroup'> | null | undefined;

/** Where the member lives, and sends money from. */
export const getSourceCountry = (member: Member) =>
  member?.journey?.destinationCountry?.countryCode ?? member?.nationalityGroup?.destinationNumericCountryCode;

/** Where the member comes from: the first that is known. */
export const getOriginCountry = (member: Member) =>
  member?.journey?.originCountry?.countryCode ??
  member?.nationalityGroup?.originNumericCountryCodes?.[0] ??
  getCountryByName(member?.nationalityGroup?.originCountryName)?.countryCode;
