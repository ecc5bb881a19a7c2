import { getEndOfDay } from '@/core/dates/calendar';
import type { ChosenCommunity, PriceRange } from '@/core/records/filter';
import type { UserRecord } from '@/core/records/member';
import { isAppAdmin, isRegionalOrNationalManager } from '@/core/roles';
import { postTypes } from '@/core/vocabulary/content';
import { filterTypes, filterValues } from '@/core/vocabulary/filters';
import type { LocationCache } from '@/shell/session/LocationCache';

import { getFilterKinds } from './boardKinds';
import type { BoardFilters, OpenedBoard, PostsRequest } from './boardParams';

/** In the server's unit: as far as anybody looks. */
const EVERYWHERE = 20000;

export type Position = ReturnType<typeof LocationCache.getCachedLocation>;

/** One community, or what lies around the member, the nearest first. */
function describePlace({ id, maxDistance }: ChosenCommunity, position: Position): PostsRequest {
  const isNearMe = id === filterValues.NEAR_ME;
  if (id && id !== filterValues.ALL && !isNearMe) return { communityId: id };
  return {
    coordinates: position && [position.longitude, position.latitude],
    maxDistance: isNearMe ? maxDistance : EVERYWHERE,
  };
}

/** A range at its full width leaves nothing out. */
const describePrice = ({ currentMin, currentMax, maxValue }: PriceRange): PostsRequest => ({
  minPrice: currentMin || undefined,
  maxPrice: currentMax === maxValue ? undefined : currentMax,
});

type Asked = Pick<OpenedBoard, 'type' | 'request'> & {
  filters: BoardFilters;
  user?: UserRecord | null;
  /** Of the device. */
  position?: Position;
};

/** Asks for the posts of a board that the member's choice lets pass. */
export function describePosts({ type, request, filters, user, position }: Asked): PostsRequest {
  const { tags, postSubType, maxComments, price, neighborhoodsIds, rooms, dates, savedByUser } = filters;
  const asked = {
    ...request,
    ...(tags?.length && { tags }),
    ...(postSubType && { postSubType }),
    ...(maxComments && { maxComments }),
    active: true,
  };
  const everyCommunity = { nationalOnly: false, nationalityGroupId: user?.nationalityGroup?.id };
  if (type === postTypes.TIP_REQUEST) {
    const isForAll = isAppAdmin(user) || isRegionalOrNationalManager(user);
    return { ...asked, ...(isForAll && everyCommunity) };
  }
  const kinds = getFilterKinds(type, filters);
  if (!kinds) return asked;
  // Another choice may have taken these two from the board: they count again when they are back.
  const isPriced = price && kinds.includes(filterTypes.PRICE);
  const isDated = dates && kinds.includes(filterTypes.DATES);
  return {
    ...asked,
    ...everyCommunity,
    ...describePlace(filters.community ?? {}, position),
    ...(isPriced && describePrice(price)),
    ...(neighborhoodsIds?.length && { neighborhoodsIds }),
    ...(rooms && { minRooms: rooms }),
    ...(isDated && { startDate: dates.startDate, endDate: dates.endDate && getEndOfDay(dates.endDate) }),
    // What the member has kept may be over.
    ...(savedByUser && { savedByUser, active: undefined }),
  };
}
