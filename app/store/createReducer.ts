import { produce, setAutoFreeze, type Draft } from 'immer';

import type { ActionType } from './actionTypes';

// Frozen records catch a reducer's neighbours changing them; members shouldn't wait for that.
setAutoFreeze(__DEV__);

/** Changes the draft it is given, or answers a new state. Each handler names the payload that its action carries. */
type Handler<State> = (state: Draft<State>, payload: never) => Draft<State> | void;

/** A reducer from a table of action types; an action that the table doesn't name leaves the state as it is. */
export function createReducer<State>(initialState: State, handlers: Partial<Record<ActionType, Handler<State>>>) {
  const handlerOf = new Map(Object.entries(handlers));

  return (state: State = initialState, action: { type: string; payload?: unknown }): State => {
    const handler = handlerOf.get(action.type);
    return handler ? produce(state, draft => handler(draft, action.payload as never)) : state;
  };
}
