import { current, isDraft } from 'immer';

/** The value that a draft stands for. Searching it costs nothing, where searching the draft makes one of each part. */
export function storedValue<Value>(value: Value): Value;
export function storedValue(value: unknown): unknown {
  return isDraft(value) ? current(value) : value;
}
