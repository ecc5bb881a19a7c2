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

export type AppDispatch = {
  <Result>(action: AppThunk<Result>): Result;
  (action: StoreAction): StoreAction;
  <Result>(action: StoreAction | AppThunk<Result>): StoreAction | Result;
};

/** An asynchronous action; dispatching it gives its result. */
export type AppThunk<Result = void> = (
  dispatch: AppDispatch,
  getState: () => StoreState,
  dependencies: StoreDependencies,
) => Result;
