import type { ReactElement } from 'react';

import type { AddressRecord } from '@/core/records/common';
import type { ListRecord } from '@/core/records/community';
import type { NeighborhoodRecord } from '@/core/records/member';
import type { EditMode } from '@/core/vocabulary/interface';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams, NoParams } from '@/shell/navigation/routeParams';
import { textOf } from '@/shell/navigation/screenProps';

import type { CategoryPickerParams } from './CategoryPicker/CategoryPicker';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    AddListItem: {
      mode?: EditMode;
      /** The list to add to; who doesn't have it gives its id. */
      list?: ListRecord;
      listId?: string;
      /** Thanks the member in the end, and offers to open the list. */
      showModalOnSubmit?: boolean;
      /** An activation or list that the feed has no need to show the member any more. */
      postToHideOnSubmit?: string;
      /** The city by which the list is filtered. */
      filterByCommunityId?: string;
      activationType?: string;
      activationSubType?: string;
    };
    ListsPage: { contextId?: string; tags?: string };
    ListView: EntityParams & {
      /** A code of `itemsSortTypes`. */
      initialSortBy?: string;
      /** An item to scroll to, by its own id or that of its page. */
      initialFocusedItem?: string;
      initialFocusedPage?: string;
      contextId?: string;
      contextType?: string;
    };
    CategoryPicker: CategoryPickerParams;
    MyThemeView: { theme?: string | null; isShowSaved?: boolean };
    /** Without a neighborhood it is the member's own. */
    MyNeighborhoodView: {
      neighborhood?: Partial<NeighborhoodRecord> | null;
      isShowSaved?: boolean;
    };
    /** What another member has saved under a theme. */
    OthersThemeView: {
      userId?: string;
      userName?: string;
      theme?: string;
      /** In place of the one that names the member and the theme. */
      title?: string;
      titleColor?: string;
      headerBackgroundColor?: string;
      /** Stands after the title. */
      counter?: ReactElement;
    };
    MapScreen: { title?: string; location?: AddressRecord | null };
    SavedItemsView: NoParams;
  }
}

export const listScreens = {
  AddListItem: screenOf('AddListItem', {
    load: async () => (await import('./AddListItem/AddListItem')).AddListItem,
    modalError: true,
    isKeptFromSwipes: true,
    records: { list: true },
  }),
  ListsPage: screenOf('ListsPage', {
    load: async () => (await import('./ListsPage/ListsPage')).ListsPage,
    isInEveryTab: true,
  }),
  ListView: screenOf('ListView', {
    load: async () => (await import('./ListView/ListView')).ListView,
    shows: ['entityId', 'initialFocusedItem', 'initialFocusedPage', 'initialSortBy'],
    modalError: true,
    isInEveryTab: true,
    records: { data: true },
  }),
  CategoryPicker: screenOf('CategoryPicker', {
    load: async () => (await import('./CategoryPicker/CategoryPicker')).CategoryPicker,
    modalError: true,
    records: { options: true, selectedTags: true, updateFunc: true },
  }),
  MyThemeView: screenOf('MyThemeView', {
    load: async () => (await import('./themes/MyThemeView')).MyThemeView,
    isInEveryTab: true,
    modalError: true,
  }),
  MyNeighborhoodView: screenOf('MyNeighborhoodView', {
    load: async () => (await import('./neighborhood/MyNeighborhoodView')).MyNeighborhoodView,
    modalError: true,
    isInEveryTab: true,
    records: { neighborhood: true },
  }),
  OthersThemeView: screenOf('OthersThemeView', {
    load: async () => (await import('./themes/OthersThemeView')).OthersThemeView,
    isInEveryTab: true,
    records: { counter: true },
  }),
  MapScreen: screenOf('MapScreen', {
    load: async () => (await import('./MapScreen/MapScreen')).MapScreen,
    isInEveryTab: true,
    header: ({ params }) => ({ hasBackButton: true, isHideSearch: true, title: textOf(params.title) }),
    records: { location: true },
  }),
  SavedItemsView: screenOf('SavedItemsView', {
    load: async () => (await import('./themes/SavedItemsView')).SavedItemsView,
    isInEveryTab: true,
  }),
} satisfies FeatureScreens;
