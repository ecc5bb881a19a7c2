import { isString } from '@/core/collections';

/** Tags as callers and links name them: one, several, or several joined by ",". */
export function readTags(tags: unknown): string[] {
  const all: unknown[] = isString(tags) ? tags.split(',') : Array.isArray(tags) ? tags : [];
  return all.filter(isString).filter(Boolean);
}
