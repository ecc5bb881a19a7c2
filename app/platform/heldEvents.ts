/** Events that come before anyone listens wait for the first listener: a push or a link may be what starts the app. */
export function createHeldEvents<Event>() {
  const listeners = new Set<(event: Event) => void>();
  let held: Event[] = [];

  return {
    emit(event: Event) {
      if (listeners.size === 0) held.push(event);
      else for (const listener of [...listeners]) listener(event);
    },
    listen(listener: (event: Event) => void): () => void {
      listeners.add(listener);
      const waiting = held;
      held = [];
      waiting.forEach(listener);
      return () => void listeners.delete(listener);
    },
  };
}
