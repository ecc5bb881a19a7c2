import type { Ref } from 'react';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import type { ListItemRecord, ListRecord } from '@/core/records/community';
import { itemsSortTypes } from '@/core/vocabulary/lists';
import { slotPath } from '@/store/slots/paths';

import { ListPollItem } from './ListPollItem';

type RowProps = { data: ListItemRecord; index: number; list: ListRecord };

type Props = Pick<
  InfiniteScrollProps<RowProps>,
  'ListHeaderComponent' | 'ListFooterComponent' | 'ListLoadingComponent' | 'ListEmptyComponent' | 'onScroll'
> & {
  ref?: Ref<InfiniteScrollRef>;
  list: ListRecord;
};

/** The most voted first. */
export const getPollQuery = (listId: string) =>
  ({ domain: 'lists', key: 'getListItems', params: { perPage: 20, listId, sortBy: itemsSortTypes.VOTERS } }) as const;

/** The answers of a poll on its list's screen, which loads them itself. */
export const PollItems = ({ list, ...scroll }: Props) => (
  <InfiniteScroll
    {...scroll}
    disableInitialFetch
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
  <ListPollItem animateEnter item={item} list={list} isLast={index + 1 === list.totalItems} />
);
