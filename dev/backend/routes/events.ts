/*
 * Answers requests about events: lists for browsing, a member's own events, single events with
 * their invitees, and the commands that create, change, answer and delete them. Lists start from
 * soonestFirst, which keeps the viewer's nationality group and sorts by start, and end in
 * describeEvent. Answers are kept in a map on the event from member id to RSVP status, and
 * suggestions, user lists and invitees are worked out from it. Changing an event, its media or its
 * existence goes through byEditor.
 */
import { entityTypes } from '@/core/vocabulary/content';
import {
  rsvpStatuses,
  userRolesPerEventFilter as roles,
  type EventPrivacyType,
  type RsvpStatus,
  type EventHostType,
} from '@/core/vocabulary/events';
import { notificationsEventTypes } from '@/core/vocabulary/notifications';

import type { Route } from '../route';
import { allow, done, find, get, given, page, post, put, remove, sent, split, type Asked, getMember } from './asked';
import { describeAnswers, describeEvent, getInvitees } from './records/event';
import { describeMember } from './records/member';
import { tell } from './tell';
import { findAddress } from '../world/directory';
import { createEvent, getEnd, type Event } from '../world/events';
import { getSentPicture } from '../world/pictures';
import { neighborhoods } from '../world/places';

const { YES, NO, MAYBE, INVITED } = rsvpStatuses;

const findEvent = ({ params, world }: Asked) => find(world.events, params.eventId);

/**
 * Start times are compared as text, which gives the order in time as long as they share one ISO
 * format. The spread copies the events out of the map, so sorting leaves the world's own order
 * alone.
 */
const soonestFirst = ({ world, viewer }: Asked) =>
  [...world.events.values()]
    .filter(({ nationalityGroupId }) => nationalityGroupId === viewer.nationalityGroupId)
    .sort((one, other) => one.startTime.localeCompare(other.startTime));

const answerEvents = (asked: Asked, events: Event[]) => page(asked, events, event => describeEvent(asked, event));

/**
 * The end comes from getEnd and is compared in milliseconds.
 */
const isOver = (event: Event) => getEnd(event) < Date.now();

/**
 * The first neighborhood whose street begins the event's address, or undefined when the address is
 * missing or fits none. It returns the shared object itself, which lets the hoods route weed out
 * duplicates with a Set.
 */
const hoodOf = ({ address }: Event) => neighborhoods.find(({ street }) => address?.fullAddress.startsWith(street));

/** Public events to come that the viewer hasn't answered for good. */
const getSuggested = (asked: Asked) =>
  soonestFirst(asked).filter(event => {
    // An invitation or a MAYBE is still open, so such events stay among the suggestions; YES and
    // NO take them out.
    const answer = event.answers.get(asked.viewer.id);
    return event.privacyType === '0' && !isOver(event) && answer !== YES && answer !== NO;
  });

function answerSuggested(asked: Asked) {
  const { communityId, neighborhoodsIds, tagsFilter, fromStartDateTime, toEndDateTime } = asked.query;
  // Takes milliseconds as digits or a date as text: "1000" becomes 1970-01-01T00:00:01.000Z, while
  // an ISO text isn't a number and is parsed as it stands. A text that is no date makes
  // toISOString throw.
  const isTime = (value: string) => new Date(Number(value) || value).toISOString();
  // A filter that wasn't sent lets everything through, and those sent must all hold. One shared
  // tag is enough, and both time limits are inclusive and look at the start, not the end.
  const wanted = getSuggested(asked).filter(
    event =>
      (!communityId || event.communityId === communityId) &&
      (!neighborhoodsIds || split(neighborhoodsIds).includes(hoodOf(event)?.id ?? '')) &&
      (!tagsFilter || event.tags.some(tag => split(tagsFilter).includes(tag))) &&
      (!fromStartDateTime || event.startTime >= isTime(fromStartDateTime)) &&
      (!toEndDateTime || event.startTime <= isTime(toEndDateTime)),
  );
  return answerEvents(asked, wanted);
}

/**
 * Which answers satisfy a role filter. HOST and MY_EVENTS are missing because they also depend on
 * the creator and are settled before this table is read.
 */
const answersByRole: Record<number, RsvpStatus[]> = {
  [roles.INVITEE]: [INVITED, YES, MAYBE, NO],
  [roles.INVITEE_INVITED]: [INVITED],
  [roles.INVITEE_YES]: [YES],
  [roles.INVITEE_NO]: [NO],
  [roles.INVITEE_MAYBE]: [MAYBE],
  [roles.ATTENDEE]: [YES],
};

function answerUserEvents(asked: Asked) {
  const { query } = asked;
  const memberId = getMember(asked).id;
  // A missing, zero or non-numeric filter falls back to MY_EVENTS, since Number gives 0 or NaN
  // there.
  const role = Number(query.userRoleFilter) || roles.MY_EVENTS;
  const wanted = soonestFirst(asked).filter(event => {
    const hosts = event.creatorId === memberId;
    const answer = event.answers.get(memberId);
    if (role === roles.HOST) return hosts;
    if (role === roles.MY_EVENTS) return hosts || answer === YES || answer === MAYBE;
    // Somebody without an answer fits no invitee role, and a role that isn't in the table matches
    // no event.
    return answer !== undefined && Boolean(answersByRole[role]?.includes(answer));
  });
  return answerEvents(
    asked,
    wanted.filter(event => !isOver(event)),
  );
}

/**
 * The body as the app sends it. Tags arrive as one text to be split, and googleId, the host fields
 * and the media fields are renamed or combined before they reach an Event.
 */
type SentEvent = {
  name: string;
  description: string;
  website: string;
  startTime: string;
  endTime: string | null;
  privacyType: EventPrivacyType;
  tags: string;
  googleId: string | null;
  hostType: EventHostType;
  hostEntityId: string;
  hostEntityType: string;
  contextCountryCode: string[];
  mediaUrl: string | null;
  extraMediaInfo: object | null;
};

/**
 * Keeps "not sent" apart from "sent": an absent field stays undefined instead of becoming an empty
 * value, because the result is laid over an existing or a default event. A new googleId brings its
 * address along, so the two change together. Media isn't read here; create and the media route
 * handle it.
 */
const readEvent = ({ world }: Asked, body: Partial<SentEvent>): Partial<Event> =>
  given({
    name: body.name,
    description: body.description,
    website: body.website,
    startTime: body.startTime,
    endTime: body.endTime,
    privacyType: body.privacyType,
    tags: body.tags === undefined ? undefined : split(body.tags),
    googlePlaceId: body.googleId,
    address: body.googleId === undefined ? undefined : findAddress(world.pages, body.googleId),
    hostType: body.hostType,
    host: body.hostEntityId
      ? { entityType: body.hostEntityType ?? entityTypes.USER, entityId: body.hostEntityId }
      : undefined,
    contextCountryCode: body.contextCountryCode,
  });

function create(asked: Asked) {
  const { viewer, world } = asked;
  const body = sent<SentEvent>(asked);
  // The creator is host and has answered YES from the start. The sent fields are spread last, so a
  // host in the body replaces the viewer as host, while creatorId stays. Without a mediaUrl the
  // spread adds nothing and createEvent gets no media.
  const event = createEvent({
    id: world.createId(),
    host: { entityType: entityTypes.USER, entityId: viewer.id },
    creatorId: viewer.id,
    answers: new Map([[viewer.id, YES]]),
    nationalityGroupId: viewer.nationalityGroupId ?? '',
    communityId: viewer.communityId,
    ...(body.mediaUrl && { media: getSentPicture(body.mediaUrl, body.extraMediaInfo) }),
    ...readEvent(asked, body),
  });
  world.events.set(event.id, event);
  return done(describeEvent(asked, event));
}

/** For what only those who may edit the event may do. */
const byEditor = (change: (event: Event, asked: Asked) => unknown) => (asked: Asked) => {
  // The event has to be found first, since the permission is read from its description for this
  // viewer. The change runs only after that check.
  const event = findEvent(asked);
  allow(describeEvent(asked, event).hasEditPermissions);
  return change(event, asked);
};

export const eventRoutes: Route[] = [
  get('/events/', asked => answerEvents(asked, soonestFirst(asked))),
  get('/events/suggested/', answerSuggested),
  get('/events/suggested/distinctTags', asked => ({
    data: [...new Set(getSuggested(asked).flatMap(({ tags }) => tags))],
  })),
  get('/events/hoods', asked => page(asked, [...new Set(soonestFirst(asked).flatMap(event => hoodOf(event) ?? []))])),
  get('/events/user/:userId', answerUserEvents),
  get('/events/:eventId', asked => ({ data: describeEvent(asked, findEvent(asked)) })),
  get('/events/:eventId/invitees/', asked => {
    const { query, viewer, world } = asked;
    // A missing or unknown filter becomes NaN or a number that matches no status, and those who
    // said YES are listed.
    const wanted = Object.values(rsvpStatuses).find(each => each === Number(query.inviteeRSVPFilter)) ?? YES;
    // Ids in the answers that have no member in the world are dropped.
    const invitees = getInvitees(findEvent(asked), wanted).flatMap(id => world.members.get(id) ?? []);
    return page(asked, invitees, member => describeMember(member, viewer));
  }),
  post('/events', create),
  put(
    '/events/:eventId',
    byEditor((event, asked) =>
      done(describeEvent(asked, Object.assign(event, readEvent(asked, sent<SentEvent>(asked))))),
    ),
  ),
  put(
    '/events/:eventId/media',
    byEditor((event, asked) => {
      // The picture is replaced as a whole, from the address and the extra information together.
      const { mediaUrl, extraMediaInfo } = sent<SentEvent>(asked);
      event.media = getSentPicture(mediaUrl ?? '', extraMediaInfo);
      return done({ media: event.media });
    }),
  ),
  put('/events/:eventId/RSVP/:answer', asked => {
    const event = findEvent(asked);
    const answer = Object.values(rsvpStatuses).find(each => each === Number(asked.params.answer));
    // The old answer goes first, so NO_RSVP or an unknown number leaves the viewer without one.
    // Otherwise the new answer is set, which also puts the viewer at the end of the map's order.
    event.answers.delete(asked.viewer.id);
    if (answer !== undefined && answer !== rsvpStatuses.NO_RSVP) event.answers.set(asked.viewer.id, answer);
    return done(describeAnswers(asked, event));
  }),
  post('/events/:eventId/invitees', asked => {
    const event = findEvent(asked);
    const { inviteesIds } = sent<{ inviteesIds: string }>(asked);
    const about = { entityType: entityTypes.EVENT, entityId: event.id };
    for (const id of split(inviteesIds)) {
      // Whoever is in the map already keeps their answer and gets no second notification. This
      // also covers an id sent twice, as the first pass has stored INVITED by then.
      if (event.answers.has(id)) continue;
      event.answers.set(id, INVITED);
      const news = { eventType: notificationsEventTypes.EVENTS, eventAction: 'invited', about };
      tell(asked.world, id, news, asked.viewer.id);
    }
    return done(describeAnswers(asked, event));
  }),
  remove(
    '/events/:eventId',
    byEditor(({ id }, { world }) => done(world.events.delete(id))),
  ),
];
