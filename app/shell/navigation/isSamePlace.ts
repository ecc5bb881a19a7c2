import { isEmpty, isEqualWith, isNil, omit, omitBy, pick } from '@/core/collections';

import { commonParams } from './routeParams';

type Place = { name?: string; params: object };

const isNothing = (value: unknown) => isNil(value) || value === false;

/** A second press on the same button brings callbacks of its own. */
const areSameParams = (shown: object, wanted: object) =>
  isEqualWith(shown, wanted, (one: unknown, other: unknown) =>
    typeof one === 'function' && typeof other === 'function' ? true : undefined,
  );

/**
 * Whether a screen already shows what somebody wants to open, by the params that `FeatureScreen.shows` names. Who tells
 * an origin opens it in any case.
 */
export function isSamePlace(shown: Place, wanted: Place, shows?: readonly string[]) {
  if (shown.name !== wanted.name || 'origin' in omitBy(wanted.params, isNothing)) return false;
  const [there = {}, asked = {}] = [shown, wanted].map(({ params }) =>
    omitBy(shows ? pick(params, shows) : omit(params, Object.keys(commonParams)), isNothing),
  );
  return areSameParams(shows && !isEmpty(asked) ? pick(there, Object.keys(asked)) : there, asked);
}
