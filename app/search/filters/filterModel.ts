import { isEmpty, isNil, isObject, omitBy, pick } from '@/core/collections';
import type { FilterValues, PriceRange } from '@/core/records/filter';
import { filterTypes, type FilterType } from '@/core/vocabulary/filters';

/** The fields that hold what is chosen of a kind. */
const fieldsOf: Readonly<Record<FilterType, readonly (keyof FilterValues)[]>> = {
  [filterTypes.PRICE]: ['price'],
  [filterTypes.DATES]: ['dates'],
  [filterTypes.ROOMS]: ['rooms'],
  [filterTypes.HOODS]: ['neighborhoodsIds', 'hoodNames', 'hoodsFromSearch'],
  [filterTypes.COMMUNITY]: ['community'],
  [filterTypes.REGION]: ['region'],
  [filterTypes.NATIONALITY_GROUP]: ['nationalityGroup'],
  [filterTypes.RELATIONSHIP_STATUS]: ['relationshipStatuses'],
  [filterTypes.GENDER]: ['genders'],
  [filterTypes.AGE]: ['minAge', 'maxAge'],
  [filterTypes.FRIENDSHIP_STATUS]: ['friendshipStatuses'],
  [filterTypes.INSIDERS]: ['roles'],
  [filterTypes.LISTING_TYPE]: ['tags'],
  [filterTypes.RECENTLY_JOINED]: ['minCreatedAt', 'maxCreatedAt'],
  [filterTypes.PEOPLE_SEARCH]: ['minCreatedAt', 'maxCreatedAt'],
  [filterTypes.COUNTRY]: ['contextCountryCode'],
  [filterTypes.ORIGIN_COUNTRY]: ['contextCountryCode'],
  [filterTypes.POST_SUB_TYPE]: ['postSubType'],
  [filterTypes.SAVED_BY_USER]: ['savedByUser'],
  [filterTypes.LIST_ITEMS]: ['listItemsSortType'],
  [filterTypes.LANGUAGE]: ['languages'],
};

const isChosen = (value: unknown) => (isObject(value) ? !isEmpty(value) : Boolean(value));

/** Whether the kind narrows the list. Neighborhoods that were only found don't. */
export const isActive = (kind: FilterType, { hoodsFromSearch: _, ...values }: FilterValues) =>
  Object.values(pick(values, fieldsOf[kind])).some(isChosen);

/** The board's highest price depends on its other filters: the held range keeps within it. */
function fitPrice({ currentMin = 0, currentMax, minValue = 0, maxValue }: PriceRange, maxPrice = maxValue): PriceRange {
  const isOpen = currentMax === undefined || maxPrice === undefined || currentMax === maxValue;
  return {
    currentMin: Math.min(currentMin, maxPrice ?? currentMin),
    currentMax: isOpen ? maxPrice : Math.min(currentMax, maxPrice),
    minValue,
    maxValue: maxPrice,
  };
}

/** Where a kind begins whose sheet always gives something back. */
const beginnings: Readonly<Partial<Record<FilterType, FilterValues>>> = {
  [filterTypes.COMMUNITY]: { community: {} },
  [filterTypes.REGION]: { region: {} },
  [filterTypes.NATIONALITY_GROUP]: { nationalityGroup: {} },
  [filterTypes.COUNTRY]: { contextCountryCode: [] },
  [filterTypes.ORIGIN_COUNTRY]: { contextCountryCode: [] },
  [filterTypes.ROOMS]: { rooms: 0 },
};

/** With what a sheet opens: what its owner holds of the kind, else where the kind begins. */
export function startFrom(kind: FilterType, held: FilterValues, maxPrice?: number): FilterValues {
  if (kind === filterTypes.PRICE) return { price: fitPrice(held.price ?? {}, maxPrice) };
  const own: FilterValues = omitBy(pick(held, fieldsOf[kind]), isNil);
  if (kind === filterTypes.DATES) return { dates: { startDate: new Date().toISOString(), endDate: null }, ...own };
  return { ...beginnings[kind], ...own };
}

const NO_HOODS = { neighborhoodsIds: [], hoodNames: [], hoodsFromSearch: [] } satisfies FilterValues;

/** What a sheet gives back; nothing when the kind is to be cleared. The neighborhoods go with their community. */
export function getResult(kind: FilterType, chosen: FilterValues, held: FilterValues): FilterValues | undefined {
  if (!beginnings[kind] && !isActive(kind, chosen)) return undefined;
  const hasMoved = kind === filterTypes.COMMUNITY && chosen.community?.id !== held.community?.id;
  return hasMoved ? { ...chosen, ...NO_HOODS } : chosen;
}

/** The fields of a kind without a choice, to be merged into a record. Lists that travel to the server stay lists. */
export function clearKind(kind: FilterType): FilterValues {
  if (kind === filterTypes.LISTING_TYPE) return { tags: [] };
  if (kind === filterTypes.COUNTRY || kind === filterTypes.ORIGIN_COUNTRY) return { contextCountryCode: [] };
  const fields = kind === filterTypes.COMMUNITY ? [...fieldsOf[kind], ...fieldsOf[filterTypes.HOODS]] : fieldsOf[kind];
  return Object.fromEntries(fields.map(field => [field, null]));
}
