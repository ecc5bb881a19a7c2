import { isAxiosError } from 'axios';

import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { handleNormalizedData } from '../normalisation/handleNormalizedData';
import type { SchemaKey } from '../normalisation/schemas';
import { shuffleArray } from '../normalisation/shuffleArray';
import { SignedOutError, watchMember } from '../session';
import type { SlotPath } from '../slots/paths';
import { isAwaited } from '../slots/querySlots';
import type { StoreState } from '../state';
import type { AppDispatch, AppThunk } from '../thunk';
import type { QueryAnswers } from './answers';
import type { ApiQueries } from './apiQueries';
import { removeDuplicatePinnedPosts } from './pinnedPosts';
import { readUpToDate } from './readUpToDate';
import { sendRequest, type RequestTable } from './requestTable';
import type { ApiResponse } from './response';
import type { ServicesQueries } from './servicesQueries';

type ParamsOf<Operation> = Operation extends (params: infer Params) => unknown ? Params : never;

/** Names one query of a catalogue: where it stands there, and its parameters. */
type Descriptor<Queries, Domain extends keyof Queries, Key extends keyof Queries[Domain]> = {
  domain: Domain;
  key: Key;
} & (object extends ParamsOf<Queries[Domain][Key]>
  ? { params?: ParamsOf<Queries[Domain][Key]> }
  : { params: ParamsOf<Queries[Domain][Key]> });

type AnyDescriptor<Queries> = {
  [Domain in keyof Queries]: {
    [Key in keyof Queries[Domain]]: Descriptor<Queries, Domain, Key>;
  }[keyof Queries[Domain]];
}[keyof Queries];

/** Any query of the main API, for whoever passes one on. */
export type QueryDescriptor = AnyDescriptor<ApiQueries>;

export type QueryAnswer<Domain, Key> = `${Domain & string}.${Key & string}` extends infer Name extends
  keyof QueryAnswers
  ? QueryAnswers[Name]
  : unknown;

export type QueryOptions = {
  /** The slot's old data goes when the request starts. */
  resetData?: boolean;
  /** The slot tells of the answer alone, neither of the request nor of its failure. */
  isQuiet?: boolean;
  /** Changes the answer's data first of all. */
  responseMutator?: (data: never) => unknown;
  /** Random order, unless `intersect` is set. */
  shuffle?: boolean;
  intersect?: boolean;
  removeDuplicatePinnedPosts?: boolean;
};

type Request<Query> = {
  query: Query;
  /** Where the answer's slot is kept. Without it the caller uses the answer. */
  reducerStatePath?: SlotPath;
  normalizedSchema?: SchemaKey;
  options?: QueryOptions;
  /** Breaks the request off. */
  signal?: AbortSignal;
};

type Named = { domain: string; key: string; params?: unknown };

type Engine = Request<Named> & {
  dispatch: AppDispatch;
  getState: () => StoreState;
  table: RequestTable;
  /** The beginning of the types of the three actions. */
  family: 'API_QUERY' | 'SERVICES_QUERY';
  report: (query: unknown, responseMessage: string, responseObject: unknown) => void;
};

function reshape(data: never, options: QueryOptions, hiddenPinnedItems: readonly string[]): unknown {
  const answered: unknown = options.responseMutator ? options.responseMutator(data) : data;
  if (!Array.isArray(answered)) return answered;
  const ordered = options.shuffle && !options.intersect ? shuffleArray(answered) : answered;
  return options.removeDuplicatePinnedPosts ? removeDuplicatePinnedPosts(ordered, hiddenPinnedItems) : ordered;
}

/** What tells a read that must know of the member's steps; with the member's id, where it lists what they have. */
export function getAsked(table: RequestTable, { domain, key, params }: Partial<Named>, { auth }: StoreState) {
  // As for the request itself, the types have matched the parameters with the name.
  const isOwn = table[domain ?? '']?.[key ?? '']?.isOwn?.((params ?? {}) as never);
  return [params, isOwn && auth.user?.id];
}

/**
 * What the reads of both APIs have in common. Resolves with the HTTP response, its records whole also when the slot
 * holds only their ids. An answer that came too late for its slot changes nothing in the store.
 */
export async function queryData({ dispatch, getState, table, family, report, ...request }: Engine) {
  const { query, reducerStatePath, normalizedSchema } = request;
  const options = { resetData: true, ...request.options };
  const hasSignedOut = watchMember(getState);
  const isTooLate = () => (reducerStatePath ? !isAwaited(getState(), reducerStatePath, query) : false);

  if (!options.isQuiet) dispatch({ type: `${family}_REQUEST`, payload: { reducerStatePath, query, options } });
  try {
    const ask = () => sendRequest(table, query.domain, query.key, query.params, request.signal);
    const asked = getAsked(table, query, getState());
    const response = await dispatch(readUpToDate(asked, ask, ({ data }) => data));
    if (hasSignedOut()) throw new SignedOutError();

    const data = reshape(response.data.data, options, getState().auth.hiddenPinnedItems);
    if (!isTooLate()) {
      const stored = handleNormalizedData({ data, normalizedSchema, dispatch });
      const { totalCount } = response.data;
      dispatch({ type: `${family}_SUCCESS`, payload: { reducerStatePath, query, data: stored, totalCount, options } });
    }
    return { ...response, data: { ...response.data, data } };
  } catch (err) {
    if (hasSignedOut()) throw new SignedOutError();
    if (!options.isQuiet && !isTooLate())
      dispatch({ type: `${family}_FAILURE`, payload: { reducerStatePath, query, err } });
    if (!request.signal?.aborted) report(query, String(err), isAxiosError(err) ? err.response : undefined);
    throw err;
  }
}

/** A read of the main API. */
export function apiQuery<Domain extends keyof ApiQueries, Key extends keyof ApiQueries[Domain]>(
  request: Request<Descriptor<ApiQueries, Domain, Key>>,
): AppThunk<Promise<ApiResponse<QueryAnswer<Domain, Key>>>>;
export function apiQuery(request: Request<QueryDescriptor>): AppThunk<Promise<ApiResponse>>;
export function apiQuery(request: Request<Named>): AppThunk<Promise<ApiResponse>> {
  return (dispatch, getState, { apiQueries: table }) =>
    queryData({ ...request, dispatch, getState, table, family: 'API_QUERY', report: ErrorsLogger.apiQueryError });
}

/** A read of the services API. */
export function servicesQuery<Domain extends keyof ServicesQueries, Key extends keyof ServicesQueries[Domain]>(
  request: Request<Descriptor<ServicesQueries, Domain, Key>>,
): AppThunk<Promise<ApiResponse<QueryAnswer<Domain, Key>>>>;
export function servicesQuery(request: Request<Named>): AppThunk<Promise<ApiResponse>> {
  return (dispatch, getState, { servicesQueries: table }) =>
    queryData({
      ...request,
      dispatch,
      getState,
      table,
      family: 'SERVICES_QUERY',
      report: ErrorsLogger.servicesQueryError,
    });
}
