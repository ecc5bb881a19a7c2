import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const listScreens = {
  AddListItem: stillToBuild,
  ListsPage: stillToBuild,
  ListView: stillToBuild,
  CategoryPicker: {
    load: async () => (await import('./CategoryPicker/CategoryPicker')).CategoryPicker,
    modalError: true,
  },
  MyThemeView: stillToBuild,
  MyNeighborhoodView: stillToBuild,
  OthersThemeView: stillToBuild,
  MapScreen: stillToBuild,
  SavedItemsView: stillToBuild,
} satisfies FeatureScreens;
