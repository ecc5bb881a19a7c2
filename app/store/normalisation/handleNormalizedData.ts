import { normalize } from 'normalizr';

import { isObject, isString, mapValues, pickBy } from '@/core/collections';
import { Logger } from '@/telemetry/log/Logger';

import type { AppDispatch } from '../thunk';
import { elementSchemas, type SchemaKey } from './schemas';

type Options = { data: unknown; normalizedSchema?: SchemaKey; dispatch: AppDispatch };

type Entities = Record<string, Record<string, { id?: unknown }>>;
type Reference = { id?: unknown; schema?: string };
type Element = string | { id?: unknown; entityType?: string; entity?: Reference } | null | undefined;

/** Whether a row can be drawn from it. An entity of a kind without a table stands in the element, or is the element. */
function isStored(element: Element) {
  if (!isObject(element)) return isString(element);
  const { id, entityType, entity } = element;
  return entity?.schema ? isString(entity.id) : Boolean(entity) || isString(id) || !entityType;
}

/**
 * Puts the posts, lists, groups and events of an answer's list into their tables and gives what a slot keeps: their
 * ids, or the elements with references in their place. Without a schema the data stays as it is. A record without an
 * id, which nobody could find again, is left out.
 */
export function handleNormalizedData({ data, normalizedSchema, dispatch }: Options): unknown {
  if (!normalizedSchema) return data;
  const { entities, result } = normalize<unknown, Entities, Element[]>(data ?? [], [elementSchemas[normalizedSchema]]);
  const stored = mapValues(entities, records => pickBy(records, ({ id }) => isString(id)));
  dispatch({ type: 'ADD_ENTITIES', payload: { data: stored } });
  const kept = result.filter(isStored);
  const leftOut = result.length - kept.length;
  if (leftOut > 0) Logger.error({ message: 'Records without an id are left out', normalizedSchema, leftOut });
  return kept;
}
