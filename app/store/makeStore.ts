import { composeWithDevTools } from '@redux-devtools/extension';
import { applyMiddleware, legacy_createStore as createStore, type StoreEnhancer } from 'redux';
import { withExtraArgument, type ThunkDispatch } from 'redux-thunk';

import type { StoreAction } from './actionTypes';
import { catchErrorsMiddleware } from './catchErrorsMiddleware';
import { createDependencies, type StoreDependencies } from './dependencies';
import { rootReducer } from './rootReducer';
import type { StoreState } from './state';

type AsyncDispatch = { dispatch: ThunkDispatch<StoreState, StoreDependencies, StoreAction> };

type Options = { initialState?: StoreState; dependencies?: StoreDependencies };

/** Tests start from a state of their own, or with requests of their own. */
export function makeStore({ initialState, dependencies = createDependencies() }: Options = {}) {
  const middleware: StoreEnhancer<AsyncDispatch> = applyMiddleware(
    withExtraArgument<StoreState, StoreAction, StoreDependencies>(dependencies),
    catchErrorsMiddleware,
  );
  return createStore(rootReducer, initialState, composeWithDevTools(middleware));
}

export type AppStore = ReturnType<typeof makeStore>;
