import { useEffect, type RefObject } from 'react';

type Strip = { getScrollableNode?: () => unknown };

const passOn = (event: WheelEvent) => {
  if (Math.abs(event.deltaY) > Math.abs(event.deltaX)) event.stopPropagation();
};

/** A strip that begins on the right takes every turn of a mouse wheel for itself. Up and down belong to the page. */
export function useWheelForPage(strip: RefObject<Strip | null>, isTurned: boolean) {
  useEffect(() => {
    const node = isTurned && strip.current?.getScrollableNode?.();
    if (!(node instanceof HTMLElement)) return;
    node.addEventListener('wheel', passOn, { capture: true });
    return () => node.removeEventListener('wheel', passOn, { capture: true });
  }, [strip, isTurned]);
}
