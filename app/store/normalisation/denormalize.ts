import { isObject } from '@/core/collections';
import type { EntityReference, ItemEntry } from '@/core/records/common';

import { getEntity } from '../entityTable';
import type { StoreState } from '../state';

/**
 * An element of a slot with the entities that it names. Each part is the very object of its table, so whoever selects
 * this with a shallow comparison draws again only when one of them changes.
 */
export type DenormalizedRecord<Entity = unknown> = {
  /** The id itself when no table holds it. */
  entity: Entity;
  /** Of an element of a mixed list. */
  entityType?: string;
  entityId?: string;
  /** What the entity shares. A shared post stands in a wrapper, and is itself in `sharedEntityPost`. */
  sharedEntity?: object | null;
  sharedEntityType?: string;
  sharedEntityId?: string;
  sharedEntityPost?: object | null;
};

type Element = Partial<ItemEntry> & { sharedEntity?: Partial<ItemEntry> & { highlighted?: boolean } };

const fieldsOf = (element: unknown): Element => (isObject(element) ? element : {});

const isReference = (value: unknown): value is EntityReference => isObject(value) && 'schema' in value;

const findInTable = (state: StoreState, kind: EntityReference['schema'], id = ''): object | null | undefined =>
  kind === 'post'
    ? getEntity(state.posts.byId, id)
    : { list: state.lists, group: state.groups, event: state.events }[kind].byId[id];

const kinds = ['post', 'list', 'group', 'event'] as const;

function findById(state: StoreState, id: string) {
  for (const kind of kinds) {
    const entity = findInTable(state, kind, id);
    if (entity) return entity;
  }
}

function findEntity(state: StoreState, element: unknown): DenormalizedRecord {
  if (typeof element === 'string') return { entity: findById(state, element) ?? element };
  if (isReference(element)) return { entity: findInTable(state, element.schema, String(element.id)) };
  const { entity, entityType, entityId } = fieldsOf(element);
  if (!isReference(entity)) return { entity: element };
  return { entity: findInTable(state, entity.schema, entityId), entityType, entityId };
}

function findSharedEntity(state: StoreState, entity: unknown): Partial<DenormalizedRecord> {
  const { entity: reference, entityType, entityId } = fieldsOf(entity).sharedEntity ?? {};
  if (!isReference(reference)) return {};
  const named = { sharedEntityType: entityType, sharedEntityId: entityId };
  return isObject(reference.id)
    ? { ...named, sharedEntity: reference.id, sharedEntityPost: findInTable(state, reference.schema, entityId) }
    : { ...named, sharedEntity: findInTable(state, reference.schema, reference.id) };
}

type Options = {
  /** An element of a slot: an id, a reference, an element of a mixed list, or a record as it came. */
  dataProp: unknown;
  state: StoreState;
};

/** The caller knows what kind of entity its list holds. */
export function denormalize<Entity = unknown>(options: Options): DenormalizedRecord<Entity>;
export function denormalize({ dataProp, state }: Options): DenormalizedRecord {
  const found = findEntity(state, dataProp);
  return { ...found, ...findSharedEntity(state, found.entity) };
}

/** The record that components draw: the entity, or the element of a mixed list, with what it shares inside. */
export function constructDenormalizedData<Displayed = object>(parts: DenormalizedRecord): Displayed;
export function constructDenormalizedData(parts: DenormalizedRecord): object {
  const { entity, entityType, entityId, sharedEntity, sharedEntityPost } = parts;
  const record = entityType ? { entity, entityType, entityId } : { ...fieldsOf(entity) };
  if (!sharedEntity) return record;
  return {
    ...record,
    sharedEntity: {
      entity: sharedEntityPost ? { ...sharedEntity, post: sharedEntityPost } : { ...sharedEntity },
      entityType: parts.sharedEntityType,
      entityId: parts.sharedEntityId,
      highlighted: fieldsOf(entity).sharedEntity?.highlighted,
    },
  };
}
