import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const listScreens = {
  AddListItem: stillToBuild,
  ListsPage: stillToBuild,
  ListView: stillToBuild,
  CategoryPicker: stillToBuild,
  MyThemeView: stillToBuild,
  MyNeighborhoodView: stillToBuild,
  OthersThemeView: stillToBuild,
  MapScreen: stillToBuild,
  SavedItemsView: stillToBuild,
} satisfies FeatureScreens;
