import type { ListRecord } from '@/core/records/community';
import type { UserRecord } from '@/core/records/member';
import { filterByTypes } from '@/core/vocabulary/filters';
import { PlaceholderTypes } from '@/core/vocabulary/lists';

type Named = Pick<ListRecord, 'name' | 'nationalityGroupId' | 'filtersBy'>;

/** The name of a list, with the member's city, or the country for what is listed country-wide, where it leaves room for it. */
export function parseNamePlaceholder({ name, nationalityGroupId, filtersBy }: Named, user?: UserRecord | null) {
  const isCountryWide = nationalityGroupId && !filtersBy?.includes(filterByTypes.LOCATION);
  const place = isCountryWide ? user?.nationalityGroup?.destinationCountryName : user?.community?.cityName;
  return name.replace(`{{${PlaceholderTypes.POLYGON}}}`, () => place ?? '');
}
