import { isBoundlessEnabled, isGenderFilterEnabled } from '@/core/communityFeatures';
import type { FilterValues } from '@/core/records/filter';
import type { NationalityGroupRecord } from '@/core/records/member';
import { filterTypes, filterValues, type FilterType } from '@/core/vocabulary/filters';
import { isActive } from '@/search/filters/filterModel';
import { slotPath } from '@/store/slots/paths';

const { COUNTRY, COMMUNITY, RELATIONSHIP_STATUS, GENDER, HOODS, AGE, FRIENDSHIP_STATUS } = filterTypes;

/** Only those who lead here choose these: nobody is offered them, and whoever has them can take them back. */
const givenKinds: readonly FilterType[] = [filterTypes.INSIDERS, filterTypes.RECENTLY_JOINED];

/** The kinds of filters that a community offers for its people. */
export const getKinds = (filters: FilterValues, group?: NationalityGroupRecord | null) => [
  ...givenKinds.filter(kind => isActive(kind, filters)),
  ...(isBoundlessEnabled(group) ? [COUNTRY] : []),
  COMMUNITY,
  ...(isGenderFilterEnabled(group) ? [RELATIONSHIP_STATUS, GENDER] : []),
  HOODS,
  AGE,
  FRIENDSHIP_STATUS,
];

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
