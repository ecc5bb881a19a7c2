import { isEqual } from '@/core/collections';
import { getFirstPageQuery, type PagedList } from '@/store/actions/pagedListActions';
import { useAppSelector } from '@/store/hooks';
import { getSlot } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

const nothing: InfiniteScrollSlot<unknown> = {};

/** What the store keeps for a list. Entries that another query has left at its place aren't this list's. */
export function useOwnSlot(list: PagedList) {
  const slot = useAppSelector(state => getSlot(state, list.reducerStatePath)) ?? nothing;
  const isOwn = slot.topQuery === undefined || isEqual(slot.topQuery, getFirstPageQuery(list));
  return isOwn ? slot : nothing;
}
