import { useSyncExternalStore } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';

/**
 * A state that outlives its component, for each member and key: whoever comes back finds it as they left it, or as
 * something that ended meanwhile has changed it.
 */
export function createKeptState<Value>(initial: Value) {
  const values = new Map<string, Value>();
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

  return function useKeptState(name: string) {
    const key = `${useUser()?.id}/${name}`;
    const read = () => values.get(key) ?? initial;
    const change = (makeNext: (value: Value) => Value) => {
      const next = makeNext(read());
      if (next === initial) values.delete(key);
      else values.set(key, next);
      listeners.forEach(listener => listener());
    };
    return [useSyncExternalStore(subscribe, read, read), change] as const;
  };
}
