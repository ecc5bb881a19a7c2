import { isEqual, isPlainObject } from '@/core/collections';

import { storedValue } from './storedValue';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => isPlainObject(value);

const isAnotherRecord = (stored: Fields, incoming: Fields) =>
  stored.id !== undefined && incoming.id !== undefined && !isEqual(stored.id, incoming.id);

/**
 * Lays a record that has just come over the stored one. Nested records merge, lists are replaced whole, and fields that
 * didn't come stay; one that came without a value has been emptied. What is equal stays the same object, so that loading
 * a record again redraws nothing.
 */
export function mergeRecords<Stored>(stored: Stored | null | undefined, incoming: Stored): Stored;
export function mergeRecords(stored: unknown, incoming: unknown): unknown {
  if (!isRecord(stored) || !isRecord(incoming)) return isEqual(stored, incoming) ? stored : incoming;
  if (isAnotherRecord(stored, incoming)) return incoming;
  const changes = Object.entries(incoming)
    .map(([field, value]) => [field, mergeRecords(stored[field], value)] as const)
    .filter(([field, value]) => value !== stored[field]);
  return changes.length > 0 ? { ...stored, ...Object.fromEntries(changes) } : stored;
}

/** What ADD_ENTITIES does to each table: the records of an answer, by id, join the stored ones. */
export function mergeEntities<Entity>(table: Record<string, Entity | null>, incoming: Record<string, Entity> = {}) {
  const stored = storedValue(table);
  for (const [id, entity] of Object.entries(incoming)) table[id] = mergeRecords(stored[id], entity);
}
