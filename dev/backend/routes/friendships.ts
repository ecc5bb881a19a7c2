/*
 * Handles friend requests, friendships and blocking between members, and the member lists built on
 * them. A request is stored with the member who receives it, as the sender's id in requests; a
 * friendship is stored on both sides. So invite writes to the other member, befriend moves a
 * request into two friends entries, and unfriend clears both directions. The commands on
 * friendships answer with the new statuses, worked out after the change.
 */
import { chatStatuses } from '@/core/vocabulary/chat';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { notificationsEventTypes } from '@/core/vocabulary/notifications';

import { Refusal, type Route } from '../route';
import { allow, codes, getMember, done, find, get, page, post, sent, split, type Asked } from './asked';
import { answerMembers, getOthers } from './people';
import { getGroupMembers } from './records/group';
import { describeMember, getName } from './records/member';
import { tell } from './tell';
import { type Member } from '../world/members';

const { FRIENDSHIPS } = notificationsEventTypes;

/** How many friend requests may be open at a time. */
const REQUEST_LIMIT = 30;

function invite(asked: Asked) {
  const { viewer, world } = asked;
  // Every id is looked up before anything changes, so the loop below works with members that
  // exist.
  const invited = split(sent<{ toIds: string }>(asked).toIds).map(id => find(world.members, id));
  // Open requests aren't kept with the sender, so they are counted by searching all members for
  // the viewer's id.
  const open = [...world.members.values()].filter(({ requests }) => requests.has(viewer.id)).length;
  // Checked once for the whole batch, counting each id sent, even one the loop will skip. With 28
  // open, two more make 30 and pass, while three make 31 and are refused before any is stored.
  if (open + invited.length > REQUEST_LIMIT) throw new Refusal(400, codes.tooManyFriendRequests);
  for (const member of invited) {
    // Friends and those already asked are skipped, so repeating a request or sending an id twice
    // brings no second notification.
    if (member.friends.has(viewer.id) || member.requests.has(viewer.id)) continue;
    // Both want it.
    if (viewer.requests.has(member.id)) {
      // The other member's request is already waiting, so it is accepted instead of leaving two
      // requests that cross.
      befriend(asked, member);
      continue;
    }
    member.requests.add(viewer.id);
    tell(world, member.id, { eventType: FRIENDSHIPS, eventAction: 'request' }, viewer.id);
  }
  return answerStatuses(asked, invited);
}

/**
 * Maps each member's id to the friendship status as the viewer sees it. Call it after the change,
 * because it reads the current sets.
 */
const answerStatuses = ({ viewer }: Asked, members: Member[]) =>
  done(Object.fromEntries(members.map(member => [member.id, describeMember(member, viewer).friendshipStatus])));

/** The other member of a friendship command. */
const findOther = (asked: Asked) => find(asked.world.members, sent<{ toId: string }>(asked).toId);

/** The viewer takes the request of a member. */
function befriend({ viewer, world }: Asked, member: Member) {
  // Set.delete tells whether the request was there, so this line both checks and uses it up. It
  // has to come before the friends are added: without a request from that member nobody becomes a
  // friend.
  allow(viewer.requests.delete(member.id));
  viewer.friends.add(member.id);
  member.friends.add(viewer.id);
  tell(world, member.id, { eventType: FRIENDSHIPS, eventAction: 'approved' }, viewer.id);
}

function approve(asked: Asked) {
  const member = findOther(asked);
  befriend(asked, member);
  return answerStatuses(asked, [member]);
}

/** Ends a friendship, takes a request back or turns one down. */
function unfriend(asked: Asked) {
  const [member, { viewer }] = [findOther(asked), asked];
  // Deleting what isn't in a set does nothing, so clearing friends and requests both ways covers
  // all three cases without asking which one it is. The other member isn't notified.
  for (const [one, other] of [
    [viewer, member],
    [member, viewer],
  ] as const) {
    one.friends.delete(other.id);
    one.requests.delete(other.id);
  }
  return answerStatuses(asked, [member]);
}

/**
 * The key may be undefined because getStanding looks up whatever it finds: no group, no membership
 * and any other role all give undefined.
 */
const standings = new Map<string | undefined, number>([
  [groupRoleTypes.INVITED, 1],
  [groupRoleTypes.PENDING, 2],
]);

/** How somebody stands with the group to which they could be invited, as the app's lists tell it. */
const getStanding = ({ query, world }: Asked, memberId: string) =>
  standings.get(world.groups.get(query.excludeGroupId ?? '')?.members.get(memberId)?.memberType);

function getFriends(asked: Asked) {
  const { query, world, viewer } = asked;
  const { members, pages, groups, events } = world;
  const owner = getMember(asked);
  const group = groups.get(query.excludeGroupId ?? '');
  // Ids to leave out, gathered from whichever exclusions were asked for: a page's followers, a
  // group's members, those who have an answer to an event, and the viewer's own friends. The last
  // is skipped for the viewer's own list, which it would empty.
  const taken = [
    ...(pages.get(query.excludePageId ?? '')?.followers ?? []),
    ...(group ? getGroupMembers(group) : []),
    ...(events.get(query.excludeEventId ?? '')?.answers.keys() ?? []),
    ...(query.excludeMutual && owner.id !== viewer.id ? viewer.friends : []),
  ];
  // Ids without a member are dropped. The search ignores case and finds the term anywhere in the
  // name; without a term everybody stays.
  return [...owner.friends]
    .flatMap(id => members.get(id) ?? [])
    .filter(member => !taken.includes(member.id))
    .filter(member =>
      getName(member)
        .toLowerCase()
        .includes(query.searchTerm?.toLowerCase() ?? ''),
    );
}

/**
 * Told from the viewer's side: BLOCKED means the other member has blocked the viewer, BLOCKER that
 * the viewer has blocked them. Having both is tested first, since the single cases would hide it.
 * An unknown id counts as not having blocked anybody.
 */
function getChatStatus({ world, viewer }: Asked, id: string) {
  const isBlocked = world.members.get(id)?.blocked.has(viewer.id);
  const hasBlocked = viewer.blocked.has(id);
  if (isBlocked && hasBlocked) return chatStatuses.BLOCKED_AND_BLOCKER;
  if (isBlocked) return chatStatuses.BLOCKED;
  return hasBlocked ? chatStatuses.BLOCKER : chatStatuses.NOT_BLOCKED;
}

/**
 * Makes the handler for either direction; unblocking and allowing a chat share the same one.
 */
const setBlocked = (isBlocked: boolean) => (asked: Asked) => {
  const { chat, viewer } = asked;
  const { id } = getMember(asked);
  if (isBlocked) viewer.blocked.add(id);
  else viewer.blocked.delete(id);
  // The block list and the chat's tab change together, so a blocked chat leaves the viewer's inbox
  // and returns when the block ends.
  chat.moveToTab(viewer.id, id, isBlocked ? 'blocked' : 'inbox');
  return done();
};

export const friendshipRoutes: Route[] = [
  get('/friendships/friends/:userId', asked =>
    page(asked, getFriends(asked), member => ({
      ...describeMember(member, asked.viewer),
      userStatusType: getStanding(asked, member.id),
    })),
  ),
  get('/friendships/mutual/:userId', asked =>
    answerMembers(
      asked,
      getFriends(asked).filter(({ id }) => asked.viewer.friends.has(id)),
    ),
  ),
  get('/friendships/friendRequests', asked =>
    answerMembers(
      asked,
      [...asked.viewer.requests].flatMap(id => asked.world.members.get(id) ?? []),
    ),
  ),
  // Nobody whom the viewer knows; those of the same city first.
  get('/friendships/recommended', asked => {
    const { viewer } = asked;
    // A request in either direction rules a member out, as does a friendship.
    const strangers = getOthers(asked).filter(
      ({ id, requests }) => !viewer.friends.has(id) && !viewer.requests.has(id) && !requests.has(viewer.id),
    );
    // Gives 1 for the viewer's community and 0 for others; members with equal scores keep their
    // order.
    const isNear = ({ communityId }: Member) => Number(communityId === viewer.communityId);
    return answerMembers(
      asked,
      strangers.sort((one, other) => isNear(other) - isNear(one)),
    );
  }),
  post('/friendships/invite', invite),
  post('/friendships/approve', approve),
  post('/friendships/unfriend', unfriend),

  get('/users/chat/status/', asked => ({
    data: Object.fromEntries(split(asked.query.chatUserIds).map(id => [id, getChatStatus(asked, id)])),
  })),
  get('/users/chat/statusWithFriendshipStatus/', asked => {
    // An unknown id still gets a chat status, but its friendshipStatus is undefined.
    const describe = (id: string) => {
      const member = asked.world.members.get(id);
      const friendshipStatus = member && describeMember(member, asked.viewer).friendshipStatus;
      return { chatStatus: getChatStatus(asked, id), friendshipStatus };
    };
    return { data: Object.fromEntries(split(asked.query.chatUserIds).map(id => [id, describe(id)])) };
  }),
  post('/users/:userId/chat/block/', setBlocked(true)),
  post('/users/:userId/chat/unblock/', setBlocked(false)),
  post('/users/:userId/chat/allow/', setBlocked(false)),
  post('/chatMessages/:messageId/hide', ({ chat, params, viewer }) =>
    done(chat.hideMessage(params.messageId ?? '', viewer.id)),
  ),
];
