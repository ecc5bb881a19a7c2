import type { StoreEnhancer } from 'redux';

/**
 * Subscribers hear of changes, not of every action: what a request reports on its way often changes nothing, and every
 * component on the phone's many screens would look whether it concerns it.
 */
export const notifyOnChange: StoreEnhancer = createStore => (reducer, initialState) => {
  const store = createStore(reducer, initialState);
  const subscribe = (listener: () => void) => {
    let heard = store.getState();
    return store.subscribe(() => {
      const state = store.getState();
      if (state === heard) return;
      heard = state;
      listener();
    });
  };
  return { ...store, subscribe };
};
