import { useEffect } from 'react';

const held = new Set<object>();

/** While it holds, a return after a long absence leaves the member where they are. */
export function useUnsavedWork(isThere: boolean) {
  useEffect(() => {
    if (!isThere) return undefined;
    const work = {};
    held.add(work);
    return () => void held.delete(work);
  }, [isThere]);
}

export const hasUnsavedWork = () => held.size > 0;
