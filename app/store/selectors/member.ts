import { memoize } from '@/core/collections';
import { countries } from '@/core/countries/countries';
import type { MemberRecord, UserRecord } from '@/core/records/member';

import type { StoreState } from '../state';

/** For actions that only members can reach. */
export function getMemberId({ auth }: Pick<StoreState, 'auth'>): string {
  if (!auth.user?.id) throw new Error('Nobody is signed in');
  return auth.user.id;
}

type Shown = Pick<MemberRecord, 'media'> | null;

export const hasProfilePicture = (member?: Shown) => Boolean(member?.media?.profile || member?.media?.thumbnail);

/** A member, or the member's profile, as the server shows it to the viewer. */
type Approachable = Pick<MemberRecord, 'privacyPermissions'> | null;

export const isFriendRequestsAllowed = (member?: Approachable) => Boolean(member?.privacyPermissions?.friendRequests);

export const isChatRequestsAllowed = (member?: Approachable) => Boolean(member?.privacyPermissions?.chatRequests);

const findCountries = memoize(
  (codes: readonly number[]) => countries.filter(({ countryCode }) => codes.includes(countryCode)),
  String,
);

/** Where the members of the user's nationality group come from; all countries for who isn't signed in. */
export const getUserUpperLevelCountries = ({ user }: { user?: Pick<UserRecord, 'nationalityGroup'> | null }) =>
  user ? findCountries(user.nationalityGroup?.originNumericCountryCodes ?? []) : countries;
