import { intersectList, isEqual } from '@/core/collections';

import { createSlotReducer } from './createSlotReducer';
import type { InfiniteScrollSlot } from './types';

type PageParams = { page: number; perPage: number };

/** The answer's envelope; its list may hold ids in place of records. */
type Envelope = { data: unknown[]; totalCount?: number; hasMore?: boolean; v?: string };

type Asked = { query: { params: PageParams } };
type Answered = Asked & { data: Envelope };
type Failed = Asked & { err: unknown };

/** The server's own word counts before what its total tells. */
export const hasMore = (envelope: Pick<Envelope, 'hasMore' | 'totalCount'>, { page, perPage }: PageParams) =>
  envelope.hasMore ?? (envelope.totalCount ?? 0) > page * perPage;

const emptied = { data: null, hasMore: false };
const noNextPage = { isFetchingBottom: false, bottomQuery: undefined };

/**
 * Keeps the paged lists. A list takes only the answers it waits for: a new first page ends the waiting for a next page
 * of the old list, and a list that was emptied with the store waits for nothing. Asked for something else, as by
 * another filter, it forgets what it had.
 */
export const infiniteScrollReducer = createSlotReducer<InfiniteScrollSlot<unknown>>({
  'INFINITY_SCROLL/RESET': () => emptied,

  'INFINITY_SCROLL/FETCH_TOP_REQUEST': ({ topQuery }, { query }: Asked) => ({
    ...(topQuery !== undefined && !isEqual(topQuery, query) && emptied),
    ...noNextPage,
    isFetchingTop: true,
    topQuery: query,
  }),
  'INFINITY_SCROLL/FETCH_TOP_SUCCESS': ({ topQuery }, { query, data: envelope }: Answered) =>
    isEqual(topQuery, query)
      ? {
          ...noNextPage,
          isFetchingTop: false,
          page: query.params.page,
          data: envelope.data,
          totalCount: envelope.totalCount,
          v: envelope.v,
          hasMore: hasMore(envelope, query.params),
        }
      : undefined,
  'INFINITY_SCROLL/FETCH_TOP_FAILURE': ({ topQuery }, { query, err }: Failed) =>
    isEqual(topQuery, query) ? { isFetchingTop: false, fetchingTopErr: err } : undefined,

  'INFINITY_SCROLL/FETCH_BOTTOM_REQUEST': (_slot, { query }: Asked) => ({ isFetchingBottom: true, bottomQuery: query }),
  'INFINITY_SCROLL/FETCH_BOTTOM_SUCCESS': ({ bottomQuery, data }, { query, data: envelope }: Answered) =>
    isEqual(bottomQuery, query)
      ? {
          isFetchingBottom: false,
          page: query.params.page,
          data: intersectList(data, envelope.data),
          v: envelope.v,
          hasMore: hasMore(envelope, query.params),
        }
      : undefined,
  'INFINITY_SCROLL/FETCH_BOTTOM_FAILURE': ({ bottomQuery }, { query, err }: Failed) =>
    isEqual(bottomQuery, query) ? { isFetchingBottom: false, fetchingBottomErr: err } : undefined,
});
