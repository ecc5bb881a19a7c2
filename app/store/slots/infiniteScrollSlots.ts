import type { StoreAction } from '../actionTypes';
import type { StoreState } from '../state';

export function infiniteScrollReducer(state: StoreState, _action: StoreAction): StoreState {
  return state;
}
