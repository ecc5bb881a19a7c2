import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { getCountryByCode } from '@/core/countries/countries';
import { getDayAndMonth } from '@/core/dates/formats';
import type { ChosenPlace, FilterValues } from '@/core/records/filter';
import { filterTypes, filterValues } from '@/core/vocabulary/filters';
import { itemsSortTypeNames } from '@/core/vocabulary/lists';
import type { Texts } from '@/i18n/useTexts';

import { ageLimits } from './ageLimits';
import { getTagName } from './getTagName';
import { translateCountry } from '../countrySearch';

type Context = { texts: Texts; currencyCode?: string; postType?: string; postSubType?: string };

/** Several choices find no room in a chip. */
const only = <Choice>(chosen: readonly Choice[] | null | undefined) => (chosen?.length === 1 ? chosen[0] : undefined);

function describePrice(
  { currentMin, currentMax, minValue }: NonNullable<FilterValues['price']>,
  currencyCode?: string,
) {
  const lowest = currentMin || minValue || 0;
  return currentMax ? `${lowest}-${formatAmount(currentMax, currencyCode)}` : `${formatAmount(lowest, currencyCode)}+`;
}

export function describeDates({ startDate, endDate }: NonNullable<FilterValues['dates']>, { t }: Texts) {
  const from = `${t('filters.dates.from')} ${getDayAndMonth(startDate)}`;
  return endDate ? `${from} ${t('filters.dates.to')} ${getDayAndMonth(endDate)}` : from;
}

export const describeAge = ({ minAge, maxAge }: FilterValues) =>
  minAge || maxAge ? `${minAge || ageLimits.min} - ${maxAge || ageLimits.max}` : undefined;

function describeChoice(kind: string, values: FilterValues, { texts, currencyCode, ...board }: Context) {
  const { t, locale } = texts;
  const word = (value: string | number | null | undefined) => (value ?? '') !== '' && t(`filters.${kind}.${value}`);
  const namePlace = (place?: ChosenPlace | null) =>
    place?.id === filterValues.ALL ? t(`filters.${kind}.all`) : place?.name;

  switch (kind) {
    case filterTypes.COMMUNITY: {
      const { id, cityName, maxDistance, unit } = values.community ?? {};
      if (id === filterValues.NEAR_ME) return `${t('filters.community.near')}: ${maxDistance}${unit}`;
      return cityName ?? namePlace(values.community);
    }
    case filterTypes.REGION:
      return namePlace(values.region);
    case filterTypes.NATIONALITY_GROUP:
      return namePlace(values.nationalityGroup);
    case filterTypes.HOODS:
      return only(values.hoodNames);
    case filterTypes.LISTING_TYPE: {
      const tag = only(values.tags);
      return tag && getTagName(texts, tag, board);
    }
    case filterTypes.PRICE:
      return values.price && describePrice(values.price, currencyCode);
    case filterTypes.COUNTRY:
    case filterTypes.ORIGIN_COUNTRY: {
      const country = getCountryByCode(only(values.contextCountryCode));
      return country && translateCountry(country, locale);
    }
    case filterTypes.DATES:
      return values.dates && describeDates(values.dates, texts);
    case filterTypes.AGE:
      return describeAge(values);
    case filterTypes.ROOMS:
      return values.rooms && `${values.rooms}+`;
    case filterTypes.GENDER:
      return word(only(values.genders));
    case filterTypes.FRIENDSHIP_STATUS:
      return word(only(values.friendshipStatuses));
    case filterTypes.RELATIONSHIP_STATUS:
      return word(only(values.relationshipStatuses));
    case filterTypes.POST_SUB_TYPE:
      return word(values.postSubType);
    case filterTypes.LIST_ITEMS:
      return word(itemsSortTypeNames[values.listItemsSortType ?? '']);
    default:
      return undefined;
  }
}

/** What a chip says: the choice where it is a single one, else the name of its kind. */
export function describeFilter(kind: string, values: FilterValues, context: Context): string {
  const { t } = context.texts;
  return (
    describeChoice(kind, values, context) || t(`filters.${kind}.chip`, { defaultValue: t(`filters.${kind}.header`) })
  );
}
