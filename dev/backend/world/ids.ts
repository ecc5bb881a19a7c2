import { createHash } from 'node:crypto';

/** Ids look like the server's, 24 hexadecimal digits, and are the same in every run: tests find a record by its name. */
export const idOf = (kind: string, name: string) =>
  createHash('sha1').update(`${kind} ${name}`).digest('hex').slice(0, 24);

/** A number from 0 up to `limit` that always comes out the same for a name. */
export const chance = (name: string, limit: number) => parseInt(idOf('chance', name).slice(0, 8), 16) % limit;

/** Some of a list, always the same ones for a name. */
export const someOf = <Element>(name: string, all: readonly Element[], count: number): Element[] =>
  all
    .map((element, index) => ({ element, rank: chance(`${name} ${index}`, 1_000_000) }))
    .sort((one, other) => one.rank - other.rank)
    .slice(0, count)
    .map(({ element }) => element);
