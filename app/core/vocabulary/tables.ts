/** Any value of a table. */
export type ValueOf<Table> = Table[keyof Table];

/**
 * A table that is also asked with texts from outside (a record's type, a link's slug), which it may not know.
 * Without a prototype, "constructor" and the like find nothing either.
 */
export const lookupTable = <Key extends string, const Value>(
  table: Record<Key, Value>,
): Readonly<Record<Key, Value>> & Readonly<Record<string, Value | undefined>> =>
  Object.assign(Object.create(null), table);
