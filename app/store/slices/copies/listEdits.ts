import { without } from '@/core/collections';

import { storedValue } from './storedValue';

type Slot<Element> = { data?: Element[] | null };

/** Puts an id at the head of a loaded list; it stands there once, also when the list was loaded with it meanwhile. */
export function insertFirst(slot: Slot<string> | undefined, id: string) {
  if (slot?.data) slot.data = [id, ...without(storedValue(slot.data), id)];
}

/** Takes the first element that is the record of this id, or the bare id, out of a loaded list. */
export function removeFirst<Element extends string | { id?: unknown }>(slot: Slot<Element> | undefined, id: string) {
  if (!slot?.data) return;
  const elements = storedValue(slot.data);
  const index = elements.findIndex(element => (typeof element === 'string' ? element : element.id) === id);
  if (index >= 0) slot.data = elements.filter((_, position) => position !== index);
}
