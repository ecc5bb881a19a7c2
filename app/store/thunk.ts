import type { ThunkAction, ThunkDispatch } from 'redux-thunk';

import type { StoreAction } from './actionTypes';
import type { RequestTable } from './requests/requestTable';
import type { StoreState } from './state';

/** What every asynchronous action receives besides dispatch and getState. */
export type StoreDependencies = {
  now: () => number;
  apiCommands: RequestTable;
  apiQueries: RequestTable;
  servicesQueries: RequestTable;
};

/** An asynchronous action; dispatching it gives its result. */
export type AppThunk<Result = void> = ThunkAction<Result, StoreState, StoreDependencies, StoreAction>;

export type AppDispatch = ThunkDispatch<StoreState, StoreDependencies, StoreAction>;
