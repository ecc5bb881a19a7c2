import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { uiConstants } from '@/core/tokens';
import { useAppSelector } from '@/store/hooks';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import { getSlot, type SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import { ITEM_HEIGHT, ListMenuItem, type MenuItemPress, type MenuMark } from './ListMenuItem';
import { defaultConverter, type MenuId, type MenuRecord, type MenuRow } from './menuRecord';
import { InfiniteScroll } from '../InfiniteScroll/InfiniteScroll';

export type MenuQuery<Item> = {
  reducerStatePath: SlotPath<InfiniteScrollSlot<Item>>;
  apiQuery: QueryDescriptor;
  /** Rows above and below those of the server, once these are there. */
  extraTopComponentsData?: readonly Item[];
  extraBottomComponentData?: readonly Item[];
  adjustQueryItemData?: (record: Item) => MenuRow;
};

export type MenuSelection<Item> = {
  allSelected: readonly MenuId[];
  selected: MenuId;
  /** False when the press has unselected the row. */
  status: boolean;
  id: MenuId;
  data?: Item;
};

export type ListMenuProps<Item> = MenuMark<Item> & {
  items?: readonly Item[];
  /** In place of `items`: the rows come from the server. */
  query?: MenuQuery<Item>;
  selectedIds?: readonly MenuId[];
  isSelectable?: boolean;
  isMultiSelect?: boolean;
  isUnselectDisabled?: boolean;
  /** Draws every row as selected. */
  isAllSelected?: boolean;
  onSelect?: (selection: MenuSelection<Item>) => void;
  onClick?: (press: { id: MenuId; data?: Item }) => void;
  listStyle?: StyleProp<ViewStyle>;
};

type EntryProps<Item> = MenuMark<Item> & {
  data: Item;
  index: number;
  convert: (record: Item) => MenuRow;
  isSelectable: boolean;
  isAllSelected: boolean;
  selectedIds: readonly MenuId[];
  onItemClick: (press: MenuItemPress<Item>) => void;
};

function Entry<Item extends MenuRecord>({ convert, selectedIds, isAllSelected, ...item }: EntryProps<Item>) {
  const row = convert(item.data);
  return (
    <ListMenuItem
      {...item}
      {...row}
      isSelected={isAllSelected || (row.id !== undefined && selectedIds.includes(row.id))}
    />
  );
}

/** Rows to choose from. It keeps no selection: each press tells what the new one would be. */
export function ListMenu<Item extends MenuRecord>({
  items = [],
  query,
  selectedIds = [],
  isSelectable = false,
  isMultiSelect = false,
  isUnselectDisabled = true,
  isAllSelected = false,
  onSelect,
  onClick,
  listStyle,
  ...mark
}: ListMenuProps<Item>) {
  const selectionAfter = (id: MenuId) => {
    const isSelected = selectedIds.includes(id);
    if (!isSelectable || (isMultiSelect && isSelected && isUnselectDisabled)) return selectedIds;
    const others = isMultiSelect ? selectedIds.filter(other => other !== id) : [];
    return isSelected && !isUnselectDisabled ? others : [...others, id];
  };
  const press = ({ id, data }: MenuItemPress<Item>) => {
    const allSelected = selectionAfter(id);
    const status = !isSelectable || allSelected.includes(id);
    onSelect?.({ allSelected, selected: id, status, id, data });
    onClick?.({ id, data });
  };

  const convert = query?.adjustQueryItemData ?? defaultConverter;
  const shared = { ...mark, convert, selectedIds, isAllSelected, isSelectable, onItemClick: press };
  const renderRows = (records: readonly Item[] = []) =>
    records.map((record, index) => <Entry key={index} {...shared} data={record} index={index} />);

  if (!query) return <View style={listStyle}>{renderRows(items)}</View>;
  const { reducerStatePath, apiQuery, extraTopComponentsData, extraBottomComponentData } = query;
  return (
    <PagedFrame query={query} style={listStyle}>
      <InfiniteScroll
        reducerStatePath={reducerStatePath}
        apiQuery={apiQuery}
        ListItemComponent={Entry<Item>}
        listItemProps={shared}
        extraTopComponent={renderRows(extraTopComponentsData)}
        extraBottomComponent={renderRows(extraBottomComponentData)}
        ListErrorComponent={ErrorDefault}
        contentContainerStyle={extraBottomComponentData && styles.withFooter}
      />
    </PagedFrame>
  );
}

type FrameProps<Item> = { query: MenuQuery<Item>; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A paged list fills its place, so a sheet that is as high as its content must be told how high that is. */
function PagedFrame<Item>({ query, style, children }: FrameProps<Item>) {
  const { reducerStatePath, extraTopComponentsData = [], extraBottomComponentData = [] } = query;
  const loaded = useAppSelector(state => getSlot(state, reducerStatePath)?.data?.length);
  const rows = extraTopComponentsData.length + (loaded ?? ROWS_WHILE_LOADING) + extraBottomComponentData.length;
  return <View style={[styles.paged, { height: rows * ITEM_HEIGHT }, style]}>{children}</View>;
}

const ROWS_WHILE_LOADING = 3;

const styles = StyleSheet.create({
  paged: { flexShrink: 1 },
  withFooter: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM + ITEM_HEIGHT },
});
