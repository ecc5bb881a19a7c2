import type { Focus } from './types';

const focusable = 'input, textarea, button, a[href], [tabindex="0"]';

export const focus: Focus = {
  notePress: () => {}, // a browser knows
  remember: () => {
    const place = document.activeElement;
    return () => {
      const isLost = document.activeElement === null || document.activeElement === document.body;
      if (isLost && place instanceof HTMLElement) place.focus({ preventScroll: true });
    };
  },
  enter: view => {
    // A view of the browser is an element.
    const element: unknown = view;
    if (!(element instanceof HTMLElement) || element.contains(document.activeElement)) return;
    element.querySelector<HTMLElement>(focusable)?.focus({ preventScroll: true });
  },
};
