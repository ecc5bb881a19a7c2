import { produce, setAutoFreeze, type Draft } from 'immer';

import type { ActionPayloads, ActionType, StoreAction } from './actionTypes';

// Frozen records catch a reducer's neighbours changing them; members shouldn't wait for that.
setAutoFreeze(__DEV__);

/** Each changes the draft it is given, or answers a new state. */
export type Handlers<State> = {
  [Type in ActionType]?: (state: Draft<State>, payload: ActionPayloads[Type]) => Draft<State> | void;
};

/** A reducer from a table of action types; an action that the table doesn't name leaves the state as it is. */
export function createReducer<State>(initialState: State, handlers: Handlers<State>) {
  function reduce<Type extends ActionType>(state: State, type: Type, payload: ActionPayloads[Type]): State {
    const handler = handlers[type];
    return handler ? produce(state, draft => handler(draft, payload)) : state;
  }

  return (state: State = initialState, { type, payload }: StoreAction) => reduce(state, type, payload);
}
