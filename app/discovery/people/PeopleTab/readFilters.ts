import { isNumber, isString, pickBy } from '@/core/collections';
import type { FilterValues } from '@/core/records/filter';
import { safeJsonParse } from '@/core/values';
import { filterValues } from '@/core/vocabulary/filters';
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

const isName: Check = value => value === undefined || isString(value);

/** Here nobody is looked for by their distance. */
function isCommunity(value: unknown) {
  const { id, name, cityName }: Record<string, unknown> = Object(value);
  return isString(id) && id !== filterValues.NEAR_ME && isName(name) && isName(cityName);
}

const checks: { [Name in keyof FilterValues]: Check } = {
  contextCountryCode: listOf(isNumber),
  community: isCommunity,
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
