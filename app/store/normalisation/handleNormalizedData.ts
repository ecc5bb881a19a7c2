import { normalize } from 'normalizr';

import type { AppDispatch } from '../thunk';
import { elementSchemas, type SchemaKey } from './schemas';

type Options = { data: unknown; normalizedSchema?: SchemaKey; dispatch: AppDispatch };

/**
 * Puts the posts, lists, groups and events of an answer's list into their tables and gives what a slot keeps: their
 * ids, or the elements with references in their place. Without a schema the data stays as it is.
 */
export function handleNormalizedData({ data, normalizedSchema, dispatch }: Options): unknown {
  if (!normalizedSchema) return data;
  const { entities, result } = normalize(data, [elementSchemas[normalizedSchema]]);
  dispatch({ type: 'ADD_ENTITIES', payload: { data: entities } });
  return result;
}
