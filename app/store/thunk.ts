import type { ThunkAction, ThunkDispatch } from 'redux-thunk';

import type { StoreAction } from './actionTypes';
import type { StoreDependencies } from './dependencies';
import type { StoreState } from './state';

/** An asynchronous action; dispatching it gives its result. */
export type AppThunk<Result = void> = ThunkAction<Result, StoreState, StoreDependencies, StoreAction>;

export type AppDispatch = ThunkDispatch<StoreState, StoreDependencies, StoreAction>;
