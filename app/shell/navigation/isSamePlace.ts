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

/** From these the page of an entity is chosen and drawn until its record has come. */
const knownBefore = ['screenName', 'postType', 'groupType', 'isGroupMember', 'data'] as const satisfies ParamName[];

const isNothing = (value: unknown) => isNil(value) || value === false;

/** A second press on the same button brings callbacks of its own. */
const areSameParams = (shown: object, wanted: object) =>
  isEqualWith(shown, wanted, (one: unknown, other: unknown) =>
    typeof one === 'function' && typeof other === 'function' ? true : undefined,
  );

/**
 * Whether a screen already shows what somebody wants to open. On the page of an entity it is enough to be there, unless
 * something on it is wanted, such as one of its comments.
 */
export function isSamePlace(shown: object, wanted: object) {
  const asked = omitBy(omit(wanted, besides), isNothing);
  const there = omitBy(omit(shown, besides, 'origin'), isNothing);
  if (!('entityId' in asked)) return areSameParams(there, asked);
  const askedOfEntity = omit(asked, knownBefore);
  return areSameParams(pick(there, Object.keys(askedOfEntity)), askedOfEntity);
}
