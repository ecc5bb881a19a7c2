import type { ChosenCommunity, FilterValues } from '@/core/records/filter';
import type { NeighborhoodRecord } from '@/core/records/member';
import type { FilterType } from '@/core/vocabulary/filters';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import { featureComponent } from './featureComponent';

/** The neighborhoods that a list has something in. */
export type HoodsParams = {
  reducerStatePath: SlotPath<InfiniteScrollSlot<NeighborhoodRecord>>;
  apiQuery: Extract<QueryDescriptor, { key: 'getHoodsByPosts' | 'getHoodsByUsers' | 'getHoods' }>;
};

export type FilterProps = {
  filterType: FilterType;
  /** What is chosen already, in its owner's record; fields of other kinds do no harm. */
  values?: FilterValues;
  /** Gives the fields of the sheet's kind alone, for the owner to merge into its record. */
  applyFilter: (chosen: FilterValues) => void;
  /** Nothing is chosen any more. */
  clearFilter: () => void;
  /** Nothing changes. After each of the three the owner stops drawing the sheet. */
  closeFilter: () => void;

  title?: string;
  actionButtonText?: string;
  themeColor?: string;
  okButtonDisabledColor?: string;
  /** Asked with what is chosen at the moment. */
  isOkButtonDisabled?: (chosen: FilterValues) => boolean;
  /** Without it lists of places have no search field, and a choice in them applies at once. */
  withHeader?: boolean;
  /** How much of the screen stays free above the sheet. */
  containerPaddingTop?: number;

  isWithAnalytics?: boolean;
  screenName?: string;
  /** What is filtered: it decides the colour and the tags on offer. */
  postType?: string;
  postSubType?: string;
  entityType?: string;

  maxPrice?: number;
  hoodsParams?: HoodsParams;
  /** One country at most. */
  isSingleChoice?: boolean;
  /** Communities, regions and nationality groups can be chosen all together. */
  isWithAll?: boolean;
  /** The member's surroundings can be chosen in place of a community. */
  isWithMaxDistance?: boolean;
  /** How much the list holds of each community: these come first. */
  totals?: readonly { id: string; totalItems: number }[];
  /** Orders the others: a name in their own `totals`. */
  communitiesSortAttribute?: string;
  /** Rows above the communities. */
  additionalFilteresSelectors?: readonly (ChosenCommunity & { itemsCount?: number })[];
  /** The only regions to choose from. */
  regionOptionIds?: readonly string[];
  /** Orders of list items that are not offered. */
  removeOptions?: readonly string[];
};

/** The sheet that edits one kind of filter. The search provides it. */
export const { Component: Filter, provide: provideFilter } = featureComponent<FilterProps>(() => null);
