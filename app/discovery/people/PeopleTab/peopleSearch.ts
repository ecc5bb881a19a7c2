import { isBoundlessEnabled, isGenderFilterEnabled } from '@/core/communityFeatures';
import type { FilterValues } from '@/core/records/filter';
import type { NationalityGroupRecord } from '@/core/records/member';
import { filterTypes, filterValues, type FilterType } from '@/core/vocabulary/filters';
import { isActive } from '@/search/filters/filterModel';
import { slotPath } from '@/store/slots/paths';

const { COUNTRY, COMMUNITY, RELATIONSHIP_STATUS, GENDER, HOODS, AGE, FRIENDSHIP_STATUS } = filterTypes;
const { INSIDERS, RECENTLY_JOINED } = filterTypes;

type Offer = (group?: NationalityGroupRecord | null) => boolean;

const always: Offer = () => true;
const never: Offer = () => false;

/** In the order of their chips, and whether a community offers them. */
const kinds: readonly [FilterType, Offer][] = [
  [INSIDERS, never],
  [RECENTLY_JOINED, never],
  [COUNTRY, isBoundlessEnabled],
  [COMMUNITY, always],
  [RELATIONSHIP_STATUS, isGenderFilterEnabled],
  [GENDER, isGenderFilterEnabled],
  [HOODS, always],
  [AGE, always],
  [FRIENDSHIP_STATUS, always],
];

/** The kinds of filters that a community offers for its people, and those that another screen has set. */
export const getKinds = (filters: FilterValues, group?: NationalityGroupRecord | null) =>
  kinds.flatMap(([kind, isOffered]) => (isOffered(group) || isActive(kind, filters) ? kind : []));

/** An empty list is a value: the search goes on when a country was taken back. */
const isSearch = (filters: FilterValues) => Object.values(filters).some(Boolean);

/** The members that a choice lets pass; without one, those whom the server recommends. */
export function describePeople({ community, ...filters }: FilterValues) {
  if (!isSearch({ community, ...filters })) {
    return {
      reducerStatePath: slotPath('friendships', 'recommended'),
      apiQuery: { domain: 'friendships', key: 'recommended' },
    } as const;
  }
  const place = community?.id === filterValues.ALL ? { crossCommunity: true } : { communityId: community?.id };
  return {
    reducerStatePath: slotPath('users', 'results'),
    apiQuery: { domain: 'users', key: 'getUsers', params: { ...filters, ...place } },
  } as const;
}
