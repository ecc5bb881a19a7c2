import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import type { ListRecord } from '@/core/records/community';
import type { ChosenCommunity } from '@/core/records/filter';
import type { UserRecord } from '@/core/records/member';
import { allPlaceholderFilterType, filterByTypes } from '@/core/vocabulary/filters';
import { PlaceholderTypes } from '@/core/vocabulary/lists';

/** The city whose items a list shows; `allPlaceholderFilterType` for those of all. */
export type City = ChosenCommunity;

export const isEverywhere = (city?: City) => !city?.id || city.id === allPlaceholderFilterType.id;

export const isSameCity = (one: City, other?: City) =>
  one.id === other?.id || (isEverywhere(one) && isEverywhere(other));

/** Whether members choose a city: in lists of a whole nationality group, where the list wants it. */
export const isLocationFilterEnabled = ({ data: list }: { data?: Partial<ListRecord> | null }) =>
  Boolean(list?.nationalityGroupId && list.filtersBy?.includes(filterByTypes.LOCATION));

/** The list has nothing in the city that was asked for. */
export const isEmptyThere = (list?: Partial<ListRecord> | null) => list?.filteredTotals?.totalItems === 0;

/** A list's name, with the chosen city where it leaves room for a place. */
export const getListTitle = (list: ListRecord, city: City | undefined, member?: UserRecord | null) =>
  city?.cityName
    ? list.name.replace(`{{${PlaceholderTypes.POLYGON}}}`, () => city.cityName ?? '')
    : parseNamePlaceholder(list, member);
