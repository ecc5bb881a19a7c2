import { useEffect, useState } from 'react';

import { slotPath } from '@/store/slots/paths';

const taken = new Set<number>();

function findFree(place = 0): number {
  return taken.has(place) ? findFree(place + 1) : place;
}

/**
 * Where the store keeps the list of a board. Boards open over each other, and each has a place of its own: the list
 * below stays as long as it was, and the member finds the way back into it.
 */
export function useBoardPlace() {
  const [place] = useState(() => findFree());
  useEffect(() => {
    taken.add(place);
    return () => void taken.delete(place);
  }, [place]);
  return slotPath('results', String(place));
}
