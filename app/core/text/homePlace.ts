import type { MemberRecord } from '../records/member';

type Options = {
  user: Pick<MemberRecord, 'communityId' | 'community' | 'communityCityName' | 'journey'>;
  /** The signed-in member, who knows the neighborhoods of their own community. */
  ownUser?: Pick<MemberRecord, 'community'> | null;
  isProfile?: boolean;
};

/** Where a member lives, as it stands under the name; nothing where that isn't known. */
export function getUserCurrentlyLiveIn({ user, ownUser, isProfile = false }: Options): string | undefined {
  const { communityId, community, communityCityName, journey } = user;
  const neighborhood = journey?.currentlyLiveIn;
  const isNeighbour = communityId !== undefined && communityId === ownUser?.community?.id;
  const place =
    (isNeighbour && neighborhood) || journey?.destinationCity?.name || (communityCityName ?? community?.cityName);
  return place || (isProfile ? undefined : neighborhood || ownUser?.community?.cityName);
}
