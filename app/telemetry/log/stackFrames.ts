import ErrorStackParser, { type StackFrame } from 'error-stack-parser';

import { isError } from '@/core/collections';

/** An error without a readable stack is reported all the same, with no frames. */
export function getStackFrames(error: unknown): StackFrame[] {
  try {
    return isError(error) ? ErrorStackParser.parse(error) : [];
  } catch {
    return [];
  }
}

/** Anything can be thrown. */
export const getErrorMessage = (error: unknown) => (isError(error) ? error.message : String(error));
