/*
 * Builds the profile of a member and handles the changes members make to their own account:
 * details, settings, email, picture, gallery token and deletion. Reading a profile and saving one
 * both go through describeProfile, which decides by viewer what is shown. Changes are written
 * directly into the stored member, so later requests see them at once. The routes also answer a
 * member's activation journey and the totals of what they have.
 */
import { groupType } from '@/core/vocabulary/groups';

import { Refusal, type Route } from '../route';
import { allow, codes, getMember, done, get, given, page, post, put, remove, sent, type Asked } from './asked';
import { getRole, isInside } from './records/group';
import { describeMember, describeSelf } from './records/member';
import { describePage } from './records/page';
import { describePost } from './records/post';
import { activations } from '../world/activations';
import { findAddress } from '../world/directory';
import { joinCommunity, type Member } from '../world/members';
import { cities } from '../world/places';

function describeProfile(asked: Asked, member: Member) {
  const { viewer, world } = asked;
  const isOwn = member.id === viewer.id;
  // Groups of any other type are left out of the profile's totals and of its list of owned groups.
  const groups = [...world.groups.values()].filter(group => group.groupType === groupType.GROUP);
  const pages = [...world.pages.values()].filter(({ owners }) => owners.includes(member.id));
  // Describes at most ten members but counts all of them: with 14 found, data holds 10 and
  // totalCount is 14. The member whose profile this is gets left out; the viewer may well appear.
  const around = (isNear: (other: Member) => boolean) => {
    const found = [...world.members.values()].filter(other => other.id !== member.id && isNear(other));
    return { data: found.slice(0, 10).map(other => describeMember(other, viewer)), totalCount: found.length };
  };
  // Only a setting that is exactly false hides a value, so one that was never set shows it.
  // Members always see their own values. A hidden value is undefined, which JSON leaves out.
  const shown = <Value>(setting: string, value: Value) =>
    isOwn || member.settings[setting] !== false ? value : undefined;
  // Repeats are kept on purpose, since the totals below count them: ['food', 'food', 'art'] gives
  // food 2 and art 1.
  const savedTags = world.saves.filter(({ memberId }) => memberId === member.id).flatMap(({ tags }) => tags);
  const user = isOwn
    ? describeSelf(world, member)
    : { ...describeMember(member, viewer), instagramV2Token: member.instagramToken };
  // In the around lists, the Boolean tests keep members without a city, neighborhood or community
  // from matching each other merely because both values are empty. The number of children has no
  // setting of its own and follows the one for the relationship.
  return {
    user,
    name: { firstName: member.firstName, lastName: member.lastName },
    birthday: shown('showAge', member.birthday),
    relationship: shown('showRelationship', member.relationship),
    numOfKids: shown('showRelationship', member.numOfKids),
    gender: shown('showGender', member.gender),
    workDetails: member.work,
    bio: member.bio,
    settings: isOwn ? member.settings : undefined,
    friendshipStatus: user.friendshipStatus,
    privacyPermissions: user.privacyPermissions,
    numOfFriends: member.friends.size,
    aroundOrigin: around(({ originCity }) => Boolean(originCity) && originCity === member.originCity),
    aroundCurrent: around(({ neighborhoodId }) => Boolean(neighborhoodId) && neighborhoodId === member.neighborhoodId),
    aroundCommunity: around(({ communityId }) => Boolean(communityId) && communityId === member.communityId),
    totals: {
      joinedGroups: groups.filter(group => isInside(group, member.id) && getRole(group, member.id) !== '0').length,
      ownedGroups: groups.filter(group => getRole(group, member.id) === '0').length,
    },
    themes: {
      savedTotals: [...new Set(savedTags)].map(tag => ({ tag, total: savedTags.filter(each => each === tag).length })),
    },
    pages: { data: pages.map(each => describePage(asked, each)), totalCount: pages.length },
    groups: { data: groups.filter(group => getRole(group, member.id) === '0').map(({ id, name }) => ({ id, name })) },
  };
}

/**
 * These are the names the app sends, and some differ from the stored ones: journeyArrivedDate
 * becomes arrivedDate, and originGoogleId is looked up to give originCity. Any of them may be
 * missing.
 */
type SentProfile = {
  firstName: string;
  lastName: string;
  birthday: string | null;
  relationship: number;
  numOfKids: number;
  gender: number;
  settings: Record<string, unknown>;
  workPlace: string;
  workTitle: string;
  journeyArrivedDate: string;
  originGoogleId: string;
  neighborhoodId: string;
  originPlaceSearchCountryFilter: string;
  destinationCityId: string;
  destinationCityName: string;
  destinationCountryAlpha2: string;
  bio: string;
  communityId: string;
};

/** Settings are kept by their top-level names; those that weren't sent stay. */
function editProfile(asked: Asked) {
  const { world } = asked;
  const member = getMember(asked);
  // Members may edit themselves; editing someone else takes a userType above 0.
  allow(member.id === asked.viewer.id || asked.viewer.userType > 0);
  const body = sent<SentProfile>(asked);
  // Object.assign would copy undefined over stored values, so fields that weren't sent have to be
  // dropped by given first. An origin id that leads to no address also gives undefined and so
  // leaves the city as it was.
  Object.assign(
    member,
    given({
      firstName: body.firstName,
      lastName: body.lastName,
      birthday: body.birthday,
      relationship: body.relationship,
      numOfKids: body.numOfKids,
      gender: body.gender,
      bio: body.bio,
      arrivedDate: body.journeyArrivedDate,
      neighborhoodId: body.neighborhoodId,
      originCity: body.originGoogleId ? findAddress(world.pages, body.originGoogleId)?.city : undefined,
      originCountry: body.originPlaceSearchCountryFilter?.toLowerCase(),
      // The app knows cities by their names in plain letters.
      destinationCity: cities.find(({ id }) => id === body.destinationCityId)?.name ?? body.destinationCityName,
      destinationCountry: body.destinationCountryAlpha2?.toLowerCase(),
    }),
  );
  // Work is an object of its own inside the member. Merging into it lets a new title arrive alone
  // without losing the place.
  Object.assign(member.work, given({ title: body.workTitle, place: body.workPlace }));
  Object.assign(member.settings, body.settings);
  // Joining comes before the profile is described, so that the answer is built from the member
  // after the change. An empty or missing id skips it.
  if (body.communityId) joinCommunity(member, body.communityId);
  // This answer carries the two lists inside user, while a plain request for the profile has them
  // at the top level, so they are taken out here and put back below.
  const { aroundCurrent, aroundCommunity, ...profile } = describeProfile(asked, member);
  return done({ ...profile, user: { ...profile.user, aroundCurrent, aroundCommunity } });
}

export const profileRoutes: Route[] = [
  post('/users/verifyEmail', ({ viewer }) => {
    viewer.isEmailVerified = true;
    return done();
  }),
  put('/users/changeEmail', asked => {
    const { email = '' } = sent<{ email: string }>(asked);
    // The sent address is put in lower case for the comparison and stored that way below, so
    // 'Ann@…' and 'ann@…' count as the same one.
    const owner = [...asked.world.members.values()].find(member => member.email === email.toLowerCase());
    // Sending one's own current address again is not a conflict.
    if (owner && owner !== asked.viewer) {
      throw new Refusal(400, codes.emailTaken, 'Another member uses this address.');
    }
    // A new address has to be verified again; until then the redeem request in people.ts is
    // refused.
    Object.assign(asked.viewer, { email: email.toLowerCase(), isEmailVerified: false });
    return done();
  }),
  post('/users/instagramToken', asked => {
    asked.viewer.instagramToken = `gallery-${sent<{ code: string }>(asked).code}`;
    return done({ token: asked.viewer.instagramToken });
  }),
  remove('/users/instagramToken', ({ viewer }) => {
    viewer.instagramToken = null;
    return done();
  }),
  get('/activations/journey/:userId', asked => {
    const { posts } = asked.world;
    const member = getMember(asked);
    // Finds the first stored post by this member whose template names the activation, and gives
    // undefined when there is none.
    const describeAnswer = (id: string) => {
      const answer = [...posts.values()].find(
        ({ author, templateData }) => author.entityId === member.id && templateData.activationId === id,
      );
      return answer && describePost(asked, answer);
    };
    // The questions are chosen by the nationality group of the member in the address, not by the
    // viewer's. Others get only those with an answer.
    const journey = activations
      .filter(each => each.nationalityGroupId === member.nationalityGroupId)
      .map(activation => ({ ...activation, post: describeAnswer(activation.id) }));
    // Questions wait for the member alone.
    return page(asked, member.id === asked.viewer.id ? journey : journey.filter(({ post }) => post));
  }),

  get('/users/:userId/totals', asked => {
    const { world } = asked;
    const { id, friends } = getMember(asked);
    const count = <Entry>(table: Map<string, Entry>, isOwn: (entry: Entry) => boolean) =>
      [...table.values()].filter(isOwn).length;
    // Unlike joinedGroups in the profile, groups here counts every type of group the member is
    // inside, including those they own.
    return {
      data: {
        friends: friends.size,
        posts: count(world.posts, ({ author }) => author.entityId === id),
        groups: count(world.groups, group => isInside(group, id)),
        pages: count(world.pages, ({ owners }) => owners.includes(id)),
        events: count(world.events, ({ answers }) => answers.has(id)),
        saves: world.saves.filter(({ memberId }) => memberId === id).length,
      },
    };
  }),
  get('/users/:userId', asked => ({ data: describeProfile(asked, getMember(asked)) })),
  put('/users/:userId/profile', editProfile),
  put('/users/:userId/media', asked => {
    const member = getMember(asked);
    // Only the member can change their picture; a higher userType makes no difference here, unlike
    // in editProfile.
    allow(member.id === asked.viewer.id);
    member.picture = sent<{ imageUrl: string | null }>(asked).imageUrl ?? null;
    return done({ media: { thumbnail: member.picture, profile: member.picture } });
  }),
  remove('/users/:userId', asked => {
    const { id } = getMember(asked);
    allow(id === asked.viewer.id);
    // Sessions are keyed by token and a member may have several, so all are checked. They go
    // before the member does, so that no session is left pointing to an id that is gone.
    for (const [token, memberId] of asked.world.sessions) if (memberId === id) asked.world.sessions.delete(token);
    return done(asked.world.members.delete(id));
  }),
];
