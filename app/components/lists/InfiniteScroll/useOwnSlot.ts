import { shallowEqual } from 'react-redux';

import { isEqual, pick } from '@/core/collections';
import { getFirstPageQuery, type PagedList } from '@/store/actions/pagedListActions';
import { useAppSelector } from '@/store/hooks';
import { getSlot } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

/** What a list is drawn from; the request for a next page changes none of it. */
const drawn = ['data', 'totalCount', 'hasMore', 'isFetchingTop', 'topQuery'] as const;

export type DrawnSlot = Pick<InfiniteScrollSlot<unknown>, (typeof drawn)[number]>;

const nothing: DrawnSlot = {};

/** What the store keeps for a list. Entries that another query has left at its place aren't this list's. */
export function useOwnSlot(list: PagedList): DrawnSlot {
  const slot: DrawnSlot = useAppSelector(
    state => pick(getSlot(state, list.reducerStatePath) ?? nothing, drawn),
    shallowEqual,
  );
  const isOwn = slot.topQuery === undefined || isEqual(slot.topQuery, getFirstPageQuery(list));
  return isOwn ? slot : nothing;
}
