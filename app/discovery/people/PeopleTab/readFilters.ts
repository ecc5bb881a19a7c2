import { isNumber, isPlainObject, isString, pickBy } from '@/core/collections';
import type { FilterValues } from '@/core/records/filter';
import { safeJsonParse } from '@/core/values';
import { friendshipStatusType, genderType, relationshipType } from '@/core/vocabulary/members';

type Check = (value: unknown) => boolean;

const listOf =
  (isElement: Check): Check =>
  value =>
    Array.isArray(value) && value.every(isElement);

const oneOf =
  (codes: Record<string, unknown>): Check =>
  value =>
    Object.values(codes).includes(value);

const checks: { [Name in keyof FilterValues]: Check } = {
  contextCountryCode: listOf(isNumber),
  community: value => isPlainObject(value) && isString(Object(value).id),
  neighborhoodsIds: listOf(isString),
  relationshipStatuses: listOf(oneOf(relationshipType)),
  genders: listOf(oneOf(genderType)),
  friendshipStatuses: listOf(oneOf(friendshipStatusType)),
  minAge: isNumber,
  maxAge: isNumber,
  roles: listOf(isString),
  minCreatedAt: isString,
  maxCreatedAt: isString,
};

const isKnown = new Map(Object.entries(checks));

/** What a caller has people filtered by. A link tells it as JSON; what isn't in order there is no filter. */
export function readFilters(given: unknown): FilterValues {
  const filters = isString(given) ? safeJsonParse(given) : given;
  return pickBy(Object(filters), (value: unknown, name) => isKnown.get(name)?.(value));
}
