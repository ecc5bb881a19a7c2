import { isEqualWith, isNil, omit, omitBy, pick } from '@/core/collections';

import type { ParamName } from './routeParams';

/** These tell how a screen was reached, or how far it is scrolled, and not what it shows. */
const besides = [
  'previousScreenName',
  'previousScreenParams',
  'originType',
  'extraData',
  'transition',
  'fromAppMenu',
  'showButton',
  'hideCustomTabBar',
] as const satisfies ParamName[];

/** Each names one thing: an entity, or a conversation. */
const ids = ['entityId', 'channelId', 'participantId', 'pageId'] as const satisfies ParamName[];

/** By these its screen is chosen, and drawn until the rest has come. */
const knownBefore = [
  'screenName',
  'groupType',
  'isGroupMember',
  'data',
  'participantName',
  'participantAvatar',
] as const satisfies ParamName[];

type Place = { name?: string; params: object };

const isNothing = (value: unknown) => isNil(value) || value === false;

/** A second press on the same button brings callbacks of its own. */
const areSameParams = (shown: object, wanted: object) =>
  isEqualWith(shown, wanted, (one: unknown, other: unknown) =>
    typeof one === 'function' && typeof other === 'function' ? true : undefined,
  );

/**
 * Whether a screen already shows what somebody wants to open. Where that is one thing it is enough to be there, unless
 * something of it is wanted, such as one of its comments.
 */
export function isSamePlace(shown: Place, wanted: Place) {
  if (shown.name !== wanted.name) return false;
  const asked = omitBy(omit(wanted.params, besides), isNothing);
  const there = omitBy(omit(shown.params, besides, 'origin'), isNothing);
  if (!ids.some(id => id in asked)) return areSameParams(there, asked);
  const askedOfIt = omit(asked, knownBefore);
  return areSameParams(pick(there, Object.keys(askedOfIt)), askedOfIt);
}
