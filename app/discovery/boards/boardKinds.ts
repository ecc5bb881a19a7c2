import type { CommunityRecord } from '@/core/records/member';
import { postSubTypes, postTypes, realEstateTypes } from '@/core/vocabulary/content';
import { filterTypes, type FilterType } from '@/core/vocabulary/filters';
import { lookupTable } from '@/core/vocabulary/tables';

import type { BoardFilters } from './boardParams';

const { JOB, REAL_ESTATE, GIVE_TAKE, DEAL, TIP_REQUEST } = postTypes;
const { POST_SUB_TYPE, COMMUNITY, LISTING_TYPE, PRICE, ROOMS, HOODS, DATES, SAVED_BY_USER } = filterTypes;

/** These have a head with a count and a way to add to them; of other types there are plain lists. */
const boardTypes: readonly string[] = [JOB, REAL_ESTATE, GIVE_TAKE, DEAL, TIP_REQUEST];

export const isBoard = (type: string) => boardTypes.includes(type);

const kindsByBoard = lookupTable<string, (filters: BoardFilters) => FilterType[]>({
  [JOB]: () => [POST_SUB_TYPE, COMMUNITY, LISTING_TYPE],
  [REAL_ESTATE]: ({ tags }) => [
    POST_SUB_TYPE,
    COMMUNITY,
    LISTING_TYPE,
    PRICE,
    ROOMS,
    HOODS,
    ...(tags?.[0] === realEstateTypes.SUBLET ? [DATES] : []),
  ],
  [GIVE_TAKE]: ({ tags, postSubType }) => [
    POST_SUB_TYPE,
    COMMUNITY,
    ...(postSubType === postSubTypes.SEEKING ? [] : [PRICE]),
    HOODS,
    // Who came from a listing sees others like it, and can take that back.
    ...(tags?.length ? [LISTING_TYPE] : []),
  ],
  [DEAL]: () => [COMMUNITY, LISTING_TYPE, SAVED_BY_USER],
});

/** In the order of their chips; undefined for boards without filters. */
export const getFilterKinds = (type: string, filters: BoardFilters) => kindsByBoard[type]?.(filters);

type Pricing = NonNullable<CommunityRecord['destinationPricing']>;

const priceLimits = lookupTable<string, Exclude<keyof Pricing, 'currencyCode'>>({
  [realEstateTypes.SUBLET]: 'maxSublet',
  [realEstateTypes.ROOMMATES]: 'maxSublet',
  [realEstateTypes.RENT]: 'maxRent',
  [realEstateTypes.BUY_SELL]: 'maxBuySell',
});

/** The highest price that the filter offers. */
export const getMaxPrice = (pricing: Pricing | undefined, { tags }: BoardFilters) =>
  pricing?.[priceLimits[tags?.[0] ?? ''] ?? 'maxGiveAndTake'];
