
import { clone, get, isObject, setWith } from '@/core/collections';

import type { ActionType, StoreAction } from '../actionTypes';
import type { StoreState } from '../state';

/** What an action changes in the slot at its path; nothing when it came too late for it. */
type Handler<Slot> = (slot: Slot, payload: never) => Partial<Slot> | undefined;

/**
 * A reducer of the whole state that changes the slot at the path which the action carries. Parts of the state beside
 * the path stay the same objects, and an action of another type costs one look-up.
 */
export function createSlotReducer<Slot extends object>(handlers: Partial<Record<ActionType, Handler<Partial<Slot>>>>) {
  return (state: StoreState, { type, payload }: StoreAction): StoreState => {
    const path: unknown = handlers[type] && get(payload, 'reducerStatePath');
    if (typeof path !== 'string' || !path) return state;
    const slot = get(state, path) ?? {};
    const change = handlers[type]?.(slot, payload as never);
    if (!change) return state;
    return setWith(clone(state), path, { ...slot, ...change }, node => (isObject(node) ? clone(node) : {}));
  };
}
