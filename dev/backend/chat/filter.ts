type Fields = Record<string, unknown>;

/** A query of the hosted chat: fields with wanted values or operators, joined by "and". */
export type Filter = Fields;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [value]);

const haveSameElements = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every(each => other.includes(each));

const operators: Record<string, (value: unknown, wanted: unknown) => boolean> = {
  $eq: (value, wanted) => haveSameElements(listOf(value), listOf(wanted)),
  $ne: (value, wanted) => !haveSameElements(listOf(value), listOf(wanted)),
  $in: (value, wanted) => listOf(value).some(each => listOf(wanted).includes(each)),
  $nin: (value, wanted) => !listOf(value).some(each => listOf(wanted).includes(each)),
  $exists: (value, wanted) => (value !== undefined) === wanted,
};

function meets(value: unknown, wanted: unknown): boolean {
  if (typeof wanted !== 'object' || wanted === null || Array.isArray(wanted)) return operators.$eq!(value, wanted);
  return Object.entries(wanted).every(([name, operand]) => {
    const operator = operators[name];
    if (!operator) throw new Error(`the chat stand-in doesn't know the operator ${name}`);
    return operator(value, operand);
  });
}

export function matches(fields: Fields, filter: Filter): boolean {
  return Object.entries(filter).every(([name, wanted]) => {
    if (name === '$and') return (wanted as Filter[]).every(each => matches(fields, each));
    if (name === '$or') return (wanted as Filter[]).some(each => matches(fields, each));
    return meets(fields[name], wanted);
  });
}

export type Sort = { field: string; direction: 1 | -1 }[];

export function sortBy<Item>(items: Item[], sort: Sort, read: (item: Item) => Fields): Item[] {
  const compare = (one: unknown, other: unknown) => Number(one! > other!) - Number(one! < other!);
  return [...items].sort((one, other) => {
    for (const { field, direction } of sort) {
      const order = compare(read(one)[field], read(other)[field]) * direction;
      if (order !== 0) return order;
    }
    return 0;
  });
}
