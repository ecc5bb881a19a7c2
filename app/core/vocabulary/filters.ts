export {
  filterTypes,
  type FilterType,
  filterValues,
  allPlaceholderFilterType,
  filterByTypes,
  filterTypeNamesForAnalytics,
  type FilterUiDefinition,
  filtersUiDefinitions,
  searchTypes,
  type SearchType,
} from './codes';
export { searchFilters } from './content';
