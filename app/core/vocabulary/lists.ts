export { listPermissions, type ListPermission, listItemPermissions, type ListItemPermission } from './codes';
export {
  listViewTypes,
  type ListViewType,
  itemsSortTypes,
  type ItemsSortType,
  itemsSortTypeNames,
  listFormTypes,
  type ListFormType,
  reducerPathNameByFormType,
} from './content';
export { PlaceholderTypes } from './interactions';
