import { withoutSigns } from './direction';

/** A blank between two emoji makes the message an ordinary one. */
export const isOnlyEmoji = (text?: string | null) => Boolean(text?.trim()) && withoutSigns(text ?? '') === '';

/** Counts whole characters, so that no emoji is cut in half. */
export const substringWithEmoji = (text: string, start: number, end?: number) =>
  Array.from(text).slice(start, end).join('');
