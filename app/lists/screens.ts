import type { EditMode } from '@/core/vocabulary/interface';
import { screenOf, stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams } from '@/shell/navigation/routeParams';
import { textOf } from '@/shell/navigation/screenProps';

import type { CategoryPickerParams } from './CategoryPicker/CategoryPicker';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    AddListItem: {
      mode?: EditMode;
      listId?: string;
      showModalOnSubmit?: boolean;
      postToHideOnSubmit?: string;
      activationType?: string;
      activationSubType?: string;
    };
    ListsPage: { contextId?: string; tags?: string };
    ListView: EntityParams & { initialSortBy?: string; contextId?: string; contextType?: string };
    CategoryPicker: CategoryPickerParams;
    MyThemeView: { theme?: string | null; originType?: string; isShowSaved?: boolean };
    MyNeighborhoodView: { neighborhood?: object | null; isShowSaved?: boolean };
    OthersThemeView: { theme?: string };
    MapScreen: { title?: string; location?: object | null };
    SavedItemsView: { userId?: string };
  }
}

export const listScreens = {
  AddListItem: screenOf('AddListItem', { load: stillToBuild }),
  ListsPage: screenOf('ListsPage', { load: stillToBuild, isInEveryTab: true }),
  ListView: screenOf('ListView', {
    load: stillToBuild,
    isInEveryTab: true,
    records: { data: true, extraData: true },
  }),
  CategoryPicker: screenOf('CategoryPicker', {
    load: async () => (await import('./CategoryPicker/CategoryPicker')).CategoryPicker,
    modalError: true,
    records: { options: true, selectedTags: true, updateFunc: true },
  }),
  MyThemeView: screenOf('MyThemeView', { load: stillToBuild, isInEveryTab: true }),
  MyNeighborhoodView: screenOf('MyNeighborhoodView', {
    load: stillToBuild,
    isInEveryTab: true,
    records: { neighborhood: true },
  }),
  OthersThemeView: screenOf('OthersThemeView', { load: stillToBuild, isInEveryTab: true }),
  MapScreen: screenOf('MapScreen', {
    load: stillToBuild,
    isInEveryTab: true,
    header: ({ params }) => ({ hasBackButton: true, isHideSearch: true, title: textOf(params.title) }),
    records: { location: true },
  }),
  SavedItemsView: screenOf('SavedItemsView', { load: stillToBuild, isInEveryTab: true }),
} satisfies FeatureScreens;
