import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import type { ListItemRecord, ListRecord } from '@/core/records/community';
import { itemsSortTypes } from '@/core/vocabulary/lists';
import { slotPath } from '@/store/slots/paths';

import { ListPollItem } from './ListPollItem';

type RowProps = { data: ListItemRecord; index: number; list: ListRecord };

type Props = Pick<
  InfiniteScrollProps<RowProps>,
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListLoadingComponent'
  | 'ListEmptyComponent'
  | 'ListErrorComponent'
  | 'contentContainerStyle'
  | 'disableInitialFetch'
  | 'onUpdate'
  | 'onScroll'
> & {
  ref?: Ref<InfiniteScrollRef>;
  list: ListRecord;
};

/** The most voted first. */
export const getPollQuery = (listId: string) =>
  ({ domain: 'lists', key: 'getListItems', params: { perPage: 20, listId, sortBy: itemsSortTypes.VOTERS } }) as const;

/** The answers of a poll on its list's screen. */
export const PollItems = ({ list, ...scroll }: Props) => (
  <InfiniteScroll
    {...scroll}
    disableFetchBottom
    showRefreshingSpinner={false}
    reducerStatePath={slotPath('lists', 'byId', list.id, 'items')}
    apiQuery={getPollQuery(list.id)}
    ListItemComponent={PollRow}
    listItemProps={{ list }}
    testID="listPollItemScrollList"
  />
);

const PollRow = ({ data: item, index, list }: RowProps) => (
  <View style={[styles.row, index === 0 && styles.first]}>
    <ListPollItem animateEnter item={item} list={list} isLast={index + 1 === list.totalItems} />
  </View>
);

const styles = StyleSheet.create({ row: { marginHorizontal: 15 }, first: { marginTop: 15 } });
