import type { Selection } from '../mentions/mentionRanges';

/** Where a change has left the selection: the browser's own event for it comes late. */
export const selectionAfter = ({ target }: { target: unknown }): Selection | undefined =>
  target instanceof HTMLTextAreaElement ? { start: target.selectionStart, end: target.selectionEnd } : undefined;
