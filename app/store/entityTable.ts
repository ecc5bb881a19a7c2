/**
 * Records by id, for tables that grow to thousands. They lie in many small parts, so that changing one copies a few
 * dozen entries; an object with all of them would be copied whole, which takes longer than everything else together.
 */
export type EntityTable<Entity> = { parts: Record<string, Record<string, Entity>> };

export const emptyTable = { parts: {} };

export const partOf = (id: string) => id.slice(-2);

export const getEntity = <Entity>({ parts }: EntityTable<Entity>, id: string): Entity | undefined =>
  parts[partOf(id)]?.[id];

/** For reducers: changes the table itself. */
export function setEntity<Entity>({ parts }: EntityTable<Entity>, id: string, entity: Entity) {
  (parts[partOf(id)] ??= {})[id] = entity;
}
