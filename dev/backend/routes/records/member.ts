/*
 * Turns members into the plain records that other record files and routes build on. describeActor
 * gives the short form, describeMember spreads it and adds community and journey, and describeSelf
 * spreads that and adds private settings. Every such record depends on two people: the member
 * described and the viewer, whose friends, requests and gender decide friendship status and
 * permissions. Nothing here changes a member, so the functions may be called in any order.
 */
import { entityTypes } from '@/core/vocabulary/content';
import { friendshipStatusType, genderType } from '@/core/vocabulary/members';

import type { World } from '../../world';
import { communities, describeCommunity } from '../../world/communities';
import type { Member } from '../../world/members';
import { getPicture } from '../../world/pictures';
import { cities, getCountry, neighborhoods, type Neighborhood } from '../../world/places';

/**
 * Joins through filter(Boolean), so a member with just one of the two names gets it without a
 * stray space, and one with neither gets an empty string.
 */
export const getName = ({ firstName, lastName }: Member) => [firstName, lastName].filter(Boolean).join(' ');

export const getCommunity = ({ communityId }: Member) => communities.find(({ id }) => id === communityId);

/** How the viewer stands with a member. */
function getFriendshipStatus(member: Member, viewer: Member): number {
  // Friendship is tested before requests, so a request still standing between two friends does not
  // hide that they are friends.
  if (viewer.friends.has(member.id)) return friendshipStatusType.FRIENDS;
  // A member's requests hold the ids of those who asked them. The viewer's id among the member's
  // requests therefore means the viewer sent one; the next line reads the same set from the other
  // side.
  if (member.requests.has(viewer.id)) return friendshipStatusType.REQUEST_SENT;
  if (viewer.requests.has(member.id)) return friendshipStatusType.REQUEST_RECEIVED;
  return friendshipStatusType.NOT_FRIENDS;
}

/**
 * Gives undefined for a gender that is neither of the two, so callers need a fallback.
 */
const privacyOf = (gender: number) => ({ [genderType.MALE]: 'male', [genderType.FEMALE]: 'female' })[gender];

function isAllowed(wish: 'friendRequests' | 'chatRequests', member: Member, viewer: Member) {
  const privacy = member.settings.privacy as Record<string, string[]> | undefined;
  // Without privacy settings, or without an entry for this wish, everybody is allowed. An empty
  // list is kept as it is and allows nobody.
  const allowed = privacy?.[wish] ?? ['all'];
  // A viewer with gender MALE passes ['male'] or ['all'] but not ['female']. Where privacyOf gives
  // undefined, the empty string stands in for it.
  return allowed.includes('all') || allowed.includes(privacyOf(viewer.gender) ?? '');
}

export const describeHood = ({ id, name, location }: Neighborhood) => ({
  id,
  name,
  location,
  media: getPicture('city', name.length),
});

const describeCountry = (alpha2: string) => {
  const { countryCode, name } = getCountry(alpha2);
  // The record carries both the countryCode from the country table and the code it was looked up
  // by.
  return { countryCode, name, placeSearchCountryFilter: alpha2 };
};

function describeJourney(member: Member) {
  // Stays undefined for a member without a known neighborhood, and both fields taken from it below
  // are then undefined too.
  const hood = neighborhoods.find(({ id }) => id === member.neighborhoodId);
  const { destinationCity, destinationCountry } = member;
  return {
    originCountry: describeCountry(member.originCountry),
    origin: member.originCity,
    originCoordinates: cities.find(({ name }) => name === member.originCity)?.location,
    destinationCountry: describeCountry(destinationCountry),
    destinationCity: destinationCity
      ? { id: cities.find(({ name }) => name === destinationCity)?.id, name: destinationCity }
      : undefined,
    neighborhood: hood && describeHood(hood),
    currentlyLiveIn: hood?.name,
    arrivedDate: member.arrivedDate,
  };
}

/** Whoever acts, in short. */
export const describeActor = (member: Member, viewer: Member) => ({
  id: member.id,
  type: entityTypes.USER,
  entityType: entityTypes.USER,
  name: getName(member),
  firstName: member.firstName,
  thumbnail: member.picture ?? undefined,
  media: { thumbnail: member.picture ?? undefined, profile: member.picture ?? undefined },
  themeColor: member.themeColor,
  userType: member.userType,
  roles: member.roles,
  contextCountryCode: [String(getCountry(member.originCountry).countryCode)],
  journey: { originCountry: describeCountry(member.originCountry) },
  friendshipStatus: getFriendshipStatus(member, viewer),
  privacyPermissions: {
    friendRequests: isAllowed('friendRequests', member, viewer),
    chatRequests: isAllowed('chatRequests', member, viewer),
  },
});

/** A member as lists show one. */
export function describeMember(member: Member, viewer: Member) {
  const community = getCommunity(member);
  // The spread must come first: the full journey below then replaces the short one from
  // describeActor, which has just the origin country.
  return {
    ...describeActor(member, viewer),
    gender: member.gender,
    communityId: member.communityId ?? undefined,
    community: community && describeCommunity(community),
    originCountryName: getCountry(member.originCountry).name,
    currentCityName: member.destinationCity ?? undefined,
    journey: describeJourney(member),
    numOfMutualFriends: [...member.friends].filter(id => viewer.friends.has(id)).length,
    createdAt: member.createdAt,
  };
}

/** The signed-in member, with what only they may know. */
export const describeSelf = (world: World, member: Member) => ({
  ...describeMember(member, member),
  email: member.email,
  isEmailVerified: member.isEmailVerified,
  settings: member.settings,
  instagramV2Token: member.instagramToken,
});
