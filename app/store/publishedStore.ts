import type { Store } from 'redux';

import type { StoreAction } from './actionTypes';
import type { StoreState } from './state';
import type { AppDispatch } from './thunk';

export type AppStore = Store<StoreState, StoreAction> & { dispatch: AppDispatch };

let published: AppStore | undefined;

/** The app root publishes its one store here, for code outside the screen tree. */
export function publishStore(store: AppStore) {
  published = store;
}

export function getStore(): AppStore {
  if (!published) throw new Error('The store is read before the app root has published it.');
  return published;
}
