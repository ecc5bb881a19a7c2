import { vardumColors } from '@/core/tokens/colors';

import { entityTypes, postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** The filters of lists and boards; a value names the filter's catalog section and, mostly, the field it fills. */
export const filterTypes = {
  PRICE: 'price',
  DATES: 'dates',
  ROOMS: 'rooms',
  HOODS: 'neighborhoodsIds',
  COMMUNITY: 'community',
  REGION: 'region',
  NATIONALITY_GROUP: 'nationalityGroup',
  RELATIONSHIP_STATUS: 'relationshipStatuses',
  GENDER: 'genders',
  AGE: 'age',
  FRIENDSHIP_STATUS: 'friendshipStatuses',
  INSIDERS: 'roles',
  LISTING_TYPE: 'tags',
  RECENTLY_JOINED: 'recentlyJoined',
  PEOPLE_SEARCH: 'peopleSearch',
  COUNTRY: 'contextCountryCode',
  ORIGIN_COUNTRY: 'originCountry',
  POST_SUB_TYPE: 'postSubType',
  SAVED_BY_USER: 'savedByUser',
  LIST_ITEMS: 'listItemsSortType',
  LANGUAGE: 'languages',
} as const;
export type FilterType = ValueOf<typeof filterTypes>;

/** The special choices of a place filter. */
export const filterValues = {
  ALL: 'all',
  NEAR_ME: 'nearMe',
} as const;

/** The choice of all communities in a community selector. */
export const allPlaceholderFilterType = { id: 'All', name: 'All', cityName: 'All' } as const;

/** A list whose `filtersBy` holds this is filtered by place. */
export const filterByTypes = {
  LOCATION: 'location',
} as const;

/** Three filters have names of their own in analytics. */
export const filterTypeNamesForAnalytics = lookupTable({
  [filterTypes.HOODS]: 'Neighborhoods',
  [filterTypes.LISTING_TYPE]: 'Category',
  [filterTypes.COUNTRY]: 'Country',
});

export type FilterUiDefinition = { iconName: string; iconColor?: string; hideMask?: boolean; withShadow?: boolean };

/** The glyph of a filter's chip; that of the listing type depends on the post or entity type. */
export const filtersUiDefinitions: Readonly<
  Partial<Record<Exclude<FilterType, 'tags'>, FilterUiDefinition>> & { tags: Record<string, FilterUiDefinition> }
> = {
  [filterTypes.COUNTRY]: { iconName: 'globe' },
  [filterTypes.PEOPLE_SEARCH]: { iconName: 'search' },
  [filterTypes.GENDER]: { iconName: 'venus-mars' },
  [filterTypes.AGE]: { iconName: 'birthday-cake' },
  [filterTypes.RELATIONSHIP_STATUS]: { iconName: 'heart-circle' },
  [filterTypes.COMMUNITY]: { iconName: 'map-marker-alt' },
  [filterTypes.HOODS]: { iconName: 'map-signs' },
  [filterTypes.FRIENDSHIP_STATUS]: { iconName: 'user-check' },
  [filterTypes.INSIDERS]: { iconName: 'crown', iconColor: vardumColors.orange, hideMask: true, withShadow: true },
  [filterTypes.PRICE]: { iconName: 'badge-dollar' },
  [filterTypes.ROOMS]: { iconName: 'door-closed' },
  [filterTypes.POST_SUB_TYPE]: { iconName: 'list-alt' },
  [filterTypes.DATES]: { iconName: 'calendar-alt' },
  [filterTypes.SAVED_BY_USER]: { iconName: 'bookmark' },
  [filterTypes.LISTING_TYPE]: {
    [postTypes.JOB]: { iconName: 'briefcase' },
    [postTypes.REAL_ESTATE]: { iconName: 'home' },
    [postTypes.GIVE_TAKE]: { iconName: 'box-check' },
    [entityTypes.EVENT]: { iconName: 'glass-cheers' },
    [postTypes.DEAL]: { iconName: 'list-alt' },
  },
};

/** The scope of a search. */
export const searchTypes = {
  GENERAL: 'general',
  PEOPLE: 'people',
  CHAT: 'chat',
  COMMUNITIES: 'communities',
  NATIONALITY_GROUPS: 'nationalityGroups',
} as const;
export type SearchType = ValueOf<typeof searchTypes>;

/** Search result filters in the order shown, after the choice of all. */
export const searchFilters: readonly string[] = [
  entityTypes.LIST,
  postTypes.GUIDE,
  entityTypes.PAGE,
  entityTypes.GROUP,
  postTypes.JOB,
  postTypes.DEAL,
  postTypes.REAL_ESTATE,
  postTypes.GIVE_TAKE,
  postTypes.TIP_REQUEST,
  entityTypes.EVENT,
];
