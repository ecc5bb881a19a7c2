import { filterTypes } from '@/core/vocabulary/filters';
import { itemsSortTypeNames, itemsSortTypes } from '@/core/vocabulary/lists';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { FilterOptionRow } from '../FilterOptionRow';

/** The order of a list's items. */
export function ListItemsFilter({ chosen, removeOptions = [], color, change }: EditorProps) {
  const { t } = useTexts();
  const orders = Object.values(itemsSortTypes).filter(order => !removeOptions.includes(order));
  return orders.map((order, index) => (
    <FilterOptionRow
      key={order}
      index={index}
      text={t(`filters.${filterTypes.LIST_ITEMS}.${itemsSortTypeNames[order]}`)}
      isActive={order === chosen.listItemsSortType}
      activeColor={color}
      action={() => change({ listItemsSortType: order }, { submits: true })}
    />
  ));
}
