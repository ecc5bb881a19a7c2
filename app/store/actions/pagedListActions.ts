import { isEqual } from '@/core/collections';
import { apiDefaults } from '@/core/tokens/apiDefaults';

import type { ActionPayloads } from '../actionTypes';
import { handleNormalizedData } from '../normalisation/handleNormalizedData';
import type { SchemaKey } from '../normalisation/schemas';
import { apiQuery, getAsked, type QueryDescriptor, type QueryOptions } from '../requests/apiQuery';
import { getPinnedOnTop } from '../requests/pinnedPosts';
import { readUpToDate } from '../requests/readUpToDate';
import type { ResponseEnvelope } from '../requests/response';
import { getSlot, type SlotPath } from '../slots/paths';
import type { InfiniteScrollSlot } from '../slots/types';
import type { AppThunk } from '../thunk';

const { startPage, perPage } = apiDefaults.pagination;

type PageParams = { page: number; perPage: number; v?: string; [name: string]: unknown };

/** Reads a page elsewhere than at the main API. */
export type CustomFetchAction = (params: PageParams) => Promise<{ data?: ResponseEnvelope<unknown> }>;

/** The query's own `perPage` counts, its `page` doesn't. */
type Source =
  | { query: QueryDescriptor; customFetchAction?: undefined }
  | { query: { params?: object }; customFetchAction: CustomFetchAction };

type ListPath = SlotPath<InfiniteScrollSlot<unknown>>;

export type PagedList = Source & {
  reducerStatePath: ListPath;
  normalizedSchema?: SchemaKey;
  options?: QueryOptions;
};

type Page = Omit<ResponseEnvelope, 'data'> & { data: unknown[]; pinnedOnTop?: string[] };

const getPageParams = ({ query }: PagedList, page: Pick<PageParams, 'page' | 'v'>): PageParams => {
  const given: Record<string, unknown> = { ...query.params };
  return { ...given, perPage: Number(given.perPage ?? perPage), ...page };
};

/** What a list's slot says that it was asked for. */
export const getFirstPageQuery = (list: PagedList) => ({
  ...list.query,
  params: getPageParams(list, { page: startPage }),
});

/** Gives the page's envelope, with ids in the place of records that have tables of their own. */
const fetchPage =
  (list: PagedList, params: PageParams): AppThunk<Promise<Page>> =>
  async dispatch => {
    const { normalizedSchema, options } = list;
    const answer = list.customFetchAction
      ? await list.customFetchAction({ ...params })
      : await dispatch(apiQuery({ query: Object.assign({}, list.query, { params }), options }));
    const { data: records = [], ...envelope } = answer.data ?? {};
    const data =
      list.customFetchAction && options?.responseMutator ? options.responseMutator(records as never) : records;
    const elements = handleNormalizedData({ data, normalizedSchema, dispatch });
    const pinnedOnTop = normalizedSchema === 'FEED' ? getPinnedOnTop(data) : undefined;
    return { ...envelope, data: Array.isArray(elements) ? elements : [], pinnedOnTop };
  };

/** Empties a list, whose screen then shows it as loading. */
export const resetPagedList = (reducerStatePath: ListPath) => ({
  type: 'INFINITY_SCROLL/RESET' as const,
  payload: { reducerStatePath },
});

/**
 * Loads a list's first page in place of what the list holds. With `resetData` that goes at once. Once the list has been
 * asked for something else, neither the answer nor its failure counts.
 */
export const fetchTop =
  ({ resetData = false, ...list }: PagedList & { resetData?: boolean }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { reducerStatePath } = list;
    const query = getFirstPageQuery(list);
    if (resetData) dispatch(resetPagedList(reducerStatePath));
    dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_REQUEST', payload: { reducerStatePath, query } });
    try {
      const data = await dispatch(fetchPage(list, query.params));
      dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_SUCCESS', payload: { reducerStatePath, query, data } });
    } catch (err) {
      if (!isEqual(getSlot(getState(), reducerStatePath)?.topQuery, query)) return;
      dispatch({ type: 'INFINITY_SCROLL/FETCH_TOP_FAILURE', payload: { reducerStatePath, query, err } });
      throw err;
    }
  };

/** Appends the next page, if there is one. A failure stays in the list's slot. */
export const fetchBottom =
  (list: PagedList): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { reducerStatePath } = list;
    const slot = getSlot(getState(), reducerStatePath);
    if (!slot?.hasMore || slot.isFetchingBottom) return;
    const params = getPageParams(list, { page: (slot.page ?? startPage) + 1, v: slot.v });
    const query = { ...list.query, params };
    dispatch({ type: 'INFINITY_SCROLL/FETCH_BOTTOM_REQUEST', payload: { reducerStatePath, query } });
    try {
      const data = await dispatch(fetchPage(list, params));
      dispatch({ type: 'INFINITY_SCROLL/FETCH_BOTTOM_SUCCESS', payload: { reducerStatePath, query, data } });
    } catch (err) {
      dispatch({ type: 'INFINITY_SCROLL/FETCH_BOTTOM_FAILURE', payload: { reducerStatePath, query, err } });
    }
  };

/** With the one on its way. */
const countPages = ({ page = 0, isFetchingBottom = false }: InfiniteScrollSlot<unknown> = {}) =>
  page + Number(isFetchingBottom);

/**
 * Loads anew all that a list holds, also what comes to it meanwhile. Its pages show together, so that whoever has
 * scrolled stays where they are; a failure leaves the list as it is.
 */
export const renewPages =
  (list: PagedList): AppThunk<Promise<void>> =>
  async (dispatch, getState, { apiQueries }) => {
    const { reducerStatePath } = list;
    const first = getFirstPageQuery(list);
    const asked = getAsked(apiQueries, first, getState());
    const countHeld = () => countPages(getSlot(getState(), reducerStatePath));
    const readPages = async () => {
      const pages: ActionPayloads['INFINITY_SCROLL/FETCH_TOP_SUCCESS'][] = [];
      while (pages.length < countHeld()) {
        const v = pages.at(-1)?.data.v;
        const query = { ...first, params: { ...first.params, page: startPage + pages.length, ...(v && { v }) } };
        pages.push({ reducerStatePath, query, data: await dispatch(fetchPage(list, query.params)) });
      }
      return pages;
    };
    // A step may come between two pages.
    const pages = await (countHeld() > 1 ? dispatch(readUpToDate(asked, readPages, read => read)) : readPages());
    if (!isEqual(getSlot(getState(), reducerStatePath)?.topQuery, first)) return;
    pages.forEach((payload, index) => {
      if (index > 0) dispatch({ type: 'INFINITY_SCROLL/FETCH_BOTTOM_REQUEST', payload });
      dispatch({ type: `INFINITY_SCROLL/FETCH_${index > 0 ? 'BOTTOM' : 'TOP'}_SUCCESS`, payload });
    });
  };
