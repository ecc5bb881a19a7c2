import { isPlainObject } from '@/core/collections';

import { changeCopies } from './changeCopies';
import { copiesIn, hasCopy } from './copiesIn';
import { storedValue } from './storedValue';

/** A result slot, or a level above slots, which is known by having no `data` of its own. */
export type Slots = { data?: unknown; [key: string]: unknown };

const isSlots = (value: unknown): value is Slots => isPlainObject(value);

const holdCopy = (slots: unknown, id: string): boolean => {
  if (!isSlots(slots)) return false;
  if (slots.data === undefined) return Object.values(slots).some(below => holdCopy(below, id));
  return Array.isArray(slots.data) && slots.data.some(element => hasCopy(element, id));
};

/** Changes every copy of a record in the lists of a slot, or of all slots below a record. */
export function changeInSlots<Kind>(slots: Slots, id: string, change: (copy: Kind) => void) {
  if (Array.isArray(slots.data)) {
    changeCopies(
      slots.data,
      element => hasCopy(element, id),
      element => copiesIn<Kind>(element, id).forEach(change),
    );
  }
  if (slots.data !== undefined) return;
  for (const [key, below] of Object.entries(storedValue(slots))) {
    const draft = holdCopy(below, id) ? slots[key] : undefined;
    if (isSlots(draft)) changeInSlots(draft, id, change);
  }
}
