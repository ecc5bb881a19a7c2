import { compact, getKeyByValue, startCase } from '@/core/collections';
import { getCountryByCode } from '@/core/countries/countries';
import { getISOStringDateOnly } from '@/core/dates/formats';
import type { FilterValues } from '@/core/records/filter';
import { toLowerStartCase } from '@/core/text/casing';
import { filterTypes, type FilterType } from '@/core/vocabulary/filters';
import { friendshipStatusType, genderType, relationshipType } from '@/core/vocabulary/members';

/** "Men" is 0 to the server: its constant tells more. */
const nameCodes = (codes: readonly number[] | null | undefined, table: object) =>
  codes?.map(code => toLowerStartCase(getKeyByValue(table, code))).join();

function describeCountries(codes: readonly number[] | null | undefined) {
  if (!codes?.length) return 'All';
  return compact(codes.map(code => getCountryByCode(code)?.name)).join();
}

function describeAge({ minAge, maxAge }: FilterValues) {
  return minAge || maxAge ? `${minAge || 0}-${maxAge || 'max'}` : undefined;
}

function describePrice({ price }: FilterValues) {
  const { currentMin, currentMax, minValue = 0, maxValue } = price ?? {};
  return currentMin || currentMax ? `${currentMin || minValue}-${currentMax || maxValue}` : undefined;
}

/** What was chosen, in English; nothing where there is nothing to tell. */
export function getFilterValueForAnalytics(kind: FilterType, chosen: FilterValues): string | undefined {
  switch (kind) {
    case filterTypes.COUNTRY:
      return describeCountries(chosen.contextCountryCode);
    case filterTypes.COMMUNITY:
      return chosen.community?.name;
    case filterTypes.REGION:
      return chosen.region?.name;
    case filterTypes.NATIONALITY_GROUP:
      return chosen.nationalityGroup?.name;
    case filterTypes.HOODS:
      return chosen.hoodNames?.join();
    case filterTypes.GENDER:
      return nameCodes(chosen.genders, genderType);
    case filterTypes.RELATIONSHIP_STATUS:
      return nameCodes(chosen.relationshipStatuses, relationshipType);
    case filterTypes.FRIENDSHIP_STATUS:
      return nameCodes(chosen.friendshipStatuses, friendshipStatusType);
    case filterTypes.AGE:
      return describeAge(chosen);
    case filterTypes.PRICE:
      return describePrice(chosen);
    case filterTypes.DATES:
      return compact([chosen.dates?.startDate, chosen.dates?.endDate]).map(getISOStringDateOnly).join(' - ');
    case filterTypes.LISTING_TYPE:
      return chosen.tags?.map(toLowerStartCase).join();
    case filterTypes.LANGUAGE:
      return chosen.languages?.map(toLowerStartCase).join();
    case filterTypes.ROOMS:
      return String(chosen.rooms ?? '');
    case filterTypes.POST_SUB_TYPE:
      return startCase(chosen.postSubType ?? '').toLowerCase();
    case filterTypes.LIST_ITEMS:
      return chosen.listItemsSortType ?? undefined;
    default:
      return undefined;
  }
}
