import { intersectList, isEqual } from '@/core/collections';

import { createSlotReducer } from './createSlotReducer';
import { emptied } from './emptied';
import type { InfiniteScrollSlot } from './types';

type Envelope = { totalCount?: number; hasMore?: boolean };

/** The server's own word counts before what its total tells. */
export const hasMore = (envelope: Envelope, { page, perPage }: { page: number; perPage: number }) =>
  envelope.hasMore ?? (envelope.totalCount ?? 0) > page * perPage;

const noNextPage = { isFetchingBottom: false, bottomQuery: undefined };

/**
 * Keeps the paged lists. A list takes only the answers it waits for: a new first page ends the waiting for a next page
 * of the old list, and a list that was emptied with the store waits for nothing. Asked for something else, as by
 * another filter, it forgets what it had.
 */
export const infiniteScrollReducer = createSlotReducer<InfiniteScrollSlot<unknown>>({
  'INFINITY_SCROLL/RESET': () => emptied,

  'INFINITY_SCROLL/FETCH_TOP_REQUEST': ({ topQuery }, { query }) => ({
    ...(topQuery !== undefined && !isEqual(topQuery, query) && emptied),
    ...noNextPage,
    isFetchingTop: true,
    topQuery: query,
  }),
  'INFINITY_SCROLL/FETCH_TOP_SUCCESS': ({ topQuery }, { query, data: envelope }) =>
    isEqual(topQuery, query)
      ? {
          ...noNextPage,
          isFetchingTop: false,
          page: query.params.page,
          data: envelope.data,
          totalCount: envelope.totalCount,
          pinnedOnTop: envelope.pinnedOnTop,
          v: envelope.v,
          hasMore: hasMore(envelope, query.params),
        }
      : undefined,
  'INFINITY_SCROLL/FETCH_TOP_FAILURE': ({ topQuery }, { query, err }) =>
    isEqual(topQuery, query) ? { isFetchingTop: false, fetchingTopErr: err } : undefined,

  'INFINITY_SCROLL/FETCH_BOTTOM_REQUEST': (_slot, { query }) => ({ isFetchingBottom: true, bottomQuery: query }),
  'INFINITY_SCROLL/FETCH_BOTTOM_SUCCESS': ({ bottomQuery, data, pinnedOnTop }, { query, data: envelope }) =>
    isEqual(bottomQuery, query)
      ? {
          isFetchingBottom: false,
          page: query.params.page,
          data: intersectList(data, envelope.data),
          pinnedOnTop: intersectList(pinnedOnTop, envelope.pinnedOnTop),
          v: envelope.v,
          hasMore: hasMore(envelope, query.params),
        }
      : undefined,
  'INFINITY_SCROLL/FETCH_BOTTOM_FAILURE': ({ bottomQuery }, { query, err }) =>
    isEqual(bottomQuery, query) ? { isFetchingBottom: false, fetchingBottomErr: err } : undefined,
});
