import { lookupTable, type ValueOf } from './tables';

export const listPermissions = {
  ADD: 'add_list_item',
  EDIT: 'edit',
  DELETE: 'delete',
} as const;
export type ListPermission = ValueOf<typeof listPermissions>;

export const listItemPermissions = {
  EDIT: 'edit',
  DELETE: 'delete',
} as const;
export type ListItemPermission = ValueOf<typeof listItemPermissions>;

export const listViewTypes = {
  DEFAULT: 'default',
  POLL: 'poll',
} as const;
export type ListViewType = ValueOf<typeof listViewTypes>;

/** The `sortBy` parameter of list-item queries. */
export const itemsSortTypes = {
  VOTERS: '0',
  DISTANCE: '1',
  RATING: '2',
} as const;
export type ItemsSortType = ValueOf<typeof itemsSortTypes>;

/** Catalog names of the sort codes. */
export const itemsSortTypeNames = lookupTable({
  [itemsSortTypes.VOTERS]: 'voted',
  [itemsSortTypes.DISTANCE]: 'nearMe',
  [itemsSortTypes.RATING]: 'rating',
});

export const listFormTypes = {
  TRANSFER_MONEY: 'transferMoney',
} as const;
export type ListFormType = ValueOf<typeof listFormTypes>;

/** The field of a list's record that holds the results of its form. */
export const reducerPathNameByFormType = lookupTable({ [listFormTypes.TRANSFER_MONEY]: 'quotes' });

/** Placeholders in a list's title, written in double braces: "polygon" is the member's city or destination. */
export const PlaceholderTypes = { POLYGON: 'polygon' } as const;
