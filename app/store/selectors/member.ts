import { memoize } from '@/core/collections';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import { countries } from '@/core/countries/countries';
import type { MemberRecord, UserRecord } from '@/core/records/member';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';

import type { StoreState } from '../state';

type Session = Pick<StoreState, 'auth'>;

export const selectMember = ({ auth }: Session) => auth.user;
export const selectMemberId = ({ auth }: Session) => auth.user?.id;
export const selectCommunity = ({ auth }: Session) => auth.user?.community;
export const selectNationalityGroup = ({ auth }: Session) => auth.user?.nationalityGroup;
/** ISO 4217 */
export const selectCurrencyCode = ({ auth }: Session) => getCommunityCurrencyCode(auth.user);
export const selectNeighborhood = ({ auth }: Session) => auth.user?.journey?.neighborhood;
/** What posts, pages and lists of the member's community can be about. */
export const selectTopics = ({ auth }: Session) => auth.appSettings?.data?.topics;
export const selectIsAppAdmin = ({ auth }: Session) => isAppAdmin(auth.user);
export const selectIsSuperAdmin = ({ auth }: Session) => isSuperAdmin(auth.user);

/** For actions that only members can reach. */
export function getMemberId({ auth }: Session): string {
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
