/*
 * Answers the requests that list members, the neighborhoods they live in, the entities in whose
 * name the viewer can act, and the members the viewer referred. Both member lists start from the
 * viewer's nationality group without the viewer, are narrowed by query filters or by distance, and
 * are then described as the viewer may see them. The redeem request changes statuses in the
 * viewer's own map of referrals, and the referrers list reads that same map.
 */
import { entityTypes } from '@/core/vocabulary/content';
import { locationTypes, referrerStatus } from '@/core/vocabulary/members';

import { Refusal, type Route } from '../route';
import { codes, done, get, page, post, sent, split, type Asked } from './asked';
import { getRole } from './records/group';
import { describeMember } from './records/member';
import { type Member } from '../world/members';
import { cities, getCountry, neighborhoods } from '../world/places';

export const answerMembers = (asked: Asked, members: Member[]) =>
  page(asked, members, member => describeMember(member, asked.viewer));

/** The viewer's nationality group without the viewer. */
export const getOthers = ({ viewer, world }: Asked) =>
  [...world.members.values()].filter(
    ({ id, nationalityGroupId }) => id !== viewer.id && nationalityGroupId === viewer.nationalityGroupId,
  );

/**
 * A member without a birthday counts as 0 years old, so minAge=18 leaves them out while maxAge=30
 * keeps them.
 */
const getAge = ({ birthday }: Member) =>
  birthday ? Math.floor((Date.now() - Date.parse(birthday)) / (365.25 * 86_400_000)) : 0;

/** What the search for people may narrow, by the names in its address. */
const filters: Record<string, (member: Member, value: string, viewer: Member) => boolean> = {
  communityId: ({ communityId }, value) => communityId === value,
  // An empty value narrows nothing. Otherwise the stored country of origin is first turned into
  // its country code, since the query lists codes.
  contextCountryCode: ({ originCountry }, value) =>
    !value || split(value).includes(String(getCountry(originCountry).countryCode)),
  neighborhoodsIds: ({ neighborhoodId }, value) => split(value).includes(neighborhoodId ?? ''),
  genders: ({ gender }, value) => split(value).includes(String(gender)),
  relationshipStatuses: ({ relationship }, value) => split(value).includes(String(relationship)),
  // The value 'true' keeps the viewer's friends; any other value, such as 'false', keeps those who
  // aren't friends.
  friends: ({ id }, value, { friends }) => friends.has(id) === (value === 'true'),
  minAge: (member, value) => getAge(member) >= Number(value),
  maxAge: (member, value) => getAge(member) <= Number(value),
  roles: ({ roles }, value) => !value || roles.some(role => split(value).includes(role)),
  // Dates are compared as strings, which follows time only while both sides are written in the
  // same ISO form.
  minCreatedAt: ({ createdAt }, value) => createdAt >= value,
  maxCreatedAt: ({ createdAt }, value) => createdAt <= value,
};

/**
 * Each parameter narrows what the one before it left, so a member must pass all of them. A name
 * without a filter above leaves the list as it is, which lets other parameters share the query.
 */
const search = (asked: Asked) =>
  Object.entries(asked.query).reduce(
    (members, [name, value]) => members.filter(member => filters[name]?.(member, value, asked.viewer) ?? true),
    getOthers(asked),
  );

/**
 * Applied to latitude and longitude alike: 0.06 degrees of latitude is about 6.7 km, and the same
 * step of longitude is shorter away from the equator.
 */
const NEAR_IN_DEGREES = 0.06;

/** Those who live, or come from, near a place. */
function getAround(asked: Asked) {
  const { latitude, longitude, locationType } = asked.query;
  const placeOf = ({ originCity, neighborhoodId }: Member) =>
    locationType === locationTypes.ORIGIN
      ? cities.find(({ name }) => name === originCity)
      : neighborhoods.find(({ id }) => id === neighborhoodId);
  return getOthers(asked).filter(member => {
    // A location holds longitude first. A member whose place isn't found gets an infinite distance
    // and so drops out.
    const [east, north] = placeOf(member)?.location ?? [Infinity, Infinity];
    // An offset of 0.03 east and 0.04 north gives 0.05 and is near; 0.05 and 0.05 give about 0.071
    // and are not.
    return Math.hypot(east - Number(longitude), north - Number(latitude)) < NEAR_IN_DEGREES;
  });
}

/** The member and what they run, as those in whose name they can act. */
function getHooked(asked: Asked) {
  const { query, viewer, world } = asked;
  const wanted = split(query.ownedEntitiesTypes);
  const groups = [...world.groups.values()].filter(group => getRole(group, viewer.id) === '0');
  const pages = [...world.pages.values()].filter(({ owners }) => owners.includes(viewer.id));
  const name = (entityType: string) => (entity: (typeof groups)[number] | (typeof pages)[number]) => ({
    id: entity.id,
    name: entity.name,
    media: entity.media,
    entityType,
  });
  // The viewer comes first whatever types were asked for; groups and pages are added only when
  // their type is wanted.
  return [
    { ...describeMember(viewer, viewer), entityType: entityTypes.USER },
    ...(wanted.includes(entityTypes.GROUP) ? groups.map(name(entityTypes.GROUP)) : []),
    ...(wanted.includes(entityTypes.PAGE) ? pages.map(name(entityTypes.PAGE)) : []),
  ];
}

/** Who has come by the viewer's invitation. */
function answerReferrers(asked: Asked) {
  const { viewer, world } = asked;
  // An id whose member is no longer in the world yields an empty list, which flatMap drops.
  const answer = page(
    asked,
    [...viewer.referred.keys()].flatMap(id => world.members.get(id) ?? []),
    member => ({ ...describeMember(member, viewer), contextData: { refStatus: viewer.referred.get(member.id) } }),
  );
  const redeemed = [...viewer.referred.values()].filter(status => status === referrerStatus.REDEEMED);
  // Counted over the whole map of referrals, so the total doesn't depend on which page was asked
  // for.
  return { ...answer, totalRedeemed: redeemed.length };
}

function redeem(asked: Asked) {
  const { viewer } = asked;
  if (!viewer.isEmailVerified) throw new Refusal(400, codes.emailNotVerified);
  for (const id of sent<{ userIdsToRedeem: string[] }>(asked).userIdsToRedeem ?? []) {
    // Only an eligible referral moves on, so an unknown id, or one sent twice, changes nothing the
    // second time.
    if (viewer.referred.get(id) === referrerStatus.ELIGIBLE) {
      viewer.referred.set(id, referrerStatus.REDEEM_IN_PROGRESS);
    }
  }
  return done();
}

export const peopleRoutes: Route[] = [
  get('/users', asked => answerMembers(asked, search(asked))),
  get('/users/around', asked => answerMembers(asked, getAround(asked))),
  get('/users/hoods', asked => {
    // The same filters as for '/users' pick the members here; the answer is the neighborhoods they
    // live in, each once and in the order of the places table.
    const ids = search(asked).map(({ neighborhoodId }) => neighborhoodId);
    return page(
      asked,
      neighborhoods.filter(({ id }) => ids.includes(id)),
    );
  }),
  get('/users/hookedEntities', asked => page(asked, getHooked(asked))),
  get('/users/referrers', answerReferrers),
  post('/refProgram/redeemRequest', redeem),
];
