import { useEffect, useEffectEvent } from 'react';

/** Fills in what a type can't do without, once its fields show. */
export function useOpening(fill: () => void) {
  const begin = useEffectEvent(fill);
  useEffect(() => begin(), []);
}
