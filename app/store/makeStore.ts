import { composeWithDevTools } from '@redux-devtools/extension';
import { applyMiddleware, legacy_createStore as createStore, type StoreEnhancer } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import type { StoreAction } from './actionTypes';
import { catchErrorsMiddleware } from './catchErrorsMiddleware';
import { createDependencies } from './dependencies';
import { notifyOnChange } from './notifyOnChange';
import type { AppStore } from './publishedStore';
import { rootReducer } from './rootReducer';
import type { StoreState } from './state';
import type { AppDispatch, StoreDependencies } from './thunk';

type Options = { initialState?: StoreState; dependencies?: StoreDependencies };

/** Tests start from a state of their own, or with requests of their own. */
export function makeStore({ initialState, dependencies = createDependencies() }: Options = {}): AppStore {
  const middleware: StoreEnhancer<{ dispatch: AppDispatch }> = applyMiddleware(
    withExtraArgument<StoreState, StoreAction, StoreDependencies>(dependencies),
    catchErrorsMiddleware,
  );
  return createStore(rootReducer, initialState, composeWithDevTools(notifyOnChange, middleware));
}
