import type { ComponentType } from 'react';

import { filterTypes, type FilterType } from '@/core/vocabulary/filters';

import { AgeFilter } from './editors/AgeFilter';
import { CommunitiesFilter } from './editors/CommunitiesFilter';
import { CountriesFilter } from './editors/CountriesFilter';
import { DatesFilter } from './editors/DatesFilter';
import type { EditorProps } from './editors/EditorProps';
import { HoodsFilter } from './editors/HoodsFilter';
import { LanguageFilter } from './editors/LanguageFilter';
import { ListingTypeFilter } from './editors/ListingTypeFilter';
import { ListItemsFilter } from './editors/ListItemsFilter';
import { NationalityGroupsFilter } from './editors/NationalityGroupsFilter';
import { FriendshipsFilter, GenderFilter, RelationshipFilter } from './editors/peopleFilters';
import { PostSubTypeFilter } from './editors/PostSubTypeFilter';
import { PriceFilter } from './editors/PriceFilter';
import { RegionFilter } from './editors/RegionFilter';
import { RoomsFilter } from './editors/RoomsFilter';

type Editors = Readonly<Partial<Record<FilterType, ComponentType<EditorProps>>>>;

/** These scroll their list themselves, below a search field; their sheet keeps its height while the list changes. */
export const searchingEditors: Editors = {
  [filterTypes.HOODS]: HoodsFilter,
  [filterTypes.COMMUNITY]: CommunitiesFilter,
  [filterTypes.REGION]: RegionFilter,
  [filterTypes.NATIONALITY_GROUP]: NationalityGroupsFilter,
  [filterTypes.COUNTRY]: CountriesFilter,
  [filterTypes.ORIGIN_COUNTRY]: CountriesFilter,
  [filterTypes.LANGUAGE]: LanguageFilter,
};

export const plainEditors: Editors = {
  [filterTypes.PRICE]: PriceFilter,
  [filterTypes.DATES]: DatesFilter,
  [filterTypes.ROOMS]: RoomsFilter,
  [filterTypes.RELATIONSHIP_STATUS]: RelationshipFilter,
  [filterTypes.GENDER]: GenderFilter,
  [filterTypes.AGE]: AgeFilter,
  [filterTypes.FRIENDSHIP_STATUS]: FriendshipsFilter,
  [filterTypes.LISTING_TYPE]: ListingTypeFilter,
  [filterTypes.POST_SUB_TYPE]: PostSubTypeFilter,
  [filterTypes.LIST_ITEMS]: ListItemsFilter,
};

/** Others are only set by whoever opens a list, and taken back by a press on their chip. */
export const hasEditor = (kind: FilterType) => kind in searchingEditors || kind in plainEditors;
