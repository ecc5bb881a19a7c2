import { useEffect, useRef } from 'react';

/** Whether a screen still stands, for what it does after an answer: whoever has left meanwhile is led nowhere. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return isOpen;
}
