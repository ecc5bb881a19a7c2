const listeners = new Set<() => void>();

/** A link or a push has led somewhere, or to where the member is already. */
export const tellLinkArrival = () => listeners.forEach(listener => listener());

export function onLinkArrival(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
