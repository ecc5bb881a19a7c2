import { get } from '@/core/collections';

import type { ActionPayloads, ActionType, StoreAction } from '../actionTypes';
import type { StoreState } from '../state';
import { getSlot, setSlot } from './paths';

/** What an action changes in the slot at its path; nothing when it came too late for it. */
type Handlers<Slot> = {
  [Type in ActionType]?: (slot: Partial<Slot>, payload: ActionPayloads[Type]) => Partial<Slot> | undefined;
};

/**
 * A reducer of the whole state that changes the slot at the path which the action carries. Parts of the state beside
 * the path stay the same objects, and an action of another type costs one look-up.
 */
export function createSlotReducer<Slot extends object>(handlers: Handlers<Slot>) {
  function reduce<Type extends ActionType>(state: StoreState, type: Type, payload: ActionPayloads[Type]): StoreState {
    const handler = handlers[type];
    const path: unknown = handler && get(payload, 'reducerStatePath');
    if (!handler || typeof path !== 'string' || !path) return state;
    const slot = getSlot(state, path) ?? {};
    const change = handler(slot, payload);
    return change ? setSlot(state, path, { ...slot, ...change }) : state;
  }

  return (state: StoreState, { type, payload }: StoreAction) => reduce(state, type, payload);
}
