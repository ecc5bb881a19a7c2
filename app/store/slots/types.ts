/** The result of one read, kept at the path that its caller named. */
export type QuerySlot<Data = unknown> = {
  loading: boolean;
  /** The last request succeeded. */
  loaded: boolean;
  /** Ids when the answer was normalised, else the answer itself. */
  data?: Data | null;
  totalCount?: number;
  /** Of the last failure; a later success leaves it. */
  err?: unknown;
  /** What was last asked for here; an answer to anything else comes too late. */
  query?: unknown;
};

/** A paged list. A reader takes an absent slot or field as: nothing there, not fetching, no more pages. */
export type InfiniteScrollSlot<Element = string> = {
  /** Null after a reset. */
  data?: Element[] | null;
  /** The last page in `data`, from 1. */
  page?: number;
  isFetchingTop?: boolean;
  isFetchingBottom?: boolean;
  fetchingTopErr?: unknown;
  fetchingBottomErr?: unknown;
  totalCount?: number;
  /** Ids of the posts that this feed has at its top because they are pinned there. */
  pinnedOnTop?: string[];
  /** Sent with the next page's request. */
  v?: string;
  hasMore?: boolean;
  /** The first page and the next page that the list waits for. */
  topQuery?: unknown;
  bottomQuery?: unknown;
};
