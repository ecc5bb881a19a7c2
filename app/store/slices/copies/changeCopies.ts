import { storedValue } from './storedValue';

/**
 * Changes the elements of a loaded list that are copies of the record in question; a list that isn't loaded has none.
 * Looks at the list as it is stored, so that only what changes is copied.
 */
export function changeCopies<Element>(
  list: Element[] | null | undefined,
  isCopy: (element: Element) => boolean,
  change: (copy: Element) => void,
) {
  if (!Array.isArray(list)) return;
  storedValue(list).forEach((element, index) => {
    const copy = isCopy(element) ? list[index] : undefined;
    if (copy !== undefined) change(copy);
  });
}
