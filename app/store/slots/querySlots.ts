import { get, isEqual } from '@/core/collections';

import type { ActionPayloads } from '../actionTypes';
import type { StoreState } from '../state';
import { createSlotReducer } from './createSlotReducer';
import { getSlot } from './paths';
import type { QuerySlot } from './types';

const start = (_slot: unknown, { query, options }: ActionPayloads['API_QUERY_REQUEST']) => ({
  query,
  loading: true,
  loaded: false,
  ...(options.resetData && { data: null }),
});

const succeed = (_slot: unknown, { data, totalCount }: ActionPayloads['API_QUERY_SUCCESS']) => ({
  loading: false,
  loaded: true,
  data,
  totalCount,
});

const fail = (_slot: unknown, { err }: ActionPayloads['API_QUERY_FAILURE']) => ({ loading: false, loaded: false, err });

/** Keeps the result of each query that named a path. */
export const queryStateReducer = createSlotReducer<QuerySlot>({
  API_QUERY_REQUEST: start,
  API_QUERY_SUCCESS: succeed,
  API_QUERY_FAILURE: fail,
  SERVICES_QUERY_REQUEST: start,
  SERVICES_QUERY_SUCCESS: succeed,
  SERVICES_QUERY_FAILURE: fail,
});

/** Whether the slot at a path still waits for this query: not after a newer one, nor after the store was emptied. */
export const isAwaited = (state: StoreState, reducerStatePath: string, query: unknown) =>
  isEqual(get(getSlot(state, reducerStatePath), 'query'), query);
