/*
 * Serves groups and their membership: listing, creating and editing groups, joining, inviting,
 * approving, leaving, and the recommended entries. A group holds a map from member id to role and
 * joining time, and having no entry means NOT_MEMBER. The membership routes write through
 * setRoles, which answers with fresh counts and roles; join and invite send their notifications
 * before calling it. Editing, deleting and managing members are wrapped in byAdmin, which finds
 * the group and checks the viewer's rights first.
 */
import { entityTypes } from '@/core/vocabulary/content';
import {
  groupPrivacyType,
  groupRoleTypes,
  groupType,
  type GroupPrivacyType,
  type GroupRoleType,
} from '@/core/vocabulary/groups';
import {
  notificationGroupsEventActions as groupActions,
  notificationsEventTypes,
} from '@/core/vocabulary/notifications';

import type { Route } from '../route';
import { allow, done, find, get, given, page, post, put, remove, sent, split, type Asked, getMember } from './asked';
import type { World } from '../world';
import {
  countMembers,
  describeGroup,
  describeWholeGroup,
  getGroupMembers,
  getRole,
  isGroupAdmin,
  isInside,
} from './records/group';
import { describeMember, getName } from './records/member';
import { describeEntries } from './records/post';
import { tell } from './tell';
import { createGroup, type Group, type Reference } from '../world/groups';
import { getSentPicture } from '../world/pictures';

const { OWNER, MEMBER, PENDING, NOT_MEMBER, INVITED, IN_THE_GROUP } = groupRoleTypes;

const findGroup = ({ params, world }: Asked) => find(world.groups, params.groupId);

/**
 * Lists start from the groups of the viewer's nationality group, whereas findGroup takes any id
 * without that check.
 */
const getGroups = ({ viewer, world }: Asked) =>
  [...world.groups.values()].filter(({ nationalityGroupId }) => nationalityGroupId === viewer.nationalityGroupId);

const answerGroups = (asked: Asked, groups: Group[]) => page(asked, groups, group => describeGroup(asked, group));

/** The counts after a change, and the roles of those whom it was about. */
const answerMembership = (group: Group, memberIds: string[]) =>
  done({ ...countMembers(group), members: memberIds.map(id => ({ id, memberType: getRole(group, id) })) });

/**
 * The one place here where roles change. It asks for no permission and tells nobody, so callers
 * must do both beforehand.
 */
function setRoles(group: Group, memberIds: string[], memberType: GroupRoleType) {
  const joinedAt = new Date().toISOString();
  for (const id of memberIds) {
    // Leaving is stored as a missing entry, not as a role of its own.
    if (memberType === NOT_MEMBER) group.members.delete(id);
    else group.members.set(id, { joinedAt, ...group.members.get(id), memberType });
  }
  return answerMembership(group, memberIds);
}

/**
 * The notification points to the group, and a request to join also carries the PENDING status in
 * its payload.
 */
const tellOfGroup = (world: World, memberId: string, eventAction: string, actorId: string, { id }: Group) =>
  tell(
    world,
    memberId,
    {
      eventType: notificationsEventTypes.GROUPS,
      eventAction,
      about: { entityType: entityTypes.GROUP, entityId: id },
      ...(eventAction === groupActions.REQUEST && { payload: { membershipStatus: PENDING } }),
    },
    actorId,
  );

/** Those who stand in the group in some way already stay as they are. */
function invite({ viewer, world }: Asked, group: Group, memberIds: string[]) {
  // Picked out before setRoles runs, which would otherwise turn members or owners into invitees.
  // The answer lists just these newcomers, so it can be shorter than the ids sent.
  const strangers = memberIds.filter(id => getRole(group, id) === NOT_MEMBER);
  for (const id of strangers) tellOfGroup(world, id, groupActions.INVITED, viewer.id, group);
  return setRoles(group, strangers, INVITED);
}

function join({ viewer, world }: Asked, group: Group) {
  // A public group or a standing invitation lets the viewer in at once. Otherwise the owners are
  // told and the viewer waits as PENDING until an admin sets another role.
  const isOpen = group.privacyType === groupPrivacyType.PUBLIC || getRole(group, viewer.id) === INVITED;
  if (!isOpen) {
    // Only owners hear of the request.
    for (const id of getGroupMembers(group, [OWNER])) tellOfGroup(world, id, groupActions.REQUEST, viewer.id, group);
  }
  return setRoles(group, [viewer.id], isOpen ? MEMBER : PENDING);
}

function answerUserGroups(asked: Asked) {
  const { query } = asked;
  const memberId = getMember(asked).id;
  // IN_THE_GROUP isn't compared as a role: it asks isInside, while any other filter must equal the
  // member's exact role. It is the default when no filter is sent.
  const { memberTypeFilter: role = IN_THE_GROUP, groupType: kind } = query;
  const isWanted = (group: Group) =>
    (role === IN_THE_GROUP ? isInside(group, memberId) : getRole(group, memberId) === role) &&
    (!kind || group.groupType === kind);
  return answerGroups(asked, getGroups(asked).filter(isWanted));
}

function answerMembers(asked: Asked) {
  const { query, viewer, world } = asked;
  const group = findGroup(asked);
  // Used when inviting to an event: whoever has an entry among its answers is left out, whatever
  // the answer. Without an event nobody is.
  const invitees = world.events.get(query.excludeEventId ?? '')?.answers;
  // PENDING is the one filter honored here; for any other, getGroupMembers falls back to its own
  // default roles.
  const ids = getGroupMembers(group, query.memberTypeFilter === PENDING ? [PENDING] : undefined);
  const members = ids
    .flatMap(id => world.members.get(id) ?? [])
    .filter(
      member =>
        !invitees?.has(member.id) &&
        getName(member)
          .toLowerCase()
          .includes(query.name?.toLowerCase() ?? ''),
    );
  // Adds the group's own entry for the member, with role and joining time, to the general
  // description.
  return page(asked, members, member => ({
    ...describeMember(member, viewer),
    contextData: group.members.get(member.id),
  }));
}

/**
 * The body shared by several group routes. Tags, header items, post types and member ids come as
 * text to be split; membersIds concerns membership and isn't copied into the group.
 */
type SentGroup = {
  name: string;
  description: string;
  rules: string;
  tags: string;
  privacyType: GroupPrivacyType;
  hideMemberList: boolean;
  headerItems: string;
  allowedPostTypes: string;
  contextCountryCode: string[];
  mediaUrl: string | null;
  extraMediaInfo: object | null;
  membersIds: string;
};

/**
 * Keeps an absent list undefined, so that an edit which doesn't mention it can be told from one
 * that empties it.
 */
const list = (text: string | undefined) => (text === undefined ? undefined : split(text));

/**
 * Picks out the fields that an edit may set, so ids, members and highlights in a body are ignored.
 * The picture is left to create and the media route.
 */
const readGroup = (body: Partial<SentGroup>): Partial<Group> =>
  given({
    name: body.name,
    description: body.description,
    rules: body.rules,
    tags: list(body.tags),
    privacyType: body.privacyType,
    hideMemberList: body.hideMemberList,
    headerItems: list(body.headerItems),
    allowedPostTypes: list(body.allowedPostTypes),
    contextCountryCode: body.contextCountryCode,
  });

function create(asked: Asked) {
  const { viewer, world } = asked;
  const body = sent<SentGroup>(asked);
  // The sent fields come last and win over what createGroup is given before them. Without a
  // mediaUrl the spread adds no media.
  const group = createGroup({
    id: world.createId(),
    nationalityGroupId: viewer.nationalityGroupId ?? '',
    communityId: viewer.communityId,
    ...(body.mediaUrl && { media: getSentPicture(body.mediaUrl, body.extraMediaInfo) }),
    ...readGroup(body),
  });
  world.groups.set(group.id, group);
  // The owner has to be set before the invitations: invite skips those who have a role, so a
  // creator whose own id is among membersIds stays OWNER.
  setRoles(group, [viewer.id], OWNER);
  invite(asked, group, split(body.membersIds));
  // Described last, so that the answer already counts the owner and the invitees.
  return done(describeWholeGroup(asked, group));
}

/** For what only those who run the group may do. */
const byAdmin = (change: (group: Group, asked: Asked) => unknown) => (asked: Asked) => {
  const group = findGroup(asked);
  allow(isGroupAdmin(asked, group));
  return change(group, asked);
};

export const groupRoutes: Route[] = [
  get('/groups/', asked => {
    const { tagsFilter, featuredIn, groupType: kind } = asked.query;
    const wanted = getGroups(asked).filter(
      group =>
        (!kind || group.groupType === kind) &&
        (!tagsFilter || group.tags.some(tag => split(tagsFilter).includes(tag))) &&
        (!featuredIn || group.isFeatured || group.tags.some(tag => split(tagsFilter).includes(tag))),
    );
    return answerGroups(asked, wanted);
  }),
  get('/groups/distinctTags', asked => ({ data: [...new Set(getGroups(asked).flatMap(({ tags }) => tags))] })),
  get('/groups/userGroupsOrFeatured', asked =>
    answerGroups(
      asked,
      getGroups(asked).filter(
        group => group.groupType === groupType.GROUP && (group.isFeatured || isInside(group, asked.viewer.id)),
      ),
    ),
  ),
  get('/groups/user/:userId/', answerUserGroups),
  post('/groups/follow', asked => {
    const { groupsIds } = sent<{ groupsIds: string | string[] }>(asked);
    for (const id of split(groupsIds)) setRoles(find(asked.world.groups, id), [asked.viewer.id], MEMBER);
    return done();
  }),
  get('/groups/:groupId', asked => ({ data: describeWholeGroup(asked, findGroup(asked)) })),
  get('/groups/:groupId/members/', answerMembers),
  get('/groups/:groupId/recommended/', asked => page(asked, describeEntries(asked, findGroup(asked).highlights))),
  post('/groups', create),
  put(
    '/groups/:groupId',
    byAdmin((group, asked) => done(describeWholeGroup(asked, Object.assign(group, readGroup(sent<SentGroup>(asked)))))),
  ),
  put(
    '/groups/:groupId/media',
    byAdmin((group, asked) => {
      // Sets the picture alone, apart from the other fields, and answers with the new media.
      const { mediaUrl, extraMediaInfo } = sent<SentGroup>(asked);
      group.media = getSentPicture(mediaUrl ?? '', extraMediaInfo);
      return done({ media: group.media });
    }),
  ),
  remove(
    '/groups/:groupId',
    byAdmin(({ id }, { world }) => done(world.groups.delete(id))),
  ),
  // Into a closed group one asks to come in, unless one is invited.
  put('/groups/:groupId/join/', asked => join(asked, findGroup(asked))),
  put('/groups/:groupId/leave/', asked => setRoles(findGroup(asked), [asked.viewer.id], NOT_MEMBER)),
  // Every member brings others along.
  post('/groups/:groupId/members', asked => {
    const group = findGroup(asked);
    // Admins may invite even when isInside doesn't count them as members.
    allow(isInside(group, asked.viewer.id) || isGroupAdmin(asked, group));
    // Goes through invite rather than setRoles, so an ordinary member can't change the role of
    // somebody already in the group.
    return invite(asked, group, split(sent<SentGroup>(asked).membersIds));
  }),
  put(
    '/groups/:groupId/members',
    byAdmin((group, asked) => {
      // Without a memberType the ids become members, which is how a pending request gets approved.
      const { membersIds, memberType = MEMBER } = sent<SentGroup & { memberType: GroupRoleType }>(asked);
      for (const id of split(membersIds)) {
        // Has to run before setRoles, which overwrites the PENDING role that this test looks for.
        // Those with any other role get no notice of the change.
        if (getRole(group, id) === PENDING) tellOfGroup(asked.world, id, groupActions.APPROVED, asked.viewer.id, group);
      }
      return setRoles(group, split(membersIds), memberType);
    }),
  ),
  remove(
    '/groups/:groupId/members',
    byAdmin((group, { query }) => setRoles(group, split(query.membersIds), NOT_MEMBER)),
  ),
  put(
    '/groups/:groupId/recommended/',
    byAdmin((group, asked) => {
      const { entityType = entityTypes.POST, entityId = '' } = sent<Reference>(asked);
      // The entry goes to the front and its older copy is dropped, so a repeat moves it up instead
      // of doubling it: with a, b, c, recommending c gives c, a, b. Copies are recognized by
      // entityId alone.
      group.highlights = [{ entityType, entityId }, ...group.highlights.filter(each => each.entityId !== entityId)];
      return done();
    }),
  ),
  remove(
    '/groups/:groupId/recommended/',
    byAdmin((group, { query }) => {
      // An id that isn't among the highlights changes nothing, and the answer is the same.
      group.highlights = group.highlights.filter(({ entityId }) => entityId !== query.entityId);
      return done();
    }),
  ),
];
