/*
 * Turns a stored event into the answer the app gets, as seen by one viewer. The map of answers,
 * from member id to status, supplies the counts, the list of those coming and the viewer's own
 * reply. Ids of host, creator and savers are replaced by descriptions, so callers needn't look
 * them up.
 */
import { isAppAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';
import { rsvpStatuses, type RsvpStatus } from '@/core/vocabulary/events';

import { describeActors, getSavers, type Scope } from './scope';
import type { Event } from '../../world/events';
import type { Reference } from '../../world/groups';
import { getMap } from '../../world/pictures';

const { YES, NO, MAYBE, INVITED, NO_RSVP } = rsvpStatuses;

/**
 * A Map keeps the order in which keys were first added, so reversing puts the latest first.
 * Setting a new answer for an id already there keeps its old place.
 */
export const getInvitees = ({ answers }: Event, answer: RsvpStatus) =>
  [...answers].flatMap(([id, each]) => (each === answer ? [id] : [])).reverse();

export const describeAnswers = (scope: Scope, event: Event) => ({
  rsvpCounts: {
    yes: getInvitees(event, YES).length,
    no: getInvitees(event, NO).length,
    maybe: getInvitees(event, MAYBE).length,
    invited: getInvitees(event, INVITED).length,
  },
  invitees: describeActors(scope, getInvitees(event, YES)),
});

/** A member, a page or a group that stands for something. */
export function describeHost(scope: Scope, { entityType, entityId }: Reference) {
  const { pages, groups } = scope.world;
  // Anything that isn't a page is looked for among the groups; an id found in neither is described
  // as a member below.
  const host = entityType === entityTypes.PAGE ? pages.get(entityId) : groups.get(entityId);
  if (!host) return describeActors(scope, [entityId])[0];
  const { id, name, media, contextCountryCode } = host;
  return {
    id,
    name,
    media,
    thumbnail: media.thumbnail,
    themeColor: '7e86f5',
    type: entityType,
    entityType,
    contextCountryCode,
    roles: 'roles' in host ? host.roles : [],
    tags: host.tags,
  };
}

export function describeEvent(scope: Scope, event: Event) {
  const { viewer, world } = scope;
  // These three are taken out so that the raw map and ids aren't spread into the answer, which
  // carries their described forms instead.
  const { answers, host, creatorId, ...fields } = event;
  const savers = getSavers(world, { entityType: entityTypes.EVENT, entityId: event.id });
  return {
    ...fields,
    ...describeAnswers(scope, event),
    entityType: entityTypes.EVENT,
    hosts: [describeHost(scope, host)],
    creator: describeActors(scope, [creatorId])[0],
    mapUrl: event.address ? getMap(event.address.coordinates) : undefined,
    userRSVP: answers.get(viewer.id) ?? NO_RSVP,
    hasEditPermissions: creatorId === viewer.id || host.entityId === viewer.id || isAppAdmin(viewer),
    saved: savers.includes(viewer.id),
    saves: savers.length,
    savers: describeActors(scope, savers),
  };
}
