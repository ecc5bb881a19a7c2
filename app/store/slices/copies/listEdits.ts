import { get, isPlainObject } from '@/core/collections';
import type { ItemEntry } from '@/core/records/common';

import { storedValue } from './storedValue';

type Slot<Element> = { data?: Element[] | null; totalCount?: number };

/** Where it is known how many there are, the number follows. */
function replaceElements<Element>(slot: Slot<Element>, elements: Element[]) {
  if (slot.totalCount !== undefined) slot.totalCount += elements.length - (slot.data?.length ?? 0);
  slot.data = elements;
}

type Listed = string | { id?: unknown; entityId?: unknown };

const isListedAs = (element: Listed, id: string) =>
  typeof element === 'string' ? element === id : element.id === id || element.entityId === id;

const isList = (node: unknown): node is Slot<Listed> => Array.isArray(get(node, 'data'));

/** Puts something at the head of a loaded list; it stands there once, also when the list was loaded with it meanwhile. */
export function insertFirst<Element extends string | ItemEntry>(slot: Slot<Element> | undefined, element: Element) {
  removeFirst(slot, typeof element === 'string' ? element : element.entityId);
  if (slot?.data) replaceElements(slot, [element, ...storedValue(slot.data)]);
}

/** Takes the first element of this id out of a loaded list: a bare id, a record, or the entry of a mixed list. */
export function removeFirst<Element extends Listed>(slot: Slot<Element> | undefined, id: string) {
  if (!slot?.data) return;
  const elements = storedValue(slot.data);
  const index = elements.findIndex(element => isListedAs(element, id));
  if (index < 0) return;
  replaceElements(
    slot,
    elements.filter((_, position) => position !== index),
  );
}

/** Does so in all lists below a record. */
export function removeFromLists(node: unknown, id: string) {
  if (!isPlainObject(node)) return;
  if (isList(node)) removeFirst(node, id);
  else Object.values(Object(node)).forEach(below => removeFromLists(below, id));
}

export const insertAt = <Element>(elements: readonly Element[], place: number, element: Element) => [
  ...elements.slice(0, place),
  element,
  ...elements.slice(place),
];

/** Returns an element to the place in a loaded list from which it was taken. */
export function putBack<Element>(slot: Slot<Element>, place: number, element: Element) {
  if (slot.data) replaceElements(slot, insertAt(storedValue(slot.data), place, element));
}
